import { changeRecord } from '@/api/changeRecord';
import { logFailure } from '@/api/failure';
import { beforeAsking, isWrittenSince } from '@/domain/core/acceptedWrites';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { isPartnerEdition } from '@/platform/storedEntries';
import { deviceC2eHandler } from '@/requests/devices/deviceAccessHandlers';
import { deviceHandler } from '@/requests/devices/deviceHandler';
import type { DeviceChanges, DeviceRecord } from '@/requests/devices/deviceRecord';
import {
  deviceCustomerDataHandler,
  deviceCustomOfflineHandler,
  deviceGracePeriodHandler,
  mainIpAddressHandler,
} from '@/requests/devices/deviceSettingHandlers';
import type { DocumentationAsset } from '@/requests/integrations/documentationAssetHandlers';
import { type LatestConnection, latestConnectionsOf } from '../sites/latestConnections';
import { c2eProtocols } from './c2eProtocols';
import type { UpdateOptions } from './DescribedDevice';
import {
  buildCapabilities,
  buildPoeControl,
  type DeviceCapabilities,
  setCapabilities,
} from './facts/deviceCapabilities';
import { createDeviceContext } from './facts/deviceContext';
import { changesFrom, type DeviceProperties } from './facts/deviceProperties';
import { linkAsset } from './facts/linkedAsset';
import { type WifiSignal, wifiSignalOf } from './facts/wifiSignal';
import type { PoeControl } from './outlets/devicePoe';
import type { PluggedIn } from './outlets/outlets';
import {
  type C2eService,
  customConnectionsText,
  refreshServices,
  withConnection,
  withoutConnection,
} from './remoteConnections';
import { authorizeDevice, unauthorizeDevice, unlockDevice } from './unlockDevice';
import { WatchedDevice } from './WatchedDevice';

/** One device of a site. It changes in place, so screens hold on to it. */
export class Device extends WatchedDevice {
  static readonly className = 'Device';
  readonly className = Device.className;
  calculated: Partial<WifiSignal> = {};
  capabilities: Partial<DeviceCapabilities> = {};
  switch?: PoeControl;
  isRebootable = false;
  rebootDisabled = true;
  linkedAsset?: DocumentationAsset;
  latestConnections?: LatestConnection[];
  #services: C2eService[] = [];
  /** The ways into the device from outside. The list is always the same one. */
  readonly c2eServices: readonly C2eService[] = this.#services;

  constructor(record: DeviceRecord, context = createDeviceContext()) {
    super();
    this.updateDeviceWith(record, { isWhole: true, context });
  }

  override updateDeviceWith(record: DeviceChanges, options?: UpdateOptions): this {
    super.updateDeviceWith(record, options);
    refreshServices(this.#services, this);
    return this;
  }

  /**
   * Reads the device again; while somebody edits a device, only when that is forced. Tables across
   * sites make devices of their own.
   */
  async refresh(isForced = false): Promise<Device> {
    if (this.isOfOpenSite) {
      return inject('deviceService').fetchDevice(this.id, isForced, this.agent_id);
    }
    const asked = beforeAsking();
    const record = await deviceHandler.getDevice(this.agent_id, this.id);
    if (isWrittenSince(asked, `device ${this.id}`)) return this;
    return this.updateDeviceWith(record, { isWhole: true });
  }

  /** Changes what people may edit, and applies it here once the service has accepted it. */
  async setProperties(properties: DeviceProperties): Promise<DeviceChanges> {
    await deviceHandler.updateDevice(this.agent_id, this.id, properties);
    const changes = changesFrom(properties, createDeviceContext());
    if (properties.user_host !== undefined) {
      // The device is looked for in another place now.
      this.ip_addresses = [];
      delete this.names?.host;
    }
    this.accept(changes);
    const { custom_name } = properties;
    if (custom_name !== undefined) await this.replaceCustomerName(custom_name);
    if (custom_name !== '') return changes;
    // Without a name of its own the device gets one from the service.
    await this.refresh(true).catch((error) => logFailure('Unable to learn the name', error));
    return { ...changes, name: this.name };
  }
  /** Else the name that its customer gave it would go on hiding the new one. */
  async replaceCustomerName(customer_name: string): Promise<void> {
    if (!isPartnerEdition()) return;
    // Tables across sites don't tell it.
    const known = this.isOfOpenSite ? this : await deviceHandler.getDevice(this.agent_id, this.id);
    if (!known.customer_name) return;
    const { setDeviceCustomerData } = deviceCustomerDataHandler;
    await setDeviceCustomerData(this.agent_id, this.id, 'customer_name', customer_name);
    this.accept({ customer_name });
  }
  async setCustomOffline(has_custom_offline: boolean): Promise<void> {
    const { setDeviceCustomOffline } = deviceCustomOfflineHandler;
    await setDeviceCustomOffline(this.agent_id, this.id, has_custom_offline);
    this.accept({ has_custom_offline });
  }
  async setGracePeriod(grace_period: number): Promise<void> {
    await deviceGracePeriodHandler.setDeviceGracePeriod(this.agent_id, this.id, grace_period);
    this.accept({ grace_period });
  }
  async setMainIpAddress(main_ip_address: string): Promise<void> {
    await mainIpAddressHandler.setMainIpAddress(main_ip_address, this.agent_id, this.id);
    this.accept({ main_ip_address });
  }

  linkToExternalAsset(system: string, organizationId: string, uid?: string, isLinked?: boolean) {
    return linkAsset(this, { system, organizationId, uid, isLinked });
  }

  setWifiRSSI({ device_id, details }: PluggedIn, context = createDeviceContext()): void {
    const accessPoint = context.device(device_id);
    if (!details || !context.internalType(accessPoint?.type?.internal_id).tellsSignal) return;
    Object.assign(this.calculated, wifiSignalOf(details.rssi));
  }

  /** Works out what the device can do without asking the service: cheap enough for long lists. */
  setDeviceCapability(_siteId?: number): void {
    setCapabilities(this, createDeviceContext());
  }
  /** The same, once the outlets that power the device were read again. */
  buildDeviceCapability(): Promise<void> {
    return buildCapabilities(this, createDeviceContext());
  }
  buildAttachedDeviceNetworkMap(): Promise<void> {
    return buildPoeControl(this, createDeviceContext());
  }

  /** Whoever sees a site may act on its devices as long as the site is paid for. */
  canExecuteAction(): boolean {
    return this.getAgent()?.access_right?.mode !== 'EXPIRED';
  }

  unlock(purpose: string, username: string, password: string): Promise<void> {
    return unlockDevice(this, purpose, { username, password });
  }
  authorize(purpose?: string): Promise<void> {
    return authorizeDevice(this, purpose);
  }
  unauthorize(): Promise<unknown> {
    return unauthorizeDevice(this);
  }

  getCustomConnection(sessionId: string): C2eService | undefined {
    return this.#services.find(({ id, method }) => method === 'custom' && id === sessionId);
  }
  /** By protocol and port, since web portals on unusual ports have no common name. */
  findConnection(protocol: string, port: number): C2eService | undefined {
    return this.#services.find(
      (known) => c2eProtocols[known.service]?.request === protocol && known.port === port,
    );
  }
  getCustomC2eServicesAsJSONString(): string {
    return customConnectionsText(this.#services);
  }
  /** Kept on the service, so that colleagues find the connection and can close its session. */
  createCustomConnection(service: C2eService): Promise<void> {
    return this.#changeConnections(withConnection(service));
  }
  deleteCustomService(service: C2eService): Promise<void> {
    return this.#changeConnections(withoutConnection(service));
  }
  async #changeConnections(change: (text: string) => string): Promise<void> {
    const { agent_id, id } = this;
    const custom_connections = await changeRecord(
      `connections of device ${id}`,
      async () => (await deviceHandler.getDevice(agent_id, id)).custom_connections ?? '',
      change,
      (text) => deviceHandler.updateDevice(agent_id, id, { custom_connections: text }),
    );
    this.accept({ custom_connections });
  }
  async updateConnectionsStatus(): Promise<void> {
    const { getLatestC2eConnections } = deviceC2eHandler;
    const sessions = await getLatestC2eConnections(this.agent_id, this.id);
    this.latestConnections = latestConnectionsOf(sessions, () => this);
    rootScope.$broadcast('LatestConnectionUpdatedEvent');
  }
}
