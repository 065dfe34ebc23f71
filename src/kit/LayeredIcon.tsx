import { type IconName, type IconSize, SvgIcon } from './SvgIcon';
import './LayeredIcon.css';

interface LayeredIconProps {
  /** Drawn to lie on one another and to look like one; the upper one has a colour of its own. */
  icons: readonly IconName[];
  size?: IconSize | undefined;
}

export function LayeredIcon({ icons, size }: LayeredIconProps) {
  return (
    <span className="tvx-layered-icon">
      {icons.map((icon) => (
        <SvgIcon key={icon} iconName={icon} size={size} />
      ))}
    </span>
  );
}
