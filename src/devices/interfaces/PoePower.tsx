/*
 * Draws the Power over Ethernet use of the host device as watts of the budget and as a bar, with
 * the figures worked out by poeUsage.
 */
import { ProgressBar } from '@/kit/status/ProgressBar';
import { poeUsage } from '../connections/poeUsage';
import { useDevice } from '../detail/DeviceHost';
import { translate } from './interfaces.texts';

/** What the ports draw, of all that the switch has for them. */
export function PoePower() {
  const usage = useDevice(poeUsage);
  // Without usage figures the whole block is left out. Rounding touches only the text: 61.6 of
  // 123.2 reads as "62 W of 123 W", while the bar gets the percentage as it came.
  if (!usage) return null;
  return (
    <div className="tvx-port-panel__power">
      <span>{translate('DEVICE.INTERFACES.POE')}</span>
      <b>
        {translate('DEVICE.INTERFACES.POE_USAGE', {
          consumption: Math.round(usage.consumption),
          budget: Math.round(usage.budget),
        })}
      </b>
      <ProgressBar
        filledPercentage={usage.percentage}
        showPercentage={false}
        fillColor={usage.isExceeded ? 'offline' : 'light-blue'}
      />
    </div>
  );
}
