import { type Outcome, writeAll } from '@/api/writeAll';
import type { ToldOutcome } from '@/components/outcome/outcomeContext';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { runAfter, sessionLifetime } from '@/platform/lifetime';
import { track } from '@/platform/track';
import { sendRemoval } from '../actions/sendRemoval';
import { siteNameOf } from '../row/siteNameOf';
import { translate } from './bulk.texts';

/** Milliseconds from one request to the next: hundreds at once would be refused. */
const SPACING = 50;

/** Asks first. Resolves with nothing when the person has thought better of it. */
export async function deleteDevices(
  devices: readonly Device[],
  tell: (told: ToldOutcome) => void,
): Promise<Outcome<Device> | undefined> {
  const isSure = await inject('tvxPopup').confirm({
    forceOpening: true,
    type: 'negative',
    iconClass: 'delete',
    title: translate('DEVICE.MULTIPLE_SELECTION.DELETE_DEVICES.CONFIRM_POPUP.TITLE'),
    subTitle: translate('DEVICE.MULTIPLE_SELECTION.DELETE_DEVICES.CONFIRM_POPUP.SUBTITLE'),
    okText: translate(
      'DEVICE.MULTIPLE_SELECTION.DELETE_DEVICES.CONFIRM_POPUP.YES_REMOVE_N_DEVICE',
      { devices: devices.length },
    ),
    okType: 'tvx-destructive',
  });
  if (!isSure) return undefined;

  const { showLoader, hideLoader, setMessage } = inject('globalLoaderService');
  const progress = (ended: number) =>
    translate('DEVICE.MULTIPLE_SELECTION.REMOVING_DEVICES', { ended, total: devices.length });
  showLoader(progress(0), false);
  const session = sessionLifetime.signal;
  const places = new Map(devices.map((device, place) => [device, place]));
  const outcome = await writeAll(
    devices,
    async (device) => {
      const wait = SPACING * (places.get(device) ?? 0);
      await new Promise<void>((resolve) => runAfter(wait, resolve, session));
      await sendRemoval(device);
    },
    {
      failed: 'EDIT_COLUMN.NOT_DELETED',
      nameOf: (device) => device.enriched_name,
      siteOf: siteNameOf,
      atOnce: devices.length,
      onProgress: (ended) => setMessage(progress(ended)),
      tell(outcome) {
        hideLoader();
        tell({ outcome, done: 'EDIT_COLUMN.DELETED', refused: 'EDIT_COLUMN.NOT_DELETED' });
      },
    },
  );
  const isInventory = inject('router').globals.current.name === 'app.inventoryDashboard';
  track(
    isInventory ? 'INVENTORY_DASHBOARD_DEVICES_DELETE_SELECTED_DEVICE' : 'MANAGE_DELETE_DEVICES',
    { selected_count: devices.length, result: outcome.failed.length > 0 ? 'Error' : 'Success' },
  );
  return outcome;
}
