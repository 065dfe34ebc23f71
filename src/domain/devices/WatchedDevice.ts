/*
 * Adds measurements, sensors, variables and alerts to a described device. Methods that change
 * something on the service wait for its answer first, so a refused request leaves the device as it
 * was. Changes to the record then go through accept, which picks the object to update, while delay
 * limits and sensors are reported with noteWrite. Whether the device counts as alerted is worked
 * out again whenever one of its two sources changes: the shared alert ids or the alert profile.
 */
import { goneAnyway } from '@/api/goneAnyway';
import { devicesWritten } from '@/domain/devices/openSite/takeInDevices';
import { inject, injectOptional } from '@/platform/injector';
import { deviceEventProfileBindingHandler } from '@/requests/alerts/sharedAlertBindings';
import {
  type DelayThresholds,
  type DeviceVariable,
  deviceVariableHandler,
  type RoundTripDelayRecord,
  rtdThresholdHandler,
} from '@/requests/devices/deviceMonitoringHandlers';
import type { DeviceChanges } from '@/requests/devices/deviceRecord';
import { type OidSensorRecord, oidSensorHandler } from '@/requests/devices/deviceSensorHandlers';
import type { DeviceTcpService } from '@/requests/devices/deviceTcpServices';
import type { ScriptReadings } from '@/requests/scripts/scriptRecords';
import type { EventProfile } from '../alerts/EventProfile';
import { askForLatest, noteWrite } from '../core/acceptedWrites';
import { DescribedDevice, type UpdateOptions } from './DescribedDevice';
import { isRecent, mergeDelay, type RoundTripDelay } from './facts/roundTripDelay';
import { addOidSensor } from './sensors/addOidSensor';
import type { OidSensor } from './sensors/OidSensor';

/** A device with what is measured on it and who is told about it. */
export abstract class WatchedDevice extends DescribedDevice {
  is_alerted = false;
  sensors?: { oid: OidSensor[]; tcp?: DeviceTcpService[] };
  vigilsTcpCount?: number;
  vigilsSnmpCount?: number;
  rtd?: RoundTripDelay;
  rtdThresholds?: DelayThresholds;
  #variables: DeviceVariable[] = [];
  /**
   * Undefined until somebody sets it and null for no profile; both count as not watched.
   */
  #alertProfileId?: number | null;

  override updateDeviceWith(record: DeviceChanges, options?: UpdateOptions): this {
    super.updateDeviceWith(record, options);
    // An empty list is truthy, so taking away the last shared alert gets here too. Records that
    // don't mention the ids leave is_alerted alone.
    if (record.event_profile_ids || record.event_profile_ids_add) this.checkAlertedStatus();
    return this;
  }

  /** For what the service has accepted. Tables make devices of their own, which no answer reaches. */
  protected accept(changes: DeviceChanges): void {
    // The id goes last, so that nothing in the changes can replace it. A device of the open site
    // is left to this call and isn't updated below.
    devicesWritten([{ ...changes, id: this.id }]);
    if (!this.isOfOpenSite) this.updateDeviceWith(changes);
  }
  protected get isOfOpenSite(): boolean {
    // Compares the objects, not the ids: a table's own device has the same id as the one on the
    // open site, yet has to update itself.
    return inject('deviceService').getDevice(this.id) === (this as DescribedDevice);
  }

  setRTD(record: RoundTripDelayRecord): void {
    // Readings that aren't recent are dropped, and the last known delay stays.
    if (isRecent(record)) this.rtd = mergeDelay(this.rtd, record);
  }
  async fetchRTDThreshold(): Promise<void> {
    // The text has to be the same as in setRTDThreshold, since it is what ties this reading to a
    // write of the same limits.
    this.rtdThresholds = await askForLatest(`delay limits of device ${this.id}`, () =>
      rtdThresholdHandler.getDeviceRTDThreshold(this.agent_id, this.id),
    );
  }
  async setRTDThreshold(avg: number, packet_loss: number): Promise<void> {
    const { setDeviceRTDThreshold } = rtdThresholdHandler;
    await setDeviceRTDThreshold(this.agent_id, this.id, avg, packet_loss);
    noteWrite(`delay limits of device ${this.id}`);
    this.rtdThresholds = { avg, packet_loss };
  }

  createOidSensor(
    record: Omit<OidSensorRecord, 'id'>,
    value?: string | number | null,
    text?: string | null,
  ): Promise<void> {
    return addOidSensor(this, record, { value, text });
  }
  async deleteOidSensor(id: number): Promise<void> {
    await goneAnyway(oidSensorHandler.deleteDeviceOidSensor(this.id, id, this.agent_id));
    noteWrite(`SNMP sensors of device ${this.id}`);
  }
  setVigilsCount(tcp: number, snmp: number): void {
    this.vigilsTcpCount = tcp;
    this.vigilsSnmpCount = snmp;
  }
  getVariableData(): DeviceVariable[] {
    return this.#variables;
  }
  setVariableData(variables: DeviceVariable[]): void {
    this.#variables = variables;
  }
  fetchCustomDriversDeviceVariables(): Promise<ScriptReadings[]> {
    return deviceVariableHandler.getCustomDriverDeviceVariables(this.agent_id, this.id);
  }

  /** The shared alerts that watch the device. */
  getEventProfiles(): EventProfile[] {
    const profiles = inject('userService').getUser().getEventProfiles() ?? [];
    // Ids that the user has no profile for are left out, and the order is that of the user's list.
    return profiles.filter(({ id }) => this.event_profile_ids.includes(id));
  }
  addEventProfileId(id: number): void {
    // Sends no request itself; it only takes in an id that is bound already.
    this.accept({ event_profile_ids_add: [id] });
  }
  async removeEventProfile(id: number): Promise<unknown> {
    if (this.event_profile_ids.length === 0) {
      throw new Error("There's no event profile for this device!");
    }
    const { removeEventProfile } = deviceEventProfileBindingHandler;
    const answer = await removeEventProfile(id, this.agent_id, this.id);
    // The list is read after the answer, so ids added in the meantime are kept. With 4 and 7
    // bound, removing 7 leaves 4.
    this.accept({ event_profile_ids: this.event_profile_ids.filter((bound) => bound !== id) });
    this.getAgent()?.syncDeviceEventProfiles(this.id, id, true);
    injectOptional('alertService')?.refreshSharedAlertsCounter();
    return answer;
  }
  /** The alert profile that watches the device; none for null. */
  setAlertProfileLocally(id: number | null): void {
    this.#alertProfileId = id;
    this.checkAlertedStatus();
  }
  checkAlertedStatus(): void {
    // Either source is enough: without a profile, a device with one shared alert is still alerted.
    this.is_alerted = this.event_profile_ids.length > 0 || Boolean(this.#alertProfileId);
  }
}
