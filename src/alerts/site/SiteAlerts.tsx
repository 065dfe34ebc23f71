/*
 * Puts together the alerts page of the open site: the switch for all alerts on top, and below it
 * either the network or the devices. The chosen tab lives in the address, so a change goes through
 * changeAddress and comes back as the new value.
 */
import { CardSections } from '@/components/CardSections';
import { useAddressParams } from '@/components/useAddressParams';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { Segments } from '@/kit/Segments';
import { slot } from '@/platform/feature';
import { AlertLevel } from './AlertLevel';
import { DeviceAlertsTable } from './devices/DeviceAlertsTable';
import { translate } from './siteAlerts.texts';
import './SiteAlerts.css';

type SiteAlertsTab = 'network' | 'devices';

/** Who is told what about the open site: about its network, and about each of its devices. */
export function SiteAlerts() {
  const siteId = useOpenSiteId();
  const [address, changeAddress] = useAddressParams();
  // Whatever else the address says, or if it says nothing, the network is shown.
  const tab: SiteAlertsTab = address.tab === 'devices' ? 'devices' : 'network';
  return (
    <div className="tvx-site-alerts">
      <AlertLevel siteId={siteId} />
      <Segments<SiteAlertsTab>
        aria-label={translate('ALERTS.ABOUT')}
        choices={[
          { value: 'network', label: translate('ALERTS.NETWORK') },
          { value: 'devices', label: translate('ALERTS.DEVICES') },
        ]}
        value={tab}
        onChange={(next) => changeAddress({ tab: next })}
      />
      {tab === 'network' ? (
        <CardSections sections={slot('siteAlertSections').filter(({ isShown }) => isShown())} />
      ) : (
        <DeviceAlertsTable siteId={siteId} />
      )}
    </div>
  );
}
