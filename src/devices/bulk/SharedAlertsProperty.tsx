/*
 * Connects SharedAlertsLine to devices: the line decides what to change, and this component
 * supplies how devices are looked up, read and edited. ids and tell are passed on as they come;
 * when the line gives none, the edit is for the whole selection.
 */
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { SharedAlertsLine } from './SharedAlertsLine';
import type { SharedAlertsValue } from './summarizeSharedAlerts';
import { useDeviceEdit } from './useDeviceEdit';

interface SharedAlertsPropertyProps {
  deviceIds: readonly number[];
  value: SharedAlertsValue | undefined;
}

/** Which shared alerts watch the selected devices. */
export function SharedAlertsProperty({ deviceIds, value }: SharedAlertsPropertyProps) {
  // run and edit come from the same hook call, so isBusy belongs to the edits that the line starts
  // through them.
  const { edit, run, isBusy, getDevice } = useDeviceEdit(deviceIds);
  return (
    <SharedAlertsLine
      value={value}
      isBusy={isBusy}
      readItems={() => deviceIds.flatMap((id) => getDevice(id) ?? [])}
      readNow={graphqlHandler.getAlertsOfDevices}
      onChange={(change, what, ids, tell) =>
        edit({ input: change, what, device_setting: 'Shared Alerts' }, ids, tell)
      }
      run={run}
    />
  );
}
