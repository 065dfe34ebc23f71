/*
 * Lists the devices that have SNMP or TCP sensors in a table, each linked to its own sensor tab.
 * The rows come live from the device service, already filtered and sorted by `readDevices`. The
 * budget of the site is a separate question, whose reply only decides what stands there when the
 * list is empty.
 */
import { useAnswer } from '@/api/useAnswer';
import { deviceLink } from '@/components/deviceLink';
import { Loaded } from '@/components/Loaded';
import { StateLink } from '@/components/StateLink';
import { TableWrapper } from '@/components/table/TableWrapper';
import { TitledCard } from '@/kit/cards/TitledCard';
import type { Column } from '@/kit/table/column';
import { figure } from '@/platform/figures';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './budget.texts';
import { sensorBudget } from './sensorBudget';
import './DevicesWithSensors.css';

interface DeviceSensors {
  id: number;
  siteId: number;
  name: string;
  isOnline: boolean;
  snmp: number;
  tcp: number;
}

const columns: Column<DeviceSensors>[] = [
  {
    id: 'name',
    title: translate('DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.DEVICE'),
    value: ({ name }) => name,
    filter: 'text',
    width: 170,
    cell: ({ id, siteId, name, snmp }) => {
      // SNMP goes first when a device has both kinds. With 0 SNMP and 4 TCP sensors the link opens
      // the TCP tab; that tab is never an empty choice, because `readDevices` leaves out devices
      // with neither.
      const { to, params } = deviceLink({ id, agent_id: siteId, isDummy: false });
      return (
        <StateLink
          to={to}
          params={{ ...params, tab: snmp > 0 ? 'snmp' : 'tcp' }}
          className="tvx-two-lines"
          title={name}
        >
          {name}
        </StateLink>
      );
    },
  },
  {
    id: 'snmp',
    title: translate('DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.SNMP'),
    // `value` stays a plain number and `text` holds the formatted figure, so that the two can
    // differ without the number being lost.
    value: ({ snmp }) => snmp,
    text: ({ snmp }) => figure(snmp),
    isFigure: true,
    width: 80,
  },
  {
    id: 'tcp',
    title: translate('DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.TCP'),
    value: ({ tcp }) => tcp,
    text: ({ tcp }) => figure(tcp),
    isFigure: true,
    width: 80,
  },
];

/** Those with the most come first: there people make room for others. */
const readDevices = (): DeviceSensors[] =>
  inject('deviceService')
    .data.devices.map((device) => ({
      id: device.id,
      siteId: device.agent_id,
      name: device.enriched_name,
      isOnline: device.isOnline !== false,
      snmp: device.vigilsSnmpCount ?? 0,
      tcp: device.vigilsTcpCount ?? 0,
    }))
    .filter(({ snmp, tcp }) => snmp + tcp > 0)
    .sort((a, b) => b.snmp + b.tcp - a.snmp - a.tcp || a.name.localeCompare(b.name));

/** Where the sensors of the open site are, for whoever needs one somewhere else. */
export function DevicesWithSensors({ agentId }: { agentId: number }) {
  const budget = useAnswer(sensorBudget(agentId));
  // `agentId` plays no part here: the rows are whatever devices the service holds. The order goes
  // by the sum of both kinds, so 3 SNMP and 4 TCP come before 5 SNMP and 0 TCP.
  const devices = useLive(readDevices);
  const title = translate('DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.DEVICES');
  // No rows may also mean that nothing has arrived yet. The text that there are none is therefore
  // left to `Loaded`, which has the budget's reply to go by.
  if (devices.length === 0) {
    return (
      <TitledCard title={title}>
        <Loaded reply={budget}>
          {() => <p>{translate('DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.NO_DEVICES')}</p>}
        </Loaded>
      </TitledCard>
    );
  }
  return (
    <TitledCard title={title} className="tvx-devices-with-sensors">
      <TableWrapper aria-label={title} columns={columns} data={devices} />
    </TitledCard>
  );
}
