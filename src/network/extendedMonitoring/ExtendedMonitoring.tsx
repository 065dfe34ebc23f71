/*
 * Puts together the settings page for what the collector doesn't find by itself: external hosts
 * and devices entered by hand on one side, the present extent of the watch on the other. Both
 * lists come from ownDeviceRows with different filters, and both are drawn by OwnDevicesCard.
 * Adding opens a popup with the site that is current at the click; deleting goes through
 * removeHost, which asks and reports by itself.
 */
import { showsSensors } from '@/devices/detail/deviceRights';
import type { Agent } from '@/domain/sites/Agent';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { Button } from '@/kit/Button';
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { MetricsUsage } from '@/sensors/budget/MetricsUsage';
import { SettingsPage } from '@/sites/site/settings/SettingsPage';
import { AddByHandPopup } from './AddByHandPopup';
import { AddHostPopup } from './AddHostPopup';
import { DelayMeasurement } from './DelayMeasurement';
import { translate as translateLabel } from './extendedMonitoring.labels.texts';
import { translate } from './extendedMonitoring.texts';
import { OwnDevicesCard } from './OwnDevicesCard';
import { ownDeviceRows } from './ownDeviceRows';
import { removeHost } from './removeHost';
import { VlanCard } from './vlan/VlanCard';
import { WatchedNow } from './WatchedNow';

/** What widens the watch of the open site's collector beyond what it finds by itself. */
export function ExtendedMonitoring() {
  // Goes to the parts that take an id. DelayMeasurement and onSite ask agentService for the
  // current site instead.
  const siteId = useOpenSiteId();
  // Both lists are filtered from the same devices, independently: one with both flags would be in
  // both.
  const { hosts, byHand } = useLive(() => ({
    hosts: ownDeviceRows(({ isExternalIPDevice }) => isExternalIPDevice),
    byHand: ownDeviceRows(({ isDummy }) => isDummy),
  }));
  // The cards differ in what a row says and offers. Hosts show their address or name and a delete
  // button, labelled with the row's name since it has just an icon; devices entered by hand show
  // type and place, and have no action.
  return (
    <SettingsPage
      title={translateLabel('DEVICE.EXTEND_MONITORING.TITLE')}
      subtitle={translate('DEVICE.EXTEND_MONITORING.SUBTITLE')}
    >
      <div>
        <OwnDevicesCard
          title={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_IP.TITLE')}
          hint={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_IP.HINT')}
          none={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_IP.NONE')}
          addLabel={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_IP.CREATE.TITLE')}
          onAdd={() => onSite((site) => openLayer(AddHostPopup, { site }))}
          rows={hosts}
          hintOf={({ host }) => host}
          actionOf={(row) => (
            <Button
              type="navigation"
              aria-label={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_IP.DELETE.LABEL', row)}
              onClick={() => void removeHost(row)}
            >
              <SvgIcon iconName="delete" />
            </Button>
          )}
        />
        <OwnDevicesCard
          title={translate('DEVICE.EXTEND_MONITORING.DUMMY_DEVICE.TITLE')}
          hint={translate('DEVICE.EXTEND_MONITORING.DUMMY_DEVICE.HINT')}
          none={translate('DEVICE.EXTEND_MONITORING.DUMMY_DEVICE.NONE')}
          addLabel={translate('DEVICE.EXTEND_MONITORING.DUMMY_DEVICE.CREATE_TITLE')}
          onAdd={() => onSite((site) => openLayer(AddByHandPopup, { site }))}
          rows={byHand}
          hintOf={({ place }) => place}
        />
      </div>
      <div>
        <WatchedNow siteId={siteId} />
        {showsSensors() && <MetricsUsage agentId={siteId} />}
        <DelayMeasurement />
        <VlanCard />
      </div>
    </SettingsPage>
  );
}

/**
 * The popups need a site to create the device on. It is looked up at the click, not at the render,
 * and without one the click does nothing.
 */
function onSite(open: (site: Agent) => unknown): void {
  const site = inject('agentService').getCurrentAgent();
  if (site) open(site);
}
