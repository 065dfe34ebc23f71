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

/** What can be asked about an internal type, and the trait that answers it. */
const TESTS = {
  isSmartPlugType: 'SMART_PLUG',
  isNetworkSwitchType: 'NETWORK_SWITCH',
  isNetworkSwitchPoeType: 'POE_SWITCH',
  isZigbeeControllerType: 'ZIGBEE_CONTROLLER',
  hasCresnetCapability: 'CRESNET',
  hasWiFiAccessPointCapability: 'WIFI_ACCESS_POINT',
  hasNetworkMapping: 'NETWORK_MAPPING',
  isWifiAccessPointController: 'WIFI_CONTROLLER',
  isCloudController: 'CLOUD_CONTROLLER',
  isCiscoMerakiSecurityType: 'MERAKI_SECURITY',
  isSmartThingsType: 'SMARTTHINGS',
  isRingType: 'RING',
  isHoneywellType: 'HONEYWELL',
  isOnvifCameraType: 'ONVIF_CAMERA',
  isDenonType: 'DENON',
  isOnkyoType: 'ONKYO',
  isSonyAVR: 'SONY_AVR',
  isSonyAndroid: 'SONY_ANDROID',
  isSonySoundbar: 'SONY_SOUNDBAR',
  isLibertyAVMainControllerType: 'LIBERTY_AV_CONTROLLER',
  isLibertyAVReceiverType: 'LIBERTY_AV_RECEIVER',
  isLibertyAVTransmitterType: 'LIBERTY_AV_TRANSMITTER',
  isWyrestormMainControllerType: 'WYRESTORM_CONTROLLER',
  isWyrestormReceiverType: 'WYRESTORM_RECEIVER',
  isWyrestormTransmitterType: 'WYRESTORM_TRANSMITTER',
  isRuckusAdminAccessPoint: 'RUCKUS_ADMIN_ACCESS_POINT',
  isRuckusControlledAccessPoint: 'RUCKUS_CONTROLLED_ACCESS_POINT',
  isRuckusUnleashedType: 'RUCKUS_UNLEASHED',
  isRuckusZoneDirectorType: 'RUCKUS_ZONE_DIRECTOR',
} as const;

type InternalTypeTests = Record<keyof typeof TESTS, (type?: number | null) => boolean>;

/** What a device is to the service. The catalogue is read at sign-in; who needs it sooner waits. */
export function createInternalTypeService() {
  let types: Record<string, InternalTypeRecord> = {};

  const tests = Object.fromEntries(
    Object.entries(TESTS).map(([name, trait]) => [
      name,
      (type?: number | null) => Boolean(types[type ?? 0]?.traits.includes(trait)),
    ]),
  ) as InternalTypeTests;

  return {
    ...tests,
    getInternalTypes: oncePerSession(async () => {
      types = await internalTypeHandler.getInternalTypes();
    }),
    getDeviceCapabilities: (type?: number | null): DeviceTypeCapabilities =>
      types[type ?? 0]?.capabilities ?? {},
  };
}
