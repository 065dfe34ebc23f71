/*
 * Draws the column that sums up the selected devices and offers a change for all of them.
 * useDeviceSummary turns the ids into one summary, and its fields are handed out to the property
 * lines. While there is no summary yet, the lines get undefined and the column is marked busy. The
 * text, type, offline, SNMP, community and key lines get the ids as well and do their own writing;
 * the two tick boxes know nothing of devices, so their edits are made here. The actions for the
 * selection as a whole stand at the end.
 */
import '../devices.texts';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { maySeeSensors, mayUseSharedAlerts } from '@/domain/people/userRights';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { ConfigurationActions } from '../configurationFile/ConfigurationActions';
import { showsAlerts } from '../detail/deviceRights';
import { translate } from './bulk.texts';
import { ColumnProperty } from './ColumnProperty';
import { CommunityProperty } from './CommunityProperty';
import { KeysProperty } from './KeysProperty';
import { OfflineProperty } from './OfflineProperty';
import { SelectionActions, type SelectionActionsProps } from './SelectionActions';
import { SharedAlertsProperty } from './SharedAlertsProperty';
import { SnmpProperty } from './SnmpProperty';
import { TextProperty } from './TextProperty';
import { TickProperty } from './TickProperty';
import { TypeProperty } from './TypeProperty';
import { useDeviceEdit } from './useDeviceEdit';
import { useDeviceSummary } from './useDeviceSummary';
import './DeviceEditColumn.css';

/**
 * Leaves out children because the column fills that slot itself with ConfigurationActions. What
 * remains beside deviceIds are the callbacks for deleted and merged devices, which pass through to
 * SelectionActions untouched.
 */
type DeviceEditColumnProps = Omit<SelectionActionsProps, 'children'>;

/** What the selected devices have in common, and the way to change it for all of them. */
export function DeviceEditColumn({ deviceIds, ...done }: DeviceEditColumnProps) {
  // askAgain is what the error placeholder calls when the user tries again.
  const { summary, hasFailed, askAgain } = useDeviceSummary(deviceIds);
  // Each tick box has an edit of its own, so that isBusy of one does not show the other as
  // loading. A tick here sends importance VITAL, taking it away sends FLOATING.
  const importance = useDeviceEdit(deviceIds);
  // This edit passes two shapes of the same choice: input has personal_alert_id 1 or 0, while
  // change has personal_alert as { id: 1 } or null. Both have to say the same, so alter them
  // together.
  const standardAlert = useDeviceEdit(deviceIds);
  // Decides which lines appear at all. The user and the rights are read inside the callback, so
  // that they belong to what useLive follows.
  const isShown = useLive(() => {
    const user = inject('userService').getUser();
    const hasAlerts = showsAlerts();
    // Comparing with true makes a plain boolean of each right: whatever else the check gives back
    // hides the line. Shared alerts need both the general right to alerts and their own, so
    // without the first neither alert line is drawn.
    return {
      sensors: maySeeSensors(user) === true,
      standardAlert: hasAlerts,
      sharedAlerts: hasAlerts && mayUseSharedAlerts(user) === true,
    };
  });
  // Read once for both community lines; it stays undefined until the summary is there.
  const snmp = summary?.snmp_communities;
  // Has to stay below the hooks, since React needs the same hooks in the same order on every
  // render. A failed summary replaces the whole column, the delete and merge actions included.
  if (hasFailed) return <ErrorPlaceholder show onTryAgainClickCallback={askAgain} />;

  // The two sensor lines get no onEdit and no ids, so they only show what the summary says.
  return (
    <div className="tvx-edit-column" aria-busy={!summary}>
      <h3>{translate('EDIT_COLUMN.PROPERTIES')}</h3>
      <dl className="tvx-column-properties">
        <TickProperty
          property={translate('EDIT_COLUMN.IMPORTANCE')}
          label={translate('EDIT_COLUMN.IMPORTANT')}
          value={summary?.importance}
          isBusy={importance.isBusy}
          onChange={(isImportant) =>
            void importance.change({
              input: { importance: isImportant ? 'VITAL' : 'FLOATING' },
              what: translate('EDIT_COLUMN.IMPORTANCE'),
              device_property: 'Important Devices',
            })
          }
        />
        <TextProperty deviceIds={deviceIds} field="name" value={summary?.name} />
        <TypeProperty deviceIds={deviceIds} value={summary?.type} />
        <TextProperty deviceIds={deviceIds} field="vendor" value={summary?.vendor} />
        <TextProperty deviceIds={deviceIds} field="model" value={summary?.model} />
        <TextProperty deviceIds={deviceIds} field="location" value={summary?.location} />
        <TextProperty deviceIds={deviceIds} field="zone" value={summary?.zone} />
        <TextProperty deviceIds={deviceIds} field="serial" value={summary?.serial} />
      </dl>
      <h3>{translate('EDIT_COLUMN.SETTINGS')}</h3>
      <dl className="tvx-column-properties">
        {isShown.standardAlert && (
          <TickProperty
            property={translate('EDIT_COLUMN.STANDARD_ALERT')}
            label={translate('EDIT_COLUMN.ON')}
            value={summary?.standardAlert}
            isBusy={standardAlert.isBusy}
            onChange={(isOn) =>
              void standardAlert.change({
                input: { personal_alert_id: isOn ? 1 : 0 },
                change: { personal_alert: isOn ? { id: 1 } : null },
                what: translate('EDIT_COLUMN.STANDARD_ALERT'),
                device_setting: 'Standard Alert',
              })
            }
          />
        )}
        {isShown.sharedAlerts && (
          <SharedAlertsProperty deviceIds={deviceIds} value={summary?.sharedAlerts} />
        )}
        <OfflineProperty deviceIds={deviceIds} value={summary?.statusSettings} />
        <SnmpProperty
          deviceIds={deviceIds}
          version={summary?.snmpVersion}
          credentials={summary?.snmpCredentials}
        />
        <CommunityProperty deviceIds={deviceIds} right="READ" value={snmp?.read} />
        <CommunityProperty deviceIds={deviceIds} right="READ_WRITE" value={snmp?.read_write} />
        {isShown.sensors && (
          <>
            <ColumnProperty
              property={translate('EDIT_COLUMN.SNMP_SENSORS')}
              value={summary?.snmpSensors}
            />
            <ColumnProperty
              property={translate('EDIT_COLUMN.TCP_SERVICES')}
              value={summary?.tcpServices}
            />
          </>
        )}
        <KeysProperty deviceIds={deviceIds} value={summary?.accessKeys} />
      </dl>
      <SelectionActions deviceIds={deviceIds} {...done}>
        <ConfigurationActions deviceIds={deviceIds} />
      </SelectionActions>
    </div>
  );
}
