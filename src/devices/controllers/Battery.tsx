import { translate } from './controllers.texts';
import { batteryWidth } from './zigbeeNode';
import './Battery.css';

/** How full the battery of a node is, where it tells that. */
export function Battery({ level }: { level: number | undefined }) {
  if (level === undefined) return null;
  return (
    <span className="tvx-battery" title={translate('CONTROLLERS.BATTERY')}>
      <span className="tvx-battery__gauge" aria-hidden="true">
        <span style={{ width: batteryWidth(level) }} />
      </span>
      {translate('CONTROLLERS.BATTERY_LEVEL', { level })}
    </span>
  );
}
