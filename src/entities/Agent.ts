import type {
  AgentRecord,
  InstallationInfo,
  SiteChanges,
  SiteRole,
  SiteSettings,
} from '@/api/agentRecord';
import {
  agentEventProfileBindingHandler,
  deviceEventProfileBindingHandler,
} from '@/handlers/alertingHandlers';
import { agentC2eHandler } from '@/handlers/siteConnectionHandlers';
import { inject, injectOptional } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { Collector } from './Collector';
import type { Device } from './Device';
import type { EventProfile } from './EventProfile';
import { type LatestConnection, latestConnectionsOf } from './latestConnections';
import { createOwnDevice, type OwnDeviceForm } from './ownDevices';
import { type PartnerTile, partnerTilesOf } from './partnerTiles';
import { type ActiveChat, activeChatOf } from './siteChat';

declare module '@/platform/rootScope' {
  interface RootEvents {
    LatestConnectionUpdatedEvent: [];
  }
}

/** What a form or an answer changes about a site; shared alerts may be added to those it has. */
export type AgentChanges = Omit<SiteChanges, 'id'> & { event_profile_ids_add?: number[] };

interface SensorConsumption {
  count: number;
  limit: number | undefined;
  devices: Record<number, { snmp_count: string; tcp_count: number; value: string }>;
}

export interface DeviceBinding {
  device_id: number;
  event_profile_id: number;
}

/** One site, as the application holds it. */
export class Agent extends Collector {
  static readonly className = 'Agent';
  readonly className = Agent.className;

  declare display_name: string;
  declare health_status?: AgentRecord['health_status'];
  declare access_right?: AgentRecord['access_right'];
  declare important_devices_total?: number;
  declare important_devices_offline?: number;
  declare discovered_issues_count?: number;
  declare ip_address?: string;
  declare hw_address?: string;
  declare listen_on?: AgentRecord['listen_on'];
  declare timezone?: string;
  declare location?: AgentRecord['location'];
  declare organization?: AgentRecord['organization'];
  declare keeper?: AgentRecord['keeper'];
  declare roles?: SiteRole[];
  declare installation_info?: InstallationInfo;
  declare settings?: SiteSettings;
  declare network_interfaces?: AgentRecord['network_interfaces'];

  /** It stands in a deputy's own list, not in the partner's. */
  deputy_owned = false;
  event_profile_ids: number[] = [];
  is_offline = false;
  /** The collector did not answer the last time it was asked to repeat a word. */
  echo_failed?: boolean;

  discovered_issues: object[];
  /** Never stored: they open devices. */
  defaultSnmpCredentials: object = {};
  customer?: { id: number; confirmed?: number }[];
  latestConnections?: LatestConnection[];
  activeChat?: ActiveChat | { status: '' };
  externalIPs?: Device[];
  devices_event_profile?: DeviceBinding[];
  #sensorConsumption?: SensorConsumption;

  constructor(record: AgentRecord) {
    super();
    Object.assign(this, record);
    this.discovered_issues = [];
    this.is_offline = !this.isOnline();
  }

  /** Takes the fields as they are, nested ones too. */
  updateAgentWith(changes: AgentChanges, dropsNull = false): this {
    const { event_profile_ids_add: added = [], ...fields } = changes;
    const { periodical_tasks } = this.settings ?? {};
    for (const [name, value] of Object.entries(fields)) {
      if (value !== null || !dropsNull) Object.assign(this, { [name]: value });
    }
    for (const id of added) this.addEventProfileId(id);
    if (periodical_tasks && this.settings && this.hasSecurityCapability()) {
      // Most answers don't tell them, and the scans of the site must not seem switched off.
      this.settings = { periodical_tasks, ...this.settings };
    }
    this.is_offline = !this.isOnline();
    return this;
  }

  get importantDevicesCount(): number {
    return this.important_devices_total ?? 0;
  }
  setSettings(settings: SiteSettings): void {
    this.settings = { ...this.settings, ...settings };
  }
  updateInstallationInfo(info: InstallationInfo): void {
    this.installation_info = { ...this.installation_info, ...info };
  }
  setDefaultSnmpCredentials(credentials: object): void {
    this.defaultSnmpCredentials = credentials;
  }
  setRole(role: string, name: string): void {
    this.removeRole(role);
    this.roles = [...(this.roles ?? []), { role, user: { name } }];
  }
  removeRole(role: string): void {
    this.roles = this.roles?.filter((one) => one.role !== role);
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
    const { getDevice } = inject('deviceService');
    this.latestConnections = latestConnectionsOf(sessions, getDevice);
    rootScope.$broadcast('LatestConnectionUpdatedEvent');
    return this.latestConnections;
  }

  refreshActiveChat(): void {
    const chats = injectOptional('chatService')?.getActiveChats();
    if (chats) this.activeChat = activeChatOf(this.id, chats);
  }

  calculatePartnersWithTilesFromDevices(devices: Device[]): PartnerTile[] {
    return partnerTilesOf(devices, inject('partnerService').getPartner);
  }

  async createExternalIPDevice(form: OwnDeviceForm): Promise<{ id: number }> {
    const created = await createOwnDevice('IP', this.id, form);
    const device = inject('deviceService').getDevice(created.id);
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
    this.externalIPs = this.externalIPs?.filter(({ id }) => id !== deviceId);
  }

  getEventProfiles(): EventProfile[] {
    const profiles = inject('userService').getUser().getEventProfiles() ?? [];
    return profiles.filter(({ id }) => this.event_profile_ids.includes(id));
  }
  addEventProfileId(id: number): void {
    if (!this.event_profile_ids.includes(id))
      this.event_profile_ids = [...this.event_profile_ids, id];
  }

  /** Which shared alerts watch the site; manufacturers have none. */
  async fetchEventProfiles(): Promise<void> {
    if (inject('userService').getUser().isManufacturer()) return;
    const bindings = await agentEventProfileBindingHandler.getAllEventProfiles(this.id);
    this.event_profile_ids = [...new Set(bindings.map((binding) => binding.event_profile_id))];
    injectOptional('alertService')?.refreshSharedAlertsCounter();
  }

  async removeEventProfile(profileId: number): Promise<unknown> {
    const answer = await agentEventProfileBindingHandler.removeEventProfile(profileId, this.id);
    this.event_profile_ids = this.event_profile_ids.filter((id) => id !== profileId);
    injectOptional('alertService')?.refreshSharedAlertsCounter();
    return answer;
  }

  /** The same for the site's devices. */
  async fetchDeviceEventProfiles(): Promise<void> {
    if (inject('userService').getUser().isManufacturer()) return;
    const bindings = await deviceEventProfileBindingHandler.getAllEventProfiles(this.id);
    this.devices_event_profile = bindings;
    const { data, getDevice } = inject('deviceService');
    // By now another site may be open.
    const devices = data.devices.filter(({ agent_id }) => agent_id === this.id);
    for (const device of devices) device.event_profile_ids = [];
    for (const { device_id, event_profile_id } of bindings) {
      getDevice(device_id)?.addEventProfileId(event_profile_id);
    }
    injectOptional('alertService')?.refreshSharedAlertsCounter();
  }

  syncDeviceEventProfiles(deviceId: number, profileId: number, isRemoved = false): void {
    const others = (this.devices_event_profile ?? []).filter(
      ({ device_id, event_profile_id }) => device_id !== deviceId || event_profile_id !== profileId,
    );
    const added = isRemoved ? [] : [{ device_id: deviceId, event_profile_id: profileId }];
    this.devices_event_profile = [...others, ...added];
  }
}
