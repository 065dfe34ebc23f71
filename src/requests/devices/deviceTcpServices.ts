import { httpClient } from '@/api/sessionClient';
import type { Kinds } from '@/api/soundFields';
import type { ApiAnswer } from '@/api/transport';
import { userAddress } from '@/api/userAddress';

/** A service of a device that is watched on its port. */
export interface DeviceTcpService {
  id: number;
  /** An entry of the catalogue of TCP services. */
  service_id: number;
  port: number;
  /** "ONLINE" when the port answered. */
  status?: string;
  last_update?: string | null;
  alert?: TcpServiceAlert;
}

export const tcpServiceKinds: Kinds<DeviceTcpService> = {
  service_id: 'id',
  port: 'number',
  status: 'text',
  last_update: 'time',
  alert: 'record',
};

/** Who is told when the service stops answering. */
export type ContactType = 'mobile' | 'email';
export type TcpServiceAlert = Partial<Record<ContactType, boolean>>;

const services = (agent_id: number, device_id: number) =>
  userAddress('agent/:agent_id/device/:device_id/tcp-service', { agent_id, device_id });

const service = (agent_id: number, device_id: number, service_id: number) =>
  userAddress('agent/:agent_id/device/:device_id/tcp-service/:service_id', {
    agent_id,
    device_id,
    service_id,
  });

type Answer<T> = Promise<ApiAnswer<T>>;

/** Without an id: all that are watched on the device. */
export function getDeviceTcpService(
  siteId: number,
  deviceId: number,
  id?: undefined,
  lifetime?: AbortSignal,
): Answer<DeviceTcpService[]>;
export function getDeviceTcpService(
  siteId: number,
  deviceId: number,
  id: number,
  lifetime?: AbortSignal,
): Answer<DeviceTcpService>;
export function getDeviceTcpService(
  siteId: number,
  deviceId: number,
  id?: number,
  lifetime?: AbortSignal,
): Answer<unknown> {
  const address = id === undefined ? services(siteId, deviceId) : service(siteId, deviceId, id);
  return httpClient.get(address, { lifetime });
}

export const addDeviceTcpService = (
  siteId: number,
  deviceId: number,
  service_id: number,
  port: number,
) => httpClient.post(services(siteId, deviceId), { port, service_id });

export const deleteDeviceTcpService = (siteId: number, deviceId: number, id: number) =>
  httpClient.delete(service(siteId, deviceId, id));

export const addTcpServiceAlert = (
  siteId: number,
  deviceId: number,
  id: number,
  contactType: ContactType,
) => httpClient.post(`${service(siteId, deviceId, id)}/alert/${contactType}`);

export const deleteTcpServiceAlert = (
  siteId: number,
  deviceId: number,
  id: number,
  contactType: ContactType,
) => httpClient.delete(`${service(siteId, deviceId, id)}/alert/${contactType}`);
