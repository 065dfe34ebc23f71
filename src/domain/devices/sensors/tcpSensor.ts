import type { DeviceTcpService, TcpServiceAlert } from '@/requests/devices/deviceTcpServices';
import type { TcpService } from '../../organizations/tcpServiceTable';

/** A service of a device that is watched on its port, with what the catalogue says about it. */
export interface TcpSensor {
  id: number;
  sensorId: number;
  deviceId: number;
  serviceId: number;
  name: string;
  description: string;
  port: number;
  /** "ONLINE" when the port answered; absent before the first try. */
  status?: string | undefined;
  lastUpdate?: string | null | undefined;
  alert?: TcpServiceAlert | undefined;
}

type Sensor = Omit<DeviceTcpService, 'id' | 'service_id'> & { sensorId: number };

export const mergeTcpServiceWithSensor = (
  deviceId: number,
  { id: serviceId, name, description }: Pick<TcpService, 'id' | 'name' | 'description'>,
  { sensorId, port, status, last_update: lastUpdate, alert }: Sensor,
): TcpSensor => ({
  id: sensorId,
  alert,
  description,
  deviceId,
  lastUpdate,
  name,
  port,
  sensorId,
  serviceId,
  status,
});
