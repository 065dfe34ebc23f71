import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './bulk.texts';
import { ColumnProperty } from './ColumnProperty';
import { type SharedAlertsValue, withoutAlert } from './sharedAlerts';
import { useDeviceEdit } from './useDeviceEdit';

type AlertChange = { event_profile_ids: number[] } | { event_profile_ids_add: number[] };

interface SharedAlertsPropertyProps {
  deviceIds: readonly number[];
  value: SharedAlertsValue | undefined;
}

/** Which shared alerts watch the selected devices, and the way to choose others. */
export function SharedAlertsProperty({ deviceIds, value }: SharedAlertsPropertyProps) {
  const hasAlerts = useLive(() =>
    Boolean(inject('userService').getUser().getEventProfiles()?.length),
  );
  const { edit, run, isBusy, getDevice } = useDeviceEdit(deviceIds);
  const what = translate('EDIT_COLUMN.SHARED_ALERTS');
  const send = (change: AlertChange, ids = deviceIds) =>
    edit({ input: change, what, device_setting: 'Shared Alerts' }, ids);

  function choose() {
    const devices = deviceIds.flatMap((id) => getDevice(id) ?? []);
    void inject('eventProfileSelectorService').openSelectionModalForEditColumn(
      devices,
      (id) => run(() => send({ event_profile_ids_add: [id] })),
      () => run(() => send({ event_profile_ids: [] })),
      (id) =>
        run(() =>
          Promise.all(withoutAlert(devices, id).map(({ ids, change }) => send(change, ids))),
        ),
    );
  }
  return (
    <ColumnProperty
      property={what}
      value={value}
      isBusy={isBusy}
      onEdit={hasAlerts ? choose : undefined}
    />
  );
}
