import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { TitledCard } from '@/kit/cards/TitledCard';
import { figure } from '@/platform/figures';
import { SideBySide } from '../controls/SideBySide';
import { translate } from '../panels.texts';
import { type InterfaceCounters, useAccessPointStatistics } from './accessPointStatistics';

const LABELS = 'DEVICE.DETAILS.WIFI_ACCESS_POINT.WLAN';
const COUNTERS = {
  rx_packets: 'RX_PACKETS',
  tx_packets: 'TX_PACKETS',
  rx_packets_errors: 'RX_ERRORS',
  tx_packets_errors: 'TX_ERRORS',
} as const;

/** What goes through the air, by interface. */
export function PacketsCard() {
  const { deviceId } = useDeviceHost();
  const siteId = useDevice(({ agent_id }) => agent_id) ?? 0;
  const { wlan } = useAccessPointStatistics(siteId, deviceId);
  const counted = Object.entries(wlan);
  const interfaces: [string, InterfaceCounters][] = counted.length > 0 ? counted : [['', {}]];
  return (
    <TitledCard title={translate(`${LABELS}.TITLE`)}>
      <SideBySide
        columns={interfaces.map(([name]) => name)}
        lines={(Object.keys(COUNTERS) as (keyof typeof COUNTERS)[]).map((counter) => ({
          label: translate(`${LABELS}.DETAILS_LABELS.${COUNTERS[counter]}`),
          values: interfaces.map(([, { [counter]: value }]) => ({
            text: value === undefined ? '--' : figure(value),
          })),
        }))}
      />
    </TitledCard>
  );
}
