import '@/components/outcome/outcome.texts';
import './bulk.texts';
import { failureFacts, isLateAnswer } from '@/api/failure';
import { renewAnswers } from '@/api/sessionAnswers';
import { writeAll } from '@/api/writeAll';
import type { ToldOutcome } from '@/components/outcome/outcomeContext';
import { reasonOf } from '@/components/outcome/reasonOf';
import type { Device } from '@/domain/devices/Device';
import { sessionLifetime } from '@/platform/lifetime';
import { isPartnerEdition } from '@/platform/storedEntries';
import type { TextKey } from '@/platform/texts';
import type { DeviceChanges } from '@/requests/devices/deviceRecord';
import { type EditError, graphqlHandler } from '@/requests/search/graphqlHandler';
import { siteNameOf } from '../row/siteNameOf';
import { type EditedDevices, onDevicesUpdate, readChanged } from '../selection/deviceEdits';
import { type EditResult, trackEdit } from './trackEdit';
import { deviceSummary, takeInSummary } from './useDeviceSummary';

export interface DeviceEdit {
  /** The change in the form that the service takes. */
  input: Readonly<Record<string, unknown>>;
  /** What the devices are afterwards, where that is called otherwise. */
  change?: DeviceChanges;
  /** What is changed, for people: "Location". */
  what: string;
  /** Of several changes at once, a device may refuse one and take the others. */
  parts?: {
    /** Counts those that have not taken all. */
    refused: TextKey;
    /** Says which one was refused, and why. */
    explain: (error: EditError) => string;
  };
  /** How the edit is called when it is counted. */
  device_property?: string;
  device_setting?: string;
}

export interface EditedList extends EditedDevices {
  /** Tells how it went above the list. */
  tell: (told: ToldOutcome) => void;
}

/** Changes many devices at once, and names those that have refused. Resolves with the others. */
export async function editDevices(
  ids: readonly number[],
  { input, change = input, what, parts, ...counted }: DeviceEdit,
  { tell, onNews, ...source }: EditedList,
): Promise<number[]> {
  const list: EditedDevices = {
    ...source,
    onNews(news) {
      takeInSummary(news);
      // What is being read since before the change would bring back the former values.
      renewAnswers([deviceSummary]);
      onNews?.(news);
    },
  };
  const count = (result: EditResult, error?: unknown) =>
    trackEdit(ids.length, result, { ...counted, ...(error !== undefined && { error }) });
  const session = sessionLifetime.signal;
  const { data } = await graphqlHandler.editDeviceInfo([...ids], input).catch((error) => {
    count('Error', failureFacts(error));
    // It may be done all the same, and people are told to look.
    if (isLateAnswer(error) && !session.aborted) {
      void readChanged(ids, list).then(() => renewAnswers([deviceSummary]));
    }
    throw error;
  });
  const explain = parts?.explain ?? reasonOf;
  const refusals = new Map<number, string[]>();
  for (const error of data.update_devices.errors) {
    // A site refuses for all of its devices: it is full of shared alerts, or too old for something.
    for (const id of error.device_ids ?? [error.device_id]) {
      if (id) refusals.set(id, [...(refusals.get(id) ?? []), explain(error)]);
    }
  }
  const done = ids.filter((id) => !refusals.has(id));
  count(refusals.size === 0 ? 'Success' : done.length > 0 ? 'Partial Success' : 'Error');
  if (session.aborted) return done;
  if (done.length > 0) await onDevicesUpdate(done, change, list);
  const { name } = change;
  if (name && isPartnerEdition()) {
    const renamed = done.flatMap((id) => list.getDevice(id) ?? []);
    await replaceCustomerNames(renamed, name);
    if (session.aborted) return done;
  }
  if (parts) await readChanged(ids, list);
  renewAnswers([deviceSummary]);

  const failed = [...refusals].map(([id, reasons]) => {
    const device = list.getDevice(id);
    const site = device && siteNameOf(device);
    const name = device?.enriched_name ?? String(id);
    return { item: id, name, site, reason: reasons.join(' · ') };
  });
  tell({
    outcome: { done, failed },
    done: 'OUTCOME.DEVICES_CHANGED',
    refused: parts?.refused ?? 'OUTCOME.DEVICES_NOT_CHANGED',
    what,
  });
  return done;
}

/** The devices have their new name by now: what fails here is told apart. */
async function replaceCustomerNames(devices: readonly Device[], name: string): Promise<void> {
  await writeAll(devices, (device) => device.replaceCustomerName(name), {
    failed: 'EDIT_COLUMN.CUSTOMER_NAME_KEPT',
    nameOf: ({ enriched_name }) => enriched_name,
    siteOf: siteNameOf,
  });
  takeInSummary(devices.map(({ id, customer_name = null }) => ({ id, customer_name })));
}
