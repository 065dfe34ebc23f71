import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { SettingsPage } from '@/sites/site/settings/SettingsPage';
import { translate as translateLabel } from './cloudControllers.labels.texts';
import { translate } from './cloudControllers.texts';
import { MerakiCard } from './meraki/MerakiCard';
import { UnifiCard } from './unifi/UnifiCard';
import './CloudControllers.css';

/** Controllers of other makers that tell the service which devices they manage on the open site. */
export function CloudControllers() {
  const agentId = useLive(() => inject('agentService').getCurrentAgentID());
  return (
    <SettingsPage
      title={translateLabel('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.TITLE')}
      subtitle={translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.SUBTITLE')}
    >
      {agentId && <MerakiCard agentId={agentId} />}
      {agentId && <UnifiCard agentId={agentId} />}
    </SettingsPage>
  );
}
