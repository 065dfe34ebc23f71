/*
 * Lays out the large card in up to three parts: a heading row, a description, and a row with the
 * tag and its description. Parts without content are left out.
 */
import { Badge } from '../Badge';
import { Box } from '../Box';
import { Label } from '../Label';
import type { MiniCardLayoutProps } from './MiniCard';
import { MiniCardButton } from './MiniCardButton';
import { MiniCardLogo } from './MiniCardLogo';
import { SquareSvgIcon } from './TintedIcon';

export function MiniCardLayoutFull({
  title,
  titleId,
  description,
  tag,
  tagDescription,
  icon,
  button,
  logo,
}: MiniCardLayoutProps) {
  // Logo and button can stand side by side here, but an icon suppresses the button even when the
  // logo is drawn in its place. `MiniCard` counts on the same rule. In the last row the tag is
  // pushed to the end: by the space between when a description stands before it, by 'flex-end'
  // when it is alone.
  return (
    <>
      <Box gap={3} alignItems="center">
        {logo?.url ? (
          <MiniCardLogo {...logo} url={logo.url} />
        ) : (
          icon && <SquareSvgIcon {...icon} />
        )}
        {button && !icon && <MiniCardButton {...button} titleId={titleId} />}
        <Label id={titleId} fontStyle="bold" wordBreak="breakWord" data-testid="mini-card-title">
          {title}
        </Label>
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
      {(tag || tagDescription) && (
        <Box
          gap="xs"
          alignItems="center"
          justifyContent={tagDescription ? 'space-between' : 'flex-end'}
          className="tvx-mini-card__tags"
        >
          {tagDescription && (
            <Label size="small" color="medium-gray" ellipsis data-testid="mini-card-tagDescription">
              {tagDescription}
            </Label>
          )}
          {tag && <Badge ellipsis>{tag}</Badge>}
        </Box>
      )}
    </>
  );
}
