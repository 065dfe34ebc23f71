import type { ReactNode } from 'react';
import { Box } from '../Box';
import { type ColorName, fillColor } from '../colors';
import { Label } from '../Label';

interface PopupHeadingProps {
  /** Names the popup for screen readers. */
  titleId: string;
  icon?: ReactNode;
  hasCircle?: boolean | undefined;
  /** Absent in a neutral popup, whose title is plain. */
  color?: ColorName | undefined;
  title?: ReactNode;
  subTitle?: ReactNode;
  /** At the far end, such as a link. */
  aside?: ReactNode;
}

/** What a popup is about: an icon in its circle, the title and the line below. */
export function PopupHeading({
  titleId,
  icon,
  hasCircle = true,
  color,
  title,
  subTitle,
  aside,
}: PopupHeadingProps) {
  if (!icon && !title && !subTitle) return null;
  return (
    <Box center="vertically" gap="md" className="tvx-popup-heading" data-testid="popup-header">
      {icon && (
        <Box
          center="both"
          className={hasCircle ? 'tvx-popup-heading__circle' : ''}
          style={hasCircle ? { background: fillColor(color ?? 'dark-gray', 0.14) } : {}}
        >
          {icon}
        </Box>
      )}
      <Box flexDirection="column" gap={1} flexGrow className="tvx-popup-heading__texts">
        {title && (
          <Label
            Component="h2"
            id={titleId}
            className="tvx-popup-heading__title"
            data-testid="popup-title"
          >
            {title}
          </Label>
        )}
        {subTitle && (
          <Label color="medium-gray" className="tvx-popup-heading__sub-title">
            {subTitle}
          </Label>
        )}
      </Box>
      {aside}
    </Box>
  );
}
