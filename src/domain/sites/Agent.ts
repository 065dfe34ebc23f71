/*
 * Holds the live state of one site on top of what it inherits: connections, chat, external
 * devices, and the shared alerts bound to the site and its devices. Methods that ask the service
 * change the object only after the answer, so a failed request leaves it as it was. Both fetches
 * of shared alerts note the moment before they ask, because local writes may happen while the
 * answer is under way. Bindings of devices are kept here as pairs and handed on to the devices as
 * lists of ids.
 */
import { beforeAsking, isWrittenSince } from '@/domain/core/acceptedWrites';
import { takeInDevices } from '@/domain/devices/openSite/takeInDevices';
import { inject, injectOptional } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import {
  agentEventProfileBindingHandler,
  deviceEventProfileBindingHandler,
} from '@/requests/alerts/sharedAlertBindings';
import { agentC2eHandler } from '@/requests/sites/siteConnectionHandlers';
import type { SiteCustomer } from '@/requests/sites/sitePeopleHandlers';
import type { EventProfile } from '../alerts/EventProfile';
import type { Device } from '../devices/Device';
import { createOwnDevice, type OwnDeviceForm } from '../devices/ownDevices';
import { type PartnerTile, partnerTilesOf } from '../people/partnerTiles';
import { DescribedAgent } from './DescribedAgent';
import { type LatestConnection, latestConnectionsOf } from './latestConnections';
import { type ActiveChat, activeChatOf } from './siteChat';

declare module '@/platform/rootScope' {
  interface RootEvents {
    LatestConnectionUpdatedEvent: [];
  }
}

interface SensorConsumption {
  count: number;
  limit: number | undefined;
  devices: Record<number, { snmp_count: string; tcp_count: number; value: string }>;
}

/**
 * One pair of device and shared alert; a device with two alerts takes two entries.
 */
interface DeviceBinding {
  device_id: number;
  event_profile_id: number;
}

/** One site, as the application holds it. It changes in place, so screens hold on to it. */
export class Agent extends DescribedAgent {
  static readonly className = 'Agent';
  readonly className = Agent.className;

  /** Some answers about sites bring them along. */
  declare customer?: SiteCustomer[];
  latestConnections?: LatestConnection[];
  activeChat?: ActiveChat | { status: '' };
  externalIPs?: Device[];
  devices_event_profile?: DeviceBinding[];
  /** Credentials open devices, so they are never stored. */
  defaultSnmpCredentials: object = {};
  /**
   * Being private, it is left out when the agent is spread or turned into JSON; read it through
   * getVigilCount.
   */
  #sensorConsumption?: SensorConsumption;

  setDefaultSnmpCredentials(credentials: object): void {
    this.defaultSnmpCredentials = credentials;
  }
  /** Sensors in use, of the site and of each of its devices. */
  setVigilCount(consumption: SensorConsumption): void {
    this.#sensorConsumption = consumption;
  }
  getVigilCount(): SensorConsumption | undefined {
    return this.#sensorConsumption;
  }

  async updateConnectionsStatus(): Promise<LatestConnection[]> {
    const sessions = await agentC2eHandler.getLatestC2eConnections(this.id);
    // The function is handed on by itself, so it must work without its service as this.
    const { getDevice } = inject('deviceService');
    this.latestConnections = latestConnectionsOf(sessions, getDevice);
    // The event carries no data, so the new list has to be in place before listeners are told to
    // read it.
    rootScope.$broadcast('LatestConnectionUpdatedEvent');
    return this.latestConnections;
  }

  refreshActiveChat(): void {
    const chats = injectOptional('chatService')?.getActiveChats();
    // Without a chat service the last known chat stays.
    if (chats) this.activeChat = activeChatOf(this.id, chats);
  }

  calculatePartnersWithTilesFromDevices(devices: Device[]): PartnerTile[] {
    return partnerTilesOf(devices, inject('partnerService').getPartner);
  }

  async createExternalIPDevice(form: OwnDeviceForm): Promise<{ id: number }> {
    const created = await createOwnDevice('IP', this.id, form);
    const device = inject('deviceService').getDevice(created.id);
    // The answer is only relied on for an id, so the list takes the device that the device service
    // holds under it. If none is found, the list stays as it is, and the caller still gets the id.
    if (device) this.externalIPs = [...(this.externalIPs ?? []), device];
    return created;
  }
  createDummyDevice(form: OwnDeviceForm): Promise<{ id: number }> {
    return createOwnDevice('DUMMY', this.id, form);
  }
  createProxyDevice(form: OwnDeviceForm): Promise<{ id: number }> {
    return createOwnDevice('PROXY', this.id, form);
  }
  async deleteExternalIPDevice(deviceId: number): Promise<void> {
    await inject('deviceService').removeDevice(deviceId, true, this.id);
    // Reached only once the removal has succeeded; a list that was never filled stays undefined.
    this.externalIPs = this.externalIPs?.filter(({ id }) => id !== deviceId);
  }

  getEventProfiles(): EventProfile[] {
    const profiles = inject('userService').getUser().getEventProfiles() ?? [];
    // The user holds the profiles and the site just their ids, so the result follows the user's
    // order and leaves out ids that the user has no profile for.
    return profiles.filter(({ id }) => this.event_profile_ids.includes(id));
  }
  addEventProfileId(id: number): void {
    // The set drops an id that is there already: adding 3 to [5, 3] leaves [5, 3].
    this.accept({ event_profile_ids: [...new Set([...this.event_profile_ids, id])] });
  }

  /** Which shared alerts watch the site; manufacturers have none. */
  async fetchEventProfiles(): Promise<void> {
    if (inject('userService').getUser().isManufacturer()) return;
    // Must come before the request, or a write made during it could not be told from an older one.
    const asked = beforeAsking();
    const bindings = await agentEventProfileBindingHandler.getAllEventProfiles(this.id);
    const ids = bindings.map(({ event_profile_id }) => event_profile_id);
    this.learn({ event_profile_ids: [...new Set(ids)] }, asked);
    injectOptional('alertService')?.refreshSharedAlertsCounter();
  }

  async removeEventProfile(profileId: number): Promise<unknown> {
    // Checked before asking, so a site without shared alerts costs no request.
    if (this.event_profile_ids.length === 0) {
      throw new Error("There's no event profile for this agent!");
    }
    const answer = await agentEventProfileBindingHandler.removeEventProfile(profileId, this.id);
    // The ids are read again after the answer, so one that was added meanwhile isn't lost.
    this.accept({ event_profile_ids: this.event_profile_ids.filter((id) => id !== profileId) });
    injectOptional('alertService')?.refreshSharedAlertsCounter();
    return answer;
  }

  /** The same for the site's devices. */
  async fetchDeviceEventProfiles(): Promise<void> {
    if (inject('userService').getUser().isManufacturer()) return;
    const asked = beforeAsking();
    const answer = await deviceEventProfileBindingHandler.getAllEventProfiles(this.id);
    // The text must match the name under which writes to a device are noted, such as 'device 12'.
    const isWritten = ({ device_id }: DeviceBinding) =>
      isWrittenSince(asked, `device ${device_id}`, 'event_profile_ids');
    // Read after the answer, so it includes changes that syncDeviceEventProfiles made in the
    // meantime.
    const written = this.devices_event_profile?.filter(isWritten) ?? [];
    // For a device written since, the local pairs replace the answer's. If device 12 lost alert
    // 901 meanwhile, an answer that still has the pair (12, 901) doesn't bring it back.
    const bindings = [...answer.filter((binding) => !isWritten(binding)), ...written];
    this.devices_event_profile = bindings;
    const profilesOf = new Map<number, number[]>();
    for (const { device_id, event_profile_id } of bindings) {
      // Gathers the pairs by device: (12, 901) and (12, 902) become 12 with [901, 902].
      profilesOf.set(device_id, [...(profilesOf.get(device_id) ?? []), event_profile_id]);
    }
    // Another site may have been opened meanwhile.
    const own = inject('deviceService').data.devices.filter(({ agent_id }) => agent_id === this.id);
    // A device without bindings gets an empty list and isn't skipped, so that alerts removed
    // elsewhere disappear from it.
    const news = own.map(({ id }) => ({ id, event_profile_ids: profilesOf.get(id) ?? [] }));
    // Each entry has nothing but an id and its alerts, hence partial.
    takeInDevices(news, { asked, isPartial: true });
    injectOptional('alertService')?.refreshSharedAlertsCounter();
  }

  /**
   * Brings the list of pairs in line with one change to a device; it sends no request and leaves
   * the device itself alone.
   */
  syncDeviceEventProfiles(deviceId: number, profileId: number, isRemoved = false): void {
    // A pair stays if either id differs, so other alerts of this device and this alert on other
    // devices are kept.
    const others = (this.devices_event_profile ?? []).filter(
      ({ device_id, event_profile_id }) => device_id !== deviceId || event_profile_id !== profileId,
    );
    // The same pair was dropped above, so adding it twice still leaves one entry, now at the end.
    const added = isRemoved ? [] : [{ device_id: deviceId, event_profile_id: profileId }];
    this.devices_event_profile = [...others, ...added];
  }
}
