/**
 * Draws a logo on white unless told otherwise; the empty alt lets screen readers pass over it.
 */
interface MiniCardLogoProps {
  url: string;
  backgroundColor?: string | undefined;
}

export function MiniCardLogo({ url, backgroundColor = 'rgb(255,255,255)' }: MiniCardLogoProps) {
  return (
    <img
      src={url}
      alt=""
      data-testid="mini-card-logo"
      className="tvx-mini-card__logo"
      style={{ backgroundColor }}
    />
  );
}
