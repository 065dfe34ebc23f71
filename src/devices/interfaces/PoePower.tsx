import { TvxProgressBar } from '@/components/progress/TvxProgressBar';
import { poeUsage } from '../connections/poeUsage';
import { useDevice } from '../detail/DeviceHost';
import { translate } from './interfaces.texts';

const PLAIN = 'rgb(31, 103, 163)';
const FULL = 'rgb(204, 50, 120)';

/** What the ports draw, of all that the switch has for them. */
export function PoePower() {
  const usage = useDevice(poeUsage);
  if (!usage) return null;
  const color = usage.isExceeded ? FULL : PLAIN;
  return (
    <div className="tvx-port-panel__power">
      <span>{translate('DEVICE.INTERFACES.POE')}</span>
      <b>
        {translate('DEVICE.INTERFACES.POE_USAGE', {
          consumption: Math.round(usage.consumption),
          budget: Math.round(usage.budget),
        })}
      </b>
      <TvxProgressBar
        percentageUsage={usage.percentage}
        aria-label={translate('DEVICE.INTERFACES.POE')}
        startGradientTop={color}
        startGradientBottom={color}
        endGradientTop={color}
        endGradientBottom={color}
      />
    </div>
  );
}
