import { useSelector } from 'react-redux';
import { StateLink } from '@/components/StateLink';
import type { RootState } from '@/domain/core/store';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate as translateLabel } from '../sensors.labels.texts';
import { translate } from './budget.texts';
import { DevicesWithSensors } from './DevicesWithSensors';
import { FrequencySelector } from './FrequencySelector';
import { MetricsUsage } from './MetricsUsage';
import './SensorSettings.css';

/** What the open site may still measure, how often it does so, and where its sensors are. */
export function SensorSettings() {
  const siteId = useLive(() => inject('agentService').getCurrentAgentID());
  const maySetFrequency = useSelector(
    (state: RootState) => state.snmp_tcp_sensor.items.vigilsSamplingInterval,
  );
  if (!siteId) return null;
  return (
    <div className="tvx-sensor-settings">
      <header>
        <StateLink to="app.agent.details">
          <SvgIcon iconName="arrow-back" size={1} />
          {translate('DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.BACK')}
        </StateLink>
        <h2>{translateLabel('SENSORS.TITLE')}</h2>
      </header>
      <div>
        <MetricsUsage agentId={siteId} showOnlyMetricsConsumption />
        {maySetFrequency && <FrequencySelector agentId={siteId} />}
      </div>
      <DevicesWithSensors />
    </div>
  );
}
