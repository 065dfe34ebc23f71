/*
 * Draws one row of the preview, for a site or for a device. Both map a search result onto the same
 * `EntityRow`; only the site row also reads the store, for something that decides its icon and the
 * name of its platform.
 */
import { useSelector } from 'react-redux';
import { Address } from '@/components/Address';
import type { RootState } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { getPlatformIcon } from '@/domain/sites/getPlatformIcon';
import { EntityRow } from '@/kit/rows/EntityRow';
import type { IconName } from '@/kit/SvgIcon';
import { capitalized } from '@/platform/capitalized';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { platformLabel } from '@/sites/platformLabel';
import { addressesOf, useDeviceIcon } from '../devices/deviceFacts';

export function AgentPreviewRow({ site }: { site: SearchedSite }) {
  const { id, display_name, status, ip_address, hw_address, platform } = site;
  const isTarvexBox = useSelector((state: RootState) =>
    agentsSelectors.selectIsTarvexBoxById(state, id),
  );
  // A hardware address that is missing or only spaces becomes “-”, so that the place isn't left
  // blank.
  return (
    <EntityRow
      id={id}
      icon={getPlatformIcon({ platform, isTarvexBox }) as IconName}
      isOnline={status.value === 'ONLINE'}
      lastStatusChange={status.last_change}
      title={display_name}
      subTitle={capitalized(platformLabel(platform, Boolean(isTarvexBox)))}
      rightBlockTitle={<Address address={ip_address} />}
      rightBlockSubTitle={hw_address?.trim() || '-'}
    />
  );
}

export function DevicePreviewRow({ device }: { device: SearchedDevice }) {
  // Only the first address counts, even if the device has several.
  const [address] = addressesOf(device);
  return (
    <EntityRow
      id={device.id}
      icon={useDeviceIcon(device)}
      title={device.name}
      subTitle={device.agent_name}
      rightBlockTitle={device.vendor}
      rightBlockSubTitle={address?.split('.').length === 4 && <Address address={address} />}
    />
  );
}
