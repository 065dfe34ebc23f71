import { deviceLink } from '@/components/deviceLink';
import { StateLink } from '@/components/StateLink';
import type { Column } from '@/kit/table/column';
import { translate } from '@/platform/texts';
import { profileKinds } from '../../device/profileKinds';
import { OwnRulesButton } from './OwnRulesButton';
import { ProfileSelect } from './ProfileSelect';
import type { DeviceAlertsRow } from './readDeviceAlerts';
import { SharedAlertsCell } from './SharedAlertsCell';

export function deviceAlertColumns(hasShared: boolean): Column<DeviceAlertsRow>[] {
  const columns: Column<DeviceAlertsRow>[] = [
    {
      id: 'name',
      title: translate('ALERTS.DEVICE'),
      value: ({ name }) => name,
      text: ({ name, type }) => `${name} ${type}`,
      filter: 'text',
      width: 170,
      cell: ({ id, name, type, siteId }) => {
        const { to, params } = deviceLink({ id, agent_id: siteId, isDummy: false });
        return (
          <div className="tvx-device-alerts-name">
            <StateLink to={to} params={{ ...params, tab: 'alerts' }}>
              {name}
            </StateLink>
            <small>{type}</small>
          </div>
        );
      },
    },
    {
      id: 'profile',
      title: translate('ALERTS.YOU_ARE_TOLD'),
      value: ({ profile }) => profile,
      filter: {
        choices: profileKinds.map(({ value, label }) => ({ value, label: translate(label) })),
      },
      width: 150,
      cell: ({ id, name, profile }) => (
        <ProfileSelect deviceId={id} deviceName={name} profile={profile} />
      ),
    },
    {
      id: 'rules',
      title: '',
      width: 110,
      cell: ({ id, name }) => <OwnRulesButton deviceId={id} deviceName={name} />,
    },
  ];
  if (!hasShared) return columns;
  return [
    ...columns,
    {
      id: 'shared',
      title: translate('ALERTS.SHARED'),
      value: ({ shared }) => shared,
      filter: 'text',
      width: 220,
      cell: ({ id, name, shared }) => (
        <SharedAlertsCell deviceId={id} deviceName={name} shared={shared} />
      ),
    },
  ];
}
