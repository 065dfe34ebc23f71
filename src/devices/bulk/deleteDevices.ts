/*
 * Deletes a selection of devices after a single question, and resolves with what became of them.
 * The texts, the way of removal and the place in the queue are worked out first, then handed to
 * the shared helper, which asks and runs the requests. What is tracked at the end rests on the
 * outcome it returns.
 */
import type { Outcome } from '@/api/writeAll';
import { deleteMany } from '@/components/outcome/deleteMany';
import type { TellOutcome } from '@/components/outcome/outcomeContext';
import type { Device } from '@/domain/devices/Device';
import { nameAmongOthers } from '@/domain/devices/facts/deviceNames';
import { removalOf } from '@/domain/devices/openSite/deviceWrites';
import { inject } from '@/platform/injector';
import { pause, sessionLifetime } from '@/platform/lifetime';
import { track } from '@/platform/track';
import { sendRemoval } from '../actions/sendRemoval';
import { isInsideSite } from '../isInsideSite';
import { siteNameOf } from '../row/siteNameOf';
import { translate } from './bulk.texts';

/** Milliseconds from one request to the next: hundreds at once would be refused. */
const SPACING = 50;

/** Asks first. Resolves with nothing when the person has thought better of it. */
export async function deleteDevices(
  devices: readonly Device[],
  tell: TellOutcome,
): Promise<Outcome<Device> | undefined> {
  // Read once, before the question, so that the pauses of one run all hang on the session in which
  // it began.
  const session = sessionLifetime.signal;
  const [first] = devices;
  const selected = { devices: devices.length, name: first && nameWithPlace(first) };
  // The place in the selection sets the start: the first device waits 0 ms, the third 100 ms.
  const places = new Map(devices.map((device, place) => [device, place]));
  // Settled before people are asked, so a device that changes its state meanwhile is still removed
  // in the way that held at the time of the question.
  const destroyed = new Set(devices.filter((device) => removalOf(device) === 'remove'));
  const outcome = await deleteMany(
    devices,
    async (device) => {
      // Works together with atOnce, which lets all devices begin together. With fewer at once, a
      // device would first wait for its turn and then for its full pause as well.
      await pause(SPACING * (places.get(device) ?? 0), session);
      await sendRemoval(device, destroyed.has(device));
    },
    {
      asks: {
        title: translate('DEVICE.MULTIPLE_SELECTION.DELETE_DEVICES.CONFIRM_POPUP.TITLE', selected),
        subTitle: translate(
          'DEVICE.MULTIPLE_SELECTION.DELETE_DEVICES.CONFIRM_POPUP.SUBTITLE',
          selected,
        ),
        okText: translate(
          'DEVICE.MULTIPLE_SELECTION.DELETE_DEVICES.CONFIRM_POPUP.YES_REMOVE_N_DEVICE',
          selected,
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
  // Without a yes there is no outcome, and so nothing to track.
  if (!outcome) return undefined;
  const isInventory = inject('router').globals.current.name === 'app.inventoryDashboard';
  // A single refusal makes the result an error, while the count still covers the whole selection.
  track(
    isInventory ? 'INVENTORY_DASHBOARD_DEVICES_DELETE_SELECTED_DEVICE' : 'MANAGE_DELETE_DEVICES',
    { selected_count: devices.length, result: outcome.failed.length > 0 ? 'Error' : 'Success' },
  );
  return outcome;
}

/** The list may have sorted itself under the tick, and one over all sites has many of the same name. */
function nameWithPlace(device: Device): string {
  const name = nameAmongOthers(device);
  const site = isInsideSite() ? undefined : siteNameOf(device);
  return site ? `${name} (${site})` : name;
}
