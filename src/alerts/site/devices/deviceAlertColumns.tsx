/*
 * Builds the columns of the table that lists a site's devices with their alerts. Each row is a
 * DeviceAlertsRow, and the cells hand its id and name on to the controls that change something.
 * The two flags decide where the shared alerts go: below the name, into a column of their own, or
 * nowhere.
 */
import '../../device/deviceAlerts.texts';
import { deviceLink } from '@/components/deviceLink';
import { StateLink } from '@/components/StateLink';
import type { Column } from '@/kit/table/column';
import { profileKinds } from '../../device/profileKinds';
import { translate } from '../siteAlerts.texts';
import { OwnRulesButton } from './OwnRulesButton';
import { ProfileSelect } from './ProfileSelect';
import type { DeviceAlertsRow } from './readDeviceAlerts';
import { SharedAlertsCell } from './SharedAlertsCell';

/** On phones the shared alerts stand below the name: there is no room for a column of their own. */
export function deviceAlertColumns(
  hasShared: boolean,
  isPhone: boolean,
): Column<DeviceAlertsRow>[] {
  const columns: Column<DeviceAlertsRow>[] = [
    {
      id: 'name',
      title: translate('ALERTS.DEVICE'),
      value: ({ name }) => name,
      // The type goes along with the name here, although the cell leaves it out when the shared
      // alerts take its place on a phone.
      text: ({ name, type }) => `${name} ${type}`,
      filter: 'text',
      width: isPhone ? 150 : 170,
      cell: ({ id, name, type, siteId, isDummy, shared }) => {
        const { to, params } = deviceLink({ id, agent_id: siteId, isDummy });
        return (
          <div className="tvx-device-alerts-name">
            <StateLink to={to} params={{ ...params, tab: 'alerts' }}>
              {name}
            </StateLink>
            {hasShared && isPhone ? (
              <SharedAlertsCell
                deviceId={id}
                deviceName={name}
                shared={shared}
                invitation="ALERTS.ADD_SHARED"
              />
            ) : (
              <small>{type}</small>
            )}
          </div>
        );
      },
    },
    {
      id: 'profile',
      title: translate('ALERTS.YOU_ARE_TOLD'),
      // The bare kind, not its label: the filter choices carry the same values, and only their
      // labels are translated.
      value: ({ profile }) => profile,
      filter: {
        choices: profileKinds.map(({ value, label }) => ({ value, label: translate(label) })),
      },
      width: isPhone ? 135 : 150,
      cell: ({ id, name, profile }) => (
        <ProfileSelect deviceId={id} deviceName={name} profile={profile} />
      ),
    },
    {
      id: 'rules',
      title: '',
      label: translate('ALERTS.OWN_RULES'),
      width: isPhone ? 54 : 110,
      cell: ({ id, name }) => <OwnRulesButton deviceId={id} deviceName={name} isShort={isPhone} />,
    },
  ];
  // Three columns without shared alerts or on a phone, four otherwise. On a phone the name cell
  // has them already, so a column would show them twice.
  if (!hasShared || isPhone) return columns;
  return [
    ...columns,
    {
      id: 'shared',
      title: translate('ALERTS.SHARED'),
      value: ({ shared }) => shared,
      filter: 'text',
      width: 220,
      cell: ({ id, name, shared }) => (
        <SharedAlertsCell
          deviceId={id}
          deviceName={name}
          shared={shared}
          invitation="ALERTS.CHOOSE_SHARED"
        />
      ),
    },
  ];
}
