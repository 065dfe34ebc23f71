import type { TcpSensor } from '@/domain/devices/sensors/tcpSensor';
import { translate } from './tcp.texts';

/** The entry of the catalogue that stands for a port of one's choice. */
export const CUSTOM = 'custom';

/** A service may have left the catalogue that named it. */
export function nameOfSensor({ name, port }: Pick<TcpSensor, 'name' | 'port'>): string {
  if (name === CUSTOM) {
    return translate('DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.CUSTOM_TCP_SERVICE_NAME', { port });
  }
  return name || translate('DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.UNKNOWN', { port });
}
