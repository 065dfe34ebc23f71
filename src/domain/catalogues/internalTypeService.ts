/*
 * Tells from a numeric type id what a device is, and from a fetched catalogue what can be done
 * with it. The yes-or-no tests come from a fixed table and work before anything is loaded, whereas
 * getDeviceCapabilities gives an empty object until getInternalTypes has finished.
 */
import {
  type DeviceTypeCapabilities,
  type InternalTypeRecord,
  internalTypeHandler,
} from '@/requests/catalogues/metadataHandlers';
import { oncePerSession } from './oncePerSession';

declare module '@/platform/injector' {
  interface Services {
    internalTypeService: ReturnType<typeof createInternalTypeService>;
  }
}

/** The catalogue names the types and what can be done with them; what a type is, follows from its id. */
const TYPES = {
  isSmartPlugType: [10],
  isNetworkSwitchType: [11, 12],
  isNetworkSwitchPoeType: [12],
  isZigbeeControllerType: [30],
  hasCresnetCapability: [31],
  hasWiFiAccessPointCapability: [13, 14, 80, 81, 82, 84],
  hasNetworkMapping: [21],
  isWifiAccessPointController: [14, 83],
  isCloudController: [20],
  isCiscoMerakiSecurityType: [21],
  isSmartThingsType: [40],
  isRingType: [41],
  isHoneywellType: [42],
  isOnvifCameraType: [50],
  isDenonType: [60],
  isOnkyoType: [61],
  isSonyAVR: [62],
  isSonyAndroid: [63],
  isSonySoundbar: [64],
  isLibertyAVMainControllerType: [70],
  isLibertyAVTransmitterType: [71],
  isLibertyAVReceiverType: [72],
  isWyrestormMainControllerType: [73],
  isWyrestormTransmitterType: [74],
  isWyrestormReceiverType: [75],
  isRuckusControlledAccessPoint: [80],
  isRuckusAdminAccessPoint: [81],
  isRuckusUnleashedType: [82],
  isRuckusZoneDirectorType: [83, 84],
} as const;

/**
 * Follows the keys of the table, so a new entry there gets its typed test without further code.
 */
type InternalTypeTests = Record<keyof typeof TYPES, (type?: number | null) => boolean>;

/** What a device is to the service. The catalogue is read at sign-in; who needs it sooner waits. */
export function createInternalTypeService() {
  let types: Record<string, InternalTypeRecord> = {};

  // Makes one function for each entry. Type 12 passes both isNetworkSwitchType and
  // isNetworkSwitchPoeType, type 11 only the former. A missing type counts as 0, which stands in
  // no entry, so the answer is false. The cast is needed because Object.fromEntries loses the key
  // names.
  const tests = Object.fromEntries(
    Object.entries(TYPES).map(([name, ids]: [string, readonly number[]]) => [
      name,
      (type?: number | null) => ids.includes(type ?? 0),
    ]),
  ) as InternalTypeTests;

  return {
    ...tests,
    getInternalTypes: oncePerSession(async () => {
      types = await internalTypeHandler.getInternalTypes();
    }),
    // Unknown and missing types give an empty object too, so callers can read a capability without
    // checking first.
    getDeviceCapabilities: (type?: number | null): DeviceTypeCapabilities =>
      types[type ?? 0]?.capabilities ?? {},
  };
}
