/*
 * Draws the icon button of a card, which takes its accessible name from the card's title.
 */
import { Button } from '../Button';
import { SvgIcon } from '../SvgIcon';
import type { MiniCardContent } from './MiniCard';

/**
 * Derived from the card's content, so the two can't drift apart; `NonNullable` is needed because a
 * card may have no button.
 */
type MiniCardButtonProps = NonNullable<MiniCardContent['button']> & { titleId: string };

/** Named after the card, whose task it has. */
export function MiniCardButton({
  iconName,
  variant = 'positive',
  onClick,
  titleId,
}: MiniCardButtonProps) {
  return (
    <Button
      type="option"
      variant={variant}
      aria-labelledby={titleId}
      data-testid="mini-card-button"
      onClick={onClick}
    >
      <SvgIcon iconName={iconName} />
    </Button>
  );
}
