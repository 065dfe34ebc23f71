/*
 * Lays out the small card: one picture or button, then a column of texts. The title shares its
 * line with the tag, and the descriptions follow below.
 */
import { Badge } from '../Badge';
import { Box } from '../Box';
import { Label } from '../Label';
import type { MiniCardLayoutProps } from './MiniCard';
import { MiniCardButton } from './MiniCardButton';
import { MiniCardLogo } from './MiniCardLogo';
import { SquareSvgIcon } from './TintedIcon';

export function MiniCardLayoutCompact({
  title,
  titleId,
  description,
  tag,
  tagDescription,
  icon,
  button,
  logo,
}: MiniCardLayoutProps) {
  // One of the three is shown at most: a logo with an address, else the icon, else the button. A
  // logo with only a background colour falls through to the icon. `MiniCard` relies on this order
  // when it decides whether the card has a button. Repeating `url` after the spread gives the logo
  // a type without undefined.
  return (
    <>
      {logo?.url ? (
        <MiniCardLogo {...logo} url={logo.url} />
      ) : icon ? (
        <SquareSvgIcon {...icon} />
      ) : (
        button && <MiniCardButton {...button} titleId={titleId} />
      )}
      <Box flexDirection="column" className="tvx-mini-card__texts">
        <Box gap="sm" alignItems="center" justifyContent="space-between">
          <Label id={titleId} fontStyle="bold" ellipsis data-testid="mini-card-title">
            {title}
          </Label>
          {tag && <Badge>{tag}</Badge>}
        </Box>
        {description && (
          <Label
            size="light"
            color="dark-gray"
            wordBreak="breakWord"
            data-testid="mini-card-description"
          >
            {description}
          </Label>
        )}
        {tagDescription && (
          <Label size="small" color="medium-gray" ellipsis data-testid="mini-card-tagDescription">
            {tagDescription}
          </Label>
        )}
      </Box>
    </>
  );
}
