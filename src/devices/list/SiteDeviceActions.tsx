import { DropdownMenu } from '@/kit/DropdownMenu';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '@/platform/texts';
import { deleteOfflineDevices } from './deleteOfflineDevices';

/** What can be done with the devices of the site as a whole. */
export function SiteDeviceActions() {
  const { data } = inject('deviceService');
  const hasOffline = useLive(() => data.devices.some(({ isOnline }) => isOnline === false));
  return (
    <DropdownMenu
      title={() => <SvgIcon iconName="more" size={2} />}
      aria-label={translate('DEVICE.LIST.MORE')}
      closesOnClick
      groups={[
        {
          key: 'all',
          items: [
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
