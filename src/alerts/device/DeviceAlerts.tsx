import { CardSections } from '@/components/CardSections';
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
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
  const { isNarrowView } = useDeviceHost();
  const siteId = useDevice(({ agent_id }) => agent_id);
  return (
    <div className="tvx-device-alerts">
      {/* On a page it stands above all of the site's screens. */}
      {siteId && isNarrowView && <AgentAlertDisabledBanner agentId={siteId} isInPlace />}
      <AccountAlertsOffBanner isInPlace={isNarrowView} />
      <CardSections
        sections={slot('deviceAlertSections').filter(({ id }) => shown?.includes(id))}
      />
    </div>
  );
}
