/*
 * Links devices to an overlay and reports how it went. Devices that aren't linked yet go out in
 * one request, together with the filter id if there is one. The refusals that come back are
 * flattened into a set of device ids, from which both result lists are worked out, and may also be
 * shown as popups.
 */
import { openLayer } from '@/kit/layers/openLayer';
import { addOverlayLinks } from '@/requests/dashboards/overlayLinks';
import { type DeviceOfOverlay, getDeviceNotLinkedToOverlay } from './getDeviceNotLinkedToOverlay';
import { devicesOf, errorsByKind, refusalsByCode } from './linkErrors';
import { OverlayErrorPopup } from './OverlayErrorPopup';

export interface OverlayLinkResult extends ReturnType<typeof errorsByKind> {
  /** Linked just now. */
  processedWithSuccessDeviceIds: number[];
  /** All that are linked now. */
  validSelectedDeviceIds: number[];
}

interface Options {
  selectedDevices?: readonly DeviceOfOverlay[];
  overlayId: number;
  customFilterId?: number | undefined;
  /** Names the sites that have refused. */
  showErrors?: boolean;
}

/** Watches the devices with a ready-made set of sensors. Rejects only when nobody knows how it went. */
export async function addOverlayLinksToDevices({
  selectedDevices = [],
  overlayId,
  customFilterId,
  showErrors = false,
}: Options): Promise<OverlayLinkResult> {
  const deviceIds = getDeviceNotLinkedToOverlay({ devices: selectedDevices, overlayId });
  // A filter id is reason enough to ask even without devices: linkSensors passes no devices at
  // all.
  if (deviceIds.length === 0 && customFilterId === undefined) {
    return { processedWithSuccessDeviceIds: [], validSelectedDeviceIds: [], ...errorsByKind([]) };
  }
  const errors = await addOverlayLinks({
    deviceIds,
    overlayId: { overlay_id: overlayId },
    customFilterId,
  });
  const refused = new Set(errors.flatMap(devicesOf));
  const isWaiting = new Set(deviceIds);
  const selected = [...new Set(selectedDevices.map(({ id }) => id))];
  if (showErrors) {
    // One popup for each code, since the popup has a single message for all its refusals.
    for (const [errorCode, refusals] of refusalsByCode(errors)) {
      openLayer(OverlayErrorPopup, { errorCode, errors: refusals });
    }
  }
  // With device 1 linked before, 2 and 3 sent and 3 refused, the first list is [2] and the second
  // [1, 2].
  return {
    processedWithSuccessDeviceIds: deviceIds.filter((id) => !refused.has(id)),
    validSelectedDeviceIds: selected.filter((id) => !isWaiting.has(id) || !refused.has(id)),
    ...errorsByKind(errors),
  };
}
