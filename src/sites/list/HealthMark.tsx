import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { type HealthColor, healthWord } from './siteHealth';
import './HealthMark.css';

const icons: Record<HealthColor, IconName> = {
  online: 'tick',
  favourites: 'warning',
  offline: 'site-offline',
};

/** How a site is, at a glance: a colour, a picture, and a word for screen readers. */
export function HealthMark({ color }: { color: HealthColor }) {
  return (
    <span className={`tvx-health-mark tvx-health-mark--${color}`}>
      <SvgIcon iconName={icons[color]} size="small" aria-label={healthWord(color)} />
    </span>
  );
}
