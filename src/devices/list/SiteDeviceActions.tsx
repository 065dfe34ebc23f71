/*
 * Offers the menu of actions that concern all devices of the open site: export and import, the
 * ignored devices, discovery, and the removal of offline devices. Two entries depend on live
 * device data and are disabled while there is nothing for them to act on; the others are always
 * open to use.
 */
import '../devices.labels.texts';
import '../workbook/workbook.texts';
import { DropdownMenu } from '@/kit/DropdownMenu';
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../devices.texts';
import { DiscoveryModal } from '../discovery/DiscoveryModal';
import { translate as translateDiscovery } from '../discovery/discovery.texts';
import { deleteOfflineDevices } from './deleteOfflineDevices';

/** What can be done with the devices of the site as a whole. */
export function SiteDeviceActions() {
  const { data } = inject('deviceService');
  // Read through `useLive`, so the entries follow the devices as they change. Only an explicit
  // false counts as offline; a device whose `isOnline` is undefined doesn't enable the removal.
  const { hasOffline, hasIgnored } = useLive(() => ({
    hasOffline: data.devices.some(({ isOnline }) => isOnline === false),
    hasIgnored: data.devices.some((device) => device.is_blacklisted),
  }));
  // Both functions are taken off the service and called on their own, so they must not rely on
  // `this`.
  const { exportDeviceList, chooseDeviceList } = inject('importExportService');
  return (
    <DropdownMenu
      title={() => <SvgIcon iconName="more" size={2} />}
      aria-label={translate('DEVICE.LIST.MORE')}
      closesOnClick
      groups={[
        {
          key: 'workbook',
          items: [
            {
              title: translate('IMPORT_EXPORT.EXPORT'),
              // `void` drops the promise: the menu doesn't wait for the export, and a rejection
              // isn't handled here.
              onClick: () => void exportDeviceList(),
            },
            {
              title: translate('IMPORT_EXPORT.IMPORT'),
              onClick: () => void chooseDeviceList(),
            },
          ],
        },
        {
          key: 'all',
          items: [
            {
              title: translate('DEVICE.IGNORED.TITLE'),
              isDisabled: !hasIgnored,
              // The router is injected on the click, not while the menu is drawn.
              onClick: () => inject('router').stateService.go('app.agent.device_blacklist'),
            },
            {
              title: translateDiscovery('DEVICE.DEVICE_AUTO_DISCOVERY.TITLE'),
              onClick: () => void openLayer(DiscoveryModal, {}),
            },
            {
              title: translate('DEVICE.LIST.REMOVE_OFFLINE'),
              actionType: 'negative',
              isDisabled: !hasOffline,
              onClick: () => void deleteOfflineDevices(),
            },
          ],
        },
      ]}
    />
  );
}
