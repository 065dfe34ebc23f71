import { spriteAddress } from 'virtual:icon-sprite';

/**
 * The icons of the application by name. Each area names its own in `<area>.icons.ts`, which exports
 * `icons` (our name to the name of a line icon, or './picture.svg') and adds them here:
 *
 *   type KitIcons = typeof icons;
 *   declare module '@/kit/SvgIcon' { interface Icons extends KitIcons {} }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Icons {}
export type IconName = keyof Icons & string;

interface SvgIconProps {
  iconName: IconName;
  size?: number;
}

// A pop-out window has no address of its own, so the sprite's is complete.
const sprite = new URL(spriteAddress, document.baseURI).href;

export function SvgIcon({ iconName, size = 18 }: SvgIconProps) {
  return (
    <svg className="tvx-icon" width={size} height={size} aria-hidden="true">
      <use href={`${sprite}#${iconName}`} />
    </svg>
  );
}
