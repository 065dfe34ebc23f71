/*
 * Picks the one message that fits a device list without rows. The checks run from the most
 * specific cause to the most general, and the first that holds wins: unread devices, a first load,
 * choices that hide everything, a site that is offline, and last a site without devices.
 */
import { areDevicesUnread } from '@/domain/devices/openSite/areDevicesUnread';
import { Button } from '@/kit/Button';
import { LoadingBox } from '@/kit/LoadingBox';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { DevicesUnread } from '../DevicesUnread';
import { translate } from '../devices.texts';

/**
 * Both flags are off unless given. isSearched just words the message for a narrowed list, so it
 * has no effect without isNarrowed.
 */
interface SiteDevicesPlaceholderProps {
  /** A search hides devices. */
  isSearched?: boolean;
  /** So does a search, or what is chosen besides. */
  isNarrowed?: boolean;
  onShowAll?: () => void;
}

/** Stands in for the rows, and says what a person can do about it. */
export function SiteDevicesPlaceholder({
  isSearched = false,
  isNarrowed = false,
  onShowAll,
}: SiteDevicesPlaceholderProps) {
  const { data } = inject('deviceService');
  // Read together inside useLive, so that the message follows the service's data. Without a
  // current agent, isOffline is false.
  const { isEmpty, isLoading, isUnread, isOffline } = useLive(() => ({
    isEmpty: data.devices.length === 0,
    isLoading: data.loading,
    isUnread: areDevicesUnread(),
    isOffline: Boolean(inject('agentService').getCurrentAgent()?.is_offline),
  }));
  if (isUnread) return <DevicesUnread />;
  // Loading shows just while there are no devices yet; a reload with devices at hand goes on to
  // the messages below.
  if (isEmpty && isLoading) {
    return (
      <LoadingBox
        loading
        width="100%"
        center="both"
        bottomText={translate('DEVICE.LIST.LOADING')}
      />
    );
  }
  // A site without devices never blames the filters, since showing all would bring nothing back.
  if (!isEmpty && isNarrowed) {
    return (
      <Placeholder
        role="status"
        iconName={isSearched ? 'search' : 'devices'}
        title={translate(isSearched ? 'DEVICE.LIST.NO_MATCH' : 'DEVICE.LIST.NONE')}
        hint={translate(isSearched ? 'DEVICE.LIST.NO_MATCH_HINT' : 'DEVICE.LIST.NONE_HINT')}
      >
        <Button onClick={onShowAll}>{translate('DEVICE.LIST.SHOW_ALL')}</Button>
      </Placeholder>
    );
  }
  return isOffline ? (
    <Placeholder
      iconName="site-offline"
      title={translate('DEVICE.LIST.SITE_OFFLINE')}
      hint={translate('DEVICE.LIST.SITE_OFFLINE_HINT')}
    />
  ) : (
    <Placeholder
      iconName="devices"
      title={translate('DEVICE.LIST.EMPTY')}
      hint={translate('DEVICE.LIST.EMPTY_HINT')}
    />
  );
}
