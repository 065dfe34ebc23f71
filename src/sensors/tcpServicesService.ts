/*
 * Wraps the requests for TCP services: the catalogue, the services watched on a device, and the
 * alerts of each. Requests about a device take the user and the open site from shared defaults, so
 * callers pass only the ids below these. The catalogue is kept in data by id, and getServices also
 * brings the sensors of the live device object up to date.
 */
import { ownUser } from '@/api/actingUser';
import { create } from '@/api/created';
import { tvxResource } from '@/api/tvxResource';
import { readTcpCatalogue } from '@/domain/devices/sensors/tcpCatalogue';
import { inject } from '@/platform/injector';
import type { TcpServiceAsset } from '@/requests/catalogues/assetRequests';
import type { ContactType, DeviceTcpService } from '@/requests/devices/deviceTcpServices';

declare module '@/platform/injector' {
  interface Services {
    tcpServicesService: ReturnType<typeof createTcpServicesService>;
  }
}

/**
 * The site id is a function because this object is made once, when the module loads. A plain value
 * would stay at whatever site was open then.
 */
const ofDevice = {
  defaults: { ...ownUser, agent_id: () => inject('agentService').getCurrentAgentID() },
};
const path = 'user/:user_id/agent/:agent_id/device/:device_id/tcp-service';
const catalogue = tvxResource('assets/tcp-service');
const services = tvxResource(path, { ...ofDevice, actions: { create } });
const service = tvxResource(`${path}/:device_service_id`, ofDevice);
const alert = tvxResource(`${path}/:device_service_id/alert/:alert_type`, ofDevice);

/** The services that can be watched, and those that are watched on the devices of the open site. */
export function createTcpServicesService() {
  const data = { tcp_services: {} as Record<string, TcpServiceAsset> };
  return {
    data,
    /** Asks the service, whatever is stored. */
    async getTCPServices(): Promise<TcpServiceAsset[]> {
      const known = await catalogue.query<TcpServiceAsset[]>();
      // Entries are merged by id, so those stored earlier stay, whereas updateTCPServices replaces
      // the whole record.
      for (const entry of known) data.tcp_services[entry.id] = entry;
      return known;
    },
    async updateTCPServices(): Promise<void> {
      data.tcp_services = await readTcpCatalogue();
    },

    /** The list of the device stays the same one: others hold on to it. */
    async getServices(device_id: number): Promise<DeviceTcpService[]> {
      const answer = await services.query<DeviceTcpService[]>({ device_id });
      const device = inject('deviceService').getDevice(device_id);
      // A device that is not held here has nothing to update, and the caller still gets the
      // answer.
      if (!device) return answer;
      const known = device.sensors?.tcp;
      // The order of the spreads matters: the empty oid list is only a default that existing
      // sensors override, and tcp comes last so that the answer is what gets stored.
      if (!known) device.sensors = { oid: [], ...device.sensors, tcp: answer };
      for (const one of known ?? []) {
        const news = answer.find(({ id }) => id === one.id);
        if (!news) continue;
        const { status, last_update, alert } = news;
        // The entry is changed in place and only in these three fields, so whoever holds it sees
        // the new status. An entry that the answer lacks is left as it was.
        Object.assign(one, { status, last_update, alert });
      }
      return answer;
    },
    addService: (device_id: number, service_id: number, port: number) =>
      services.create<{ id?: number }>({ device_id }, { service_id, port }),
    removeService: (device_id: number, device_service_id: number) =>
      service.delete({ device_id, device_service_id }),
    // The path alone names the alert, by service and contact type, so the body is empty.
    addServiceAlert: (device_id: number, device_service_id: number, alert_type: ContactType) =>
      alert.post({ device_id, device_service_id, alert_type }, {}),
    removeServiceAlert: (device_id: number, device_service_id: number, alert_type: ContactType) =>
      alert.delete({ device_id, device_service_id, alert_type }),
  };
}
