import { CardSections } from '@/components/CardSections';
import { useDevice } from '@/devices/detail/DeviceHost';
import { slot } from '@/platform/feature';
import { AgentAlertDisabledBanner } from '../site/AgentAlertDisabledBanner';
import { AccountAlertsOffBanner } from './AccountAlertsOffBanner';
import './DeviceAlerts.css';

/** Who is told what about a device: a card from each feature that alerts of something. */
export function DeviceAlerts() {
  const shown = useDevice((device) =>
    slot('deviceAlertSections')
      .filter(({ isShown }) => isShown(device))
      .map(({ id }) => id),
  );
  const siteId = useDevice(({ agent_id }) => agent_id);
  return (
    <div className="tvx-device-alerts">
      {siteId && <AgentAlertDisabledBanner agentId={siteId} />}
      <AccountAlertsOffBanner />
      <CardSections
        sections={slot('deviceAlertSections').filter(({ id }) => shown?.includes(id))}
      />
    </div>
  );
}
