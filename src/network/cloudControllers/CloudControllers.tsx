/*
 * Builds the settings page for the cloud controllers of the open site. It reads the site's id once
 * and hands it to one card for each service, Meraki first and UniFi below it, so both speak of the
 * same site. The page keeps no state and makes no request itself.
 */
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { SettingsPage } from '@/sites/site/settings/SettingsPage';
import { translate as translateLabel } from './cloudControllers.labels.texts';
import { translate } from './cloudControllers.texts';
import { MerakiCard } from './meraki/MerakiCard';
import { UnifiCard } from './unifi/UnifiCard';
import './CloudControllers.css';

/** Controllers of other makers that tell the service which devices they manage on the open site. */
export function CloudControllers() {
  const agentId = useOpenSiteId();
  return (
    <SettingsPage
      title={translateLabel('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.TITLE')}
      subtitle={translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.SUBTITLE')}
    >
      <h2 className="tvx-only-read">
        {translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.LIST_HEADING')}
      </h2>
      <MerakiCard agentId={agentId} />
      <UnifiCard agentId={agentId} />
    </SettingsPage>
  );
}
