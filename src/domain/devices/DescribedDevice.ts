import { partsOf } from '@/domain/devices/openSite/partsOf';
import { inject } from '@/platform/injector';
import type { DeviceAccessKey, DeviceChanges } from '@/requests/devices/deviceRecord';
import { mergeRecord } from '../core/mergeRecord';
import type { Agent } from '../sites/Agent';
import { DeviceFields } from './DeviceFields';
import { isLockedFor, keysFor, requiredCredentialsOf } from './facts/accessKeys';
import { type StatusTime, statusTimeOf } from './facts/connectionOf';
import { deriveDevice } from './facts/deriveDevice';
import { createDeviceContext, type DeviceContext } from './facts/deviceContext';
import { type Outlet, outletMap, type PluggedIn } from './outlets/outlets';

export interface UpdateOptions {
  /** The record is all that the service knows: what its lists lack is gone. */
  isWhole?: boolean;
  /** Made once for a whole list of devices. */
  context?: DeviceContext;
}

/** Kept in another form here; or read from elsewhere, so that what a record says is no use. */
const TAKEN_IN_APART = new Set([
  'outlet',
  'event_profile_ids',
  'event_profile_ids_add',
  'plugged_in_outlet',
  'sensors',
]);

/** A device as its record and the devices around it describe it. */
export abstract class DescribedDevice extends DeviceFields {
  tags: string[] = [];
  /** Unknown until the tags of the site were read. */
  keyed_tags?: Record<string, string>;
  event_profile_ids: number[] = [];
  /** Its own outlets, by id. */
  outlet: Record<string, Outlet> = {};
  /** The outlets of others that it hangs on. */
  plugged_in_outlet: PluggedIn[] = [];
  #attachedDevices: number[] = [];

  updateDeviceWith(record: DeviceChanges, options: UpdateOptions = {}): this {
    const { isWhole = false, context = createDeviceContext() } = options;
    const { outlet, event_profile_ids, event_profile_ids_add = [] } = record;
    if (isWhole && record.names) this.names = {};
    mergeRecord(this, record, { isWhole, except: TAKEN_IN_APART });
    if (outlet) this.outlet = { ...(isWhole ? {} : this.outlet), ...outletMap(outlet) };
    this.event_profile_ids = [
      ...new Set([...(event_profile_ids ?? this.event_profile_ids), ...event_profile_ids_add]),
    ];
    this.updateCalculatedInformation(context);
    return this;
  }

  /** Also for when something around the device has changed. */
  updateCalculatedInformation(context = createDeviceContext()): void {
    deriveDevice(this, context);
  }

  getAgent(): Agent | undefined {
    return inject('agentService').getAgent(this.agent_id);
  }
  isAgentReachable(): boolean {
    return Boolean(this.getAgent()?.isOnline());
  }
  isMainDevice(): boolean {
    return !this.main_id || this.main_id === this.id;
  }
  /** The other parts of a merged device. */
  get secondaryDevices(): readonly number[] {
    return partsOf(this.id);
  }
  /** What hangs on this device's outlets. */
  getAttachedDevices(): number[] {
    return this.#attachedDevices;
  }
  setAttachedDevices(ids: number[]): void {
    this.#attachedDevices = ids;
  }

  isWyrestormType(): boolean {
    const types = inject('internalTypeService');
    return (
      types.isWyrestormMainControllerType(this.internal_type) ||
      types.isWyrestormTransmitterType(this.internal_type) ||
      types.isWyrestormReceiverType(this.internal_type)
    );
  }
  isLibertyAVType(): boolean {
    const types = inject('internalTypeService');
    return (
      types.isLibertyAVMainControllerType(this.internal_type) ||
      types.isLibertyAVTransmitterType(this.internal_type) ||
      types.isLibertyAVReceiverType(this.internal_type)
    );
  }

  /** After how long a silent device counts as offline, in words and in numbers. */
  defineStatusUpdateTime(): StatusTime {
    const reportsThroughAgent = this.isWyrestormType() || this.isLibertyAVType();
    const isOutOfReach = reportsThroughAgent && !this.isAgentReachable();
    const { grace_period, has_custom_offline, customGracePeriod } = this;
    return statusTimeOf({ grace_period, has_custom_offline, customGracePeriod, isOutOfReach });
  }

  /** The key of a purpose; where there are several, the one that is being tried. */
  hasAuthenticationFor(purpose: string): DeviceAccessKey | undefined {
    const keys = keysFor(this, purpose);
    return keys.find((key) => key.authentication_status === 'PENDING') ?? keys[0];
  }
  isLocked(purpose: string): boolean {
    return isLockedFor(this, purpose);
  }
  getRequiredCredentials(): DeviceAccessKey[] {
    return requiredCredentialsOf(this);
  }
}
