import { SquareSvgIcon } from '../cards/TintedIcon';
import type { IconName } from '../SvgIcon';

/** The icon that stands before the name of a thing. */
export function HeaderIcon({ iconName }: { iconName: IconName }) {
  return <SquareSvgIcon iconName={iconName} color="dark-blue" />;
}
