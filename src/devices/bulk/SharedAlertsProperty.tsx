import { useWrite } from '@/api/useWrite';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './bulk.texts';
import { ColumnProperty, EditableValue } from './ColumnProperty';
import { editDevices } from './editDevices';
import { type SharedAlertsValue, withoutAlert } from './sharedAlerts';
import { deviceSummary } from './useDeviceSummary';

type AlertChange = { event_profile_ids: number[] } | { event_profile_ids_add: number[] };

const edit = (ids: readonly number[], change: AlertChange) =>
  editDevices(ids, { input: change, change, device_setting: 'Shared Alerts' });

interface SharedAlertsPropertyProps {
  deviceIds: readonly number[];
  value: SharedAlertsValue | undefined;
}

/** Which shared alerts watch the selected devices, and the way to choose others. */
export function SharedAlertsProperty({ deviceIds, value }: SharedAlertsPropertyProps) {
  const hasAlerts = useLive(() =>
    Boolean(inject('userService').getUser().getEventProfiles()?.length),
  );
  const { run, isBusy } = useWrite((change: () => Promise<unknown>) => change(), {
    failed: 'EDIT_COLUMN.NOT_CHANGED',
    renews: [deviceSummary],
  });
  const canChoose = hasAlerts && value && !value.disabled;

  function choose() {
    const { getDevice } = inject('deviceService');
    const devices = deviceIds.flatMap((id) => getDevice(id) ?? []);
    void inject('eventProfileSelectorService').openSelectionModalForEditColumn(
      devices,
      (id) => run(() => edit(deviceIds, { event_profile_ids_add: [id] })),
      () => run(() => edit(deviceIds, { event_profile_ids: [] })),
      (id) =>
        run(() =>
          Promise.all(withoutAlert(devices, id).map(({ ids, change }) => edit(ids, change))),
        ),
    );
  }

  const caption = translate('EDIT_COLUMN.SHARED_ALERTS');
  return (
    <ColumnProperty isWide property={caption} value={value}>
      {canChoose && (
        <button
          type="button"
          aria-label={`${caption}: ${value.label}`}
          disabled={isBusy}
          onClick={choose}
        >
          <EditableValue>{value.label}</EditableValue>
        </button>
      )}
    </ColumnProperty>
  );
}
