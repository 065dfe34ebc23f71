import { TitledCard } from '@/kit/cards/TitledCard';
import { ProgressBar } from '@/kit/status/ProgressBar';
import { useDevice } from '../detail/DeviceHost';
import { translate } from './connections.texts';
import { poeUsage } from './poeUsage';
import './PoeBudget.css';

const watts = (value: number) => String(Math.round(value * 10) / 10);

/** How much power a switch still has for what hangs on it. */
export function PoeBudget() {
  const usage = useDevice(poeUsage);
  if (!usage) return null;
  const { percentage, isExceeded } = usage;
  const [budget, consumption] = [watts(usage.budget), watts(usage.consumption)];
  return (
    <TitledCard title={translate('DEVICE.POE.TITLE')} className="tvx-poe-budget">
      <p>
        <strong>{translate('DEVICE.POE.PERCENTAGE', { percentage })}</strong>
        <small>{translate('DEVICE.POE.USAGE', { consumption, budget })}</small>
      </p>
      <ProgressBar
        filledPercentage={percentage}
        showPercentage={false}
        fillColor={isExceeded ? 'offline' : 'light-blue'}
      />
      {isExceeded && <p role="status">{translate('DEVICE.POE.EXCEEDED')}</p>}
    </TitledCard>
  );
}
