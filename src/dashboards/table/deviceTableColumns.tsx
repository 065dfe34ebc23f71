/*
 * Describes the columns that a table fills from the device record itself: how each gets its value,
 * writes, filters and exports it. `words` and `figure` build the plain ones, while those with an
 * icon, a badge or a link spell out their own `cell`. `columnOf` finds an entry by its key and
 * adds the id, title and stored width, so stored columns depend on these keys. Some fields are in
 * the record only if `SWITCHES` in `deviceRows.ts` asks for them, so a new column may need an
 * entry there.
 */
import type { DeviceStatus } from '@/components/deviceStatus';
import { statusTimeOf } from '@/domain/devices/facts/connectionOf';
import { addressOf } from '@/domain/devices/facts/deriveDevice';
import { DetailsCell } from '@/inventory/cells/DetailsCell';
import { DeviceStatusCell } from '@/inventory/devices/DeviceStatusCell';
import { listedStatus, useDeviceIcon } from '@/inventory/devices/deviceFacts';
import { useDeviceDetails } from '@/inventory/devices/useDevicePanel';
import { Badge } from '@/kit/Badge';
import { translate as translateKit } from '@/kit/kit.texts';
import { useNewWindow } from '@/kit/layers/useNewWindow';
import { SvgIcon } from '@/kit/SvgIcon';
import type { CellValue, Column } from '@/kit/table/column';
import { filterOf } from './filterOf';
import { isOffline, type MonitoredDevice } from './monitoredRow';
import { translate } from './table.texts';
import { uptimeColumn } from './uptimeColumn';

type Declared = Omit<Column<MonitoredDevice>, 'id' | 'title'>;

const words = (value: (device: MonitoredDevice) => CellValue, width = 140): Declared => ({
  value,
  // Null, undefined and empty text all become a dash. A 0 stays, because it is already the text
  // `0` when `||` sees it.
  text: (device) => String(value(device) ?? '') || '–',
  filter: 'text',
  width,
});

const figure = (
  value: (device: MonitoredDevice) => number | null | undefined,
  unit = '',
  digits = 0,
): Declared => {
  // Nobody knows how a device answers that isn't there.
  const text = (device: MonitoredDevice) => {
    const known = value(device);
    // `== null` catches undefined too but lets 0 through: with one digit and ` ms`, 12.34 becomes
    // `12.3 ms` and 0 becomes `0.0 ms`.
    return known == null ? '–' : `${known.toFixed(digits)}${unit}`;
  };
  // A figure with a unit is exported as written, so that the unit isn't lost.
  return { value, text, isFigure: true, width: 120, export: unit ? text : undefined };
};

/**
 * Both the value and the filter choices of `static_status` come from here, so a chosen word can
 * match a row.
 */
const inWords = (state: DeviceStatus['state']) => translateKit(`KIT.${state}`);

/**
 * `SnmpState` is derived from this list, and so are the filter choices. A new state also needs a
 * text under `MONITORING_TABLE.SNMP`.
 */
const snmpStates = ['READ', 'CHECKING', 'NOT_READABLE', 'NOT_FOUND'] as const;
type SnmpState = (typeof snmpStates)[number];
const snmpWords = (state: SnmpState) => translate(`MONITORING_TABLE.SNMP.${state}`);
/**
 * States that are left out get the `negative` badge in the cell.
 */
const snmpColors: Partial<Record<SnmpState, 'success' | 'neutral'>> = {
  READ: 'success',
  CHECKING: 'neutral',
};

/**
 * `name` is a key of `os_info` and not the id of the column: `os_build_number` reads
 * `build_number`.
 */
const system = (name: string) => words(({ os_info }) => os_info?.[name]);

/** What a table can tell of devices without any sensor, by the id of the column. */
export const deviceTableColumns: Readonly<Record<string, Declared>> = {
  deviceName: {
    value: ({ name }) => name,
    cell: (device) => <DeviceName device={device} />,
    filter: 'text',
    width: 180,
  },
  agentName: words(({ agent_name }) => agent_name, 170),
  deviceType: {
    value: ({ type }) => type?.label,
    cell: (device) => <DeviceIcon device={device} />,
    filter: 'choice',
    width: 110,
  },
  static_status: {
    value: (device) => inWords(listedStatus(device).state),
    cell: (device) => <DeviceStatusCell device={device} />,
    filter: filterOf(inWords('ONLINE'), inWords('OFFLINE'), inWords('SILENT')),
    width: 175,
    // The export takes the finer `word`: a device that was online when its site went down is
    // exported as `Was online`, while the filter knows just three states.
    export: (device) => listedStatus(device).word,
  },
  static_mainIp: words(addressOf),
  hw_address: words(({ hw_address }) => hw_address, 160),
  vendor: words(({ vendor }) => vendor),
  model: words(({ model }) => model),
  room: words(({ details }) => details?.room),
  zone: words(({ details }) => details?.zone),
  serial: words(({ details }) => details?.serial),
  rtd_median: figure(({ rtd_stats }) => rtd_stats?.median, ' ms', 1),
  rtd_worst: figure(({ rtd_stats }) => rtd_stats?.worst, ' ms', 1),
  rtd_loss: figure(({ rtd_stats }) => rtd_stats?.loss, '%', 1),
  count_status_change: figure(({ count_status_change }) => count_status_change),
  uptime24h: uptimeColumn('uptime24h'),
  uptime7d: uptimeColumn('uptime7d'),
  uptime30d: uptimeColumn('uptime30d'),
  has_custom_offline: {
    value: offlineRuleOf,
    cell: (device) => <Badge>{offlineRuleOf(device)}</Badge>,
    filter: 'choice',
    width: 140,
  },
  snmp_status: {
    value: (device) => snmpWords(snmpStateOf(device)),
    cell: (device) => {
      const state = snmpStateOf(device);
      return <Badge variant={snmpColors[state] ?? 'negative'}>{snmpWords(state)}</Badge>;
    },
    filter: filterOf(...snmpStates.map(snmpWords)),
    width: 140,
  },
  os_family: system('family'),
  os_vendor: system('vendor'),
  os_version: system('version'),
  os_build_number: system('build_number'),
  os_architecture: system('architecture'),
  os_name: system('name'),
  os_serial: system('serial'),
};

/** How long it may be silent, where people have said so. */
function offlineRuleOf({ has_custom_offline, grace_period }: MonitoredDevice): string {
  // Without `has_custom_offline` the answer is no, even if `grace_period` holds a number. With it,
  // a missing period counts as 0, and `isOutOfReach` is fixed so that the present state of the
  // device has no part in the text.
  return has_custom_offline
    ? statusTimeOf({
        has_custom_offline,
        grace_period: grace_period ?? 0,
        isOutOfReach: false,
      }).status_time.trim()
    : translate('MONITORING_TABLE.NO');
}

/**
 * It has to be a component, because `useDeviceIcon` is a hook and a plain call from `cell` would
 * tie it to whatever renders the table.
 */
const DeviceIcon = ({ device }: { device: MonitoredDevice }) => (
  <span
    role="img"
    className="tvx-row-icon"
    aria-label={device.type?.label}
    title={device.type?.label}
  >
    <SvgIcon iconName={useDeviceIcon(device)} size={2} />
  </span>
);

/** Whether the device tells anything over SNMP. What is away can't be checked. */
function snmpStateOf(device: MonitoredDevice): SnmpState {
  const status = device.snmp_status?.status;
  if (status === 'READING_DATA') return 'READ';
  if (status === 'NOT_READING_DATA') return 'NOT_READABLE';
  if (status === 'NOT_FOUND') return 'NOT_FOUND';
  // A check that is running on an offline device counts as `NOT_FOUND`. A missing or unknown
  // status gives `CHECKING` instead, even when the device is offline.
  return status === 'CHECKING' && isOffline(device) ? 'NOT_FOUND' : 'CHECKING';
}

/** In a window of its own it leads nowhere: the panel would open in the main one, unseen. */
function DeviceName({ device }: { device: MonitoredDevice }) {
  const name = device.name || '–';
  // Stays above the early return, since hooks must run in the same order on every render, even
  // where the result goes unused.
  const show = useDeviceDetails(device);
  const { isOpen: isInOwnWindow } = useNewWindow();
  if (isInOwnWindow) return <span className="tvx-row-name">{name}</span>;
  return (
    <DetailsCell onClick={() => show()}>
      <span title={name} className="tvx-row-name">
        {name}
      </span>
    </DetailsCell>
  );
}
