/*
 * Decides whether a device can be pinged now, and opens either the dialog or a popup with the
 * reason. The checks run from the most particular to the most general, and the first that applies
 * wins. Nothing is awaited, so the caller gets control back while the popup is still open.
 */
import '../merged/merged.texts';
import { tellDemo } from '@/components/tellDemo';
import { isStateUnknown } from '@/domain/core/isStateUnknown';
import type { Device } from '@/domain/devices/Device';
import { openLayer } from '@/kit/layers/openLayer';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { isMainInterfaceOffline } from '../merged/isMerged';
import { LivePing } from './LivePing';
import { translate } from './livePing.texts';

/** Pings a device live, or says why that can't be done now. */
export function openLivePing(device: Device): void {
  const { id: _, agent_id: siteId, enriched_name: name, ip_addresses } = device;
  const popup = inject('tvxPopup');
  const title = translate('DEVICE.DETAILS.RTD.PING_NOW');
  const iconClass = 'alert-stroke';
  // Only the first address is pinged. A missing or empty list leaves it undefined, which ends in
  // the offline message below.
  const [address] = ip_addresses ?? [];
  if (isDemo()) {
    void tellDemo('This feature is not available in Demo Mode');
  } else if (isMainInterfaceOffline(device)) {
    void popup.alert({
      title,
      iconClass,
      subTitle: translate('MERGE_DEVICES.PING_POPUP'),
      userGuideLink: translate('MERGE_DEVICES.GUIDE_LINK'),
    });
  } else if (!device.isOnline || isStateUnknown(device.getAgent()) || !address) {
    void popup.alert({
      title,
      iconClass,
      subTitle: translate('DEVICE.DETAILS.RTD.OFFLINE_DEVICE'),
    });
  } else {
    openLayer(LivePing, { siteId, name, address });
  }
}
