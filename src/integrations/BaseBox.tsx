import { ElementPicture } from '@/components/elements/ElementPicture';
import { Badge } from '@/kit/Badge';
import { Box } from '@/kit/Box';
import { Label } from '@/kit/Label';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from './integrations.texts';
import './BaseBox.css';

interface BaseBoxProps {
  boxTitle: string;
  /** The service's logo; without one its initials. */
  image?: string | undefined;
  /** Shown until it is connected. */
  description?: string | undefined;
  isConnected?: boolean | undefined;
  showNewLabel?: boolean | undefined;
  /** What a press does, in words. */
  actionButton: string;
  onClick: () => void;
}

/** An outside service that can be connected. */
export function BaseBox({
  boxTitle,
  image,
  description,
  isConnected = false,
  showNewLabel = false,
  actionButton,
  onClick,
}: BaseBoxProps) {
  return (
    <button type="button" className="tvx-card tvx-base-box" title={actionButton} onClick={onClick}>
      <ElementPicture name={boxTitle} picture={image} />
      <Box Component="span" flexDirection="column" className="tvx-base-box__texts">
        <Box Component="span" gap="xs" alignItems="center">
          <Label fontStyle="bold" ellipsis>
            {boxTitle}
          </Label>
          {showNewLabel && <Badge variant="positive">{translate('INTEGRATIONS.NEW')}</Badge>}
        </Box>
        {isConnected ? (
          <Box Component="span" gap="xs" alignItems="center" className="tvx-base-box__connected">
            <SvgIcon iconName="circle-filled" size="small" />
            {translate('INTEGRATIONS.CONNECTED')}
          </Box>
        ) : (
          description && (
            <Label size="small" color="dark-gray" ellipsis>
              {description}
            </Label>
          )
        )}
      </Box>
    </button>
  );
}
