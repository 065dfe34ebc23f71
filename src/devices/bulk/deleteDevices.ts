import type { Outcome } from '@/api/writeAll';
import { deleteMany } from '@/components/outcome/deleteMany';
import type { TellOutcome } from '@/components/outcome/outcomeContext';
import type { Device } from '@/domain/devices/Device';
import { removalOf } from '@/domain/devices/openSite/deviceWrites';
import { inject } from '@/platform/injector';
import { pause, sessionLifetime } from '@/platform/lifetime';
import { track } from '@/platform/track';
import { sendRemoval } from '../actions/sendRemoval';
import { siteNameOf } from '../row/siteNameOf';
import { translate } from './bulk.texts';

/** Milliseconds from one request to the next: hundreds at once would be refused. */
const SPACING = 50;

/** Asks first. Resolves with nothing when the person has thought better of it. */
export async function deleteDevices(
  devices: readonly Device[],
  tell: TellOutcome,
): Promise<Outcome<Device> | undefined> {
  const session = sessionLifetime.signal;
  const counts = { devices: devices.length };
  const places = new Map(devices.map((device, place) => [device, place]));
  const destroyed = new Set(devices.filter((device) => removalOf(device) === 'remove'));
  const outcome = await deleteMany(
    devices,
    async (device) => {
      await pause(SPACING * (places.get(device) ?? 0), session);
      await sendRemoval(device, destroyed.has(device));
    },
    {
      asks: {
        title: translate('DEVICE.MULTIPLE_SELECTION.DELETE_DEVICES.CONFIRM_POPUP.TITLE', counts),
        subTitle: translate(
          'DEVICE.MULTIPLE_SELECTION.DELETE_DEVICES.CONFIRM_POPUP.SUBTITLE',
          counts,
        ),
        okText: translate(
          'DEVICE.MULTIPLE_SELECTION.DELETE_DEVICES.CONFIRM_POPUP.YES_REMOVE_N_DEVICE',
          counts,
        ),
      },
      done: 'EDIT_COLUMN.DELETED',
      refused: 'EDIT_COLUMN.NOT_DELETED',
      nameOf: (device) => device.enriched_name,
      siteOf: siteNameOf,
      atOnce: devices.length,
    },
    tell,
  );
  if (!outcome) return undefined;
  const isInventory = inject('router').globals.current.name === 'app.inventoryDashboard';
  track(
    isInventory ? 'INVENTORY_DASHBOARD_DEVICES_DELETE_SELECTED_DEVICE' : 'MANAGE_DELETE_DEVICES',
    { selected_count: devices.length, result: outcome.failed.length > 0 ? 'Error' : 'Success' },
  );
  return outcome;
}
