/*
 * Shows the screen of one device: its header, the row of tabs and the panel of the chosen tab, or
 * a notice while the device service does not hold the device. The caller owns the chosen tab: a
 * click goes out through onTabChange and comes back as the tab property. The parts get no device
 * handed down; they find its id and the callbacks in the host context and read the device
 * themselves. Tabs other than the information one come from the deviceTabs slot and are asked for
 * each device.
 */
import { type ReactNode, useMemo } from 'react';
import { ScreenPart } from '@/components/ScreenPart';
import { StripPlace } from '@/components/ScreenStrip';
import { StateLink } from '@/components/StateLink';
import { areDevicesUnread } from '@/domain/devices/openSite/areDevicesUnread';
import { classNames } from '@/kit/htmlEnhancer';
import { LoadingBox } from '@/kit/LoadingBox';
import { Placeholder } from '@/kit/Placeholder';
import { slot } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { DevicesUnread } from '../DevicesUnread';
import { type DeviceHost, DeviceHostProvider } from './DeviceHost';
import { DeviceInformation } from './DeviceInformation';
import { DeviceScreenHeader } from './DeviceScreenHeader';
import { DeviceTabs } from './DeviceTabs';
import { translate } from './detail.texts';
import { type DeviceTabKey, tabOrder } from './deviceParts';
import { useDeviceReload } from './useDeviceReload';
import './DeviceDetailPage.css';

interface DeviceDetailPageProps
  extends Pick<DeviceHost, 'landingCard' | 'onDeviceUpdate' | 'onDeviceDelete'> {
  deviceId: number;
  /**
   * The tab that is asked for, not surely the one that shows: where the device does not offer it,
   * the information tab stands in and the caller's value stays as it is.
   */
  tab: DeviceTabKey;
  onTabChange: (tab: DeviceTabKey) => void;
  /** The device stands in a side panel, or in another narrow place. */
  isNarrowView?: boolean;
  /** A screen one step below the device, in place of the tab. */
  below?: { title: string; content: ReactNode };
}

/** Everything about one device, wherever it is shown. What is known already shows at once. */
export function DeviceDetailPage(props: DeviceDetailPageProps) {
  // Only whether the device is there is read here, so the screen changes sides when the device
  // comes or goes, not with each of its values.
  const isKnown = useLive(() => inject('deviceService').getDevice(props.deviceId) !== undefined);
  return isKnown ? <KnownDevice {...props} /> : <MissingDevice />;
}

function KnownDevice({
  deviceId,
  tab,
  onTabChange,
  isNarrowView = false,
  landingCard,
  below,
  onDeviceUpdate,
  onDeviceDelete,
}: DeviceDetailPageProps) {
  useDeviceReload(deviceId);
  const offered = useLive(() => offeredTabs(deviceId));
  // Every part below reads this context, so a new object would render them all again. It stays the
  // same only as long as the caller's callbacks do.
  const host = useMemo(
    () => ({
      deviceId,
      isNarrowView,
      landingCard,
      selectTab: onTabChange,
      onDeviceUpdate,
      onDeviceDelete,
    }),
    [deviceId, isNarrowView, landingCard, onTabChange, onDeviceUpdate, onDeviceDelete],
  );

  // The filter makes a new array, so sorting leaves the slot's own list alone. A key that tabOrder
  // lacks gets -1 and comes first.
  const tabs = slot('deviceTabs')
    .filter(({ key }) => offered.includes(key))
    .sort((a, b) => tabOrder.indexOf(a.key) - tabOrder.indexOf(b.key));
  // A tab may come only once all about the device is known, or go with what it was for.
  const shown = tabs.find(({ key }) => key === tab);
  return (
    <DeviceHostProvider value={host}>
      <div className={classNames('tvx-device-page', isNarrowView && 'tvx-device-page--narrow')}>
        <DeviceScreenHeader below={below?.title} />
        <DeviceTabs
          tabs={[{ key: 'info', label: 'DEVICE.DETAILS.INFORMATION' }, ...tabs]}
          selected={shown?.key ?? 'info'}
          onSelect={onTabChange}
        />
        {!isNarrowView && <StripPlace />}
        <div
          className="tvx-device-page__panel"
          role="tabpanel"
          aria-label={translate(shown?.label ?? 'DEVICE.DETAILS.INFORMATION')}
        >
          {below?.content ??
            (shown ? <ScreenPart key={shown.key} load={shown.component} /> : <DeviceInformation />)}
        </div>
      </div>
    </DeviceHostProvider>
  );
}

function offeredTabs(deviceId: number): DeviceTabKey[] {
  const device = inject('deviceService').getDevice(deviceId);
  // Without tabs from the slot, the information tab is still there, as it is added apart from
  // these.
  if (!device || device.isDummy) return [];
  return slot('deviceTabs')
    .filter(({ isOffered }) => isOffered(device))
    .map(({ key }) => key);
}

function MissingDevice() {
  const { data } = inject('deviceService');
  // Loading counts only while the list is empty. With 20 devices there and this one not among
  // them, a refresh does not hide that it is gone.
  const { isLoading, isUnread } = useLive(() => ({
    isLoading: data.loading && data.devices.length === 0,
    isUnread: areDevicesUnread(),
  }));
  // Asked before the loading state, so that a new attempt after a failed read keeps the notice and
  // its button in place.
  if (isUnread) {
    return (
      <div className="tvx-device-page__panel">
        <DevicesUnread />
      </div>
    );
  }
  if (isLoading) return <LoadingBox loading center="both" width="100%" />;
  return (
    <div className="tvx-device-page__panel">
      <Placeholder
        iconName="devices"
        title={translate('DEVICE.DETAILS.GONE')}
        hint={translate('DEVICE.DETAILS.GONE_HINT')}
      >
        <StateLink to="app.agent.devices">{translate('DEVICE.DETAILS.ALL_DEVICES')}</StateLink>
      </Placeholder>
    </div>
  );
}
