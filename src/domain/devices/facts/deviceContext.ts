import { inject } from '@/platform/injector';
import type { Agent } from '../../sites/Agent';
import type { Device } from '../Device';

/**
 * What the rules about a device look up around it. Whoever works on a list makes one for all of it:
 * ten thousand devices of forty types then cost forty look-ups.
 */
export type DeviceContext = ReturnType<typeof createDeviceContext>;

export function createDeviceContext() {
  const userTypes = inject('userTypeService');
  const sites = inject('agentService');
  const devices = inject('deviceService');
  return {
    partners: Object.values(inject('partnerService').getPartners()),
    userType: remember((id: number | undefined) => userTypes.getUserTypeInfo(id ?? 0)),
    internalType: remember(describeType),
    site: remember((id: number): Agent | undefined => sites.getAgent(id)),
    device: (id: number): Device | undefined => devices.getDevice(id),
  };
}

/** What the catalogue of internal types says about one of them. */
function describeType(type = 0) {
  const types = inject('internalTypeService');
  const capabilities = types.getDeviceCapabilities(type);
  const isAccessPoint = types.hasWiFiAccessPointCapability(type);
  return {
    capabilities,
    reboots: Boolean(capabilities.reboot),
    isSmartPlug: types.isSmartPlugType(type),
    isSwitch: types.isNetworkSwitchType(type) || types.isNetworkSwitchPoeType(type),
    isPoeSwitch: types.isNetworkSwitchPoeType(type),
    isZigbeeController: types.isZigbeeControllerType(type),
    isCresnetController: types.hasCresnetCapability(type),
    isOnvifCamera: types.isOnvifCameraType(type),
    isCloudController: types.isCloudController(type),
    isSmartThings: types.isSmartThingsType(type),
    isRing: types.isRingType(type),
    isHoneywell: types.isHoneywellType(type),
    /** An access point that somebody else controls. */
    isManagedAccessPoint: isAccessPoint && !types.isWifiAccessPointController(type),
    isRuckusZoneDirector: types.isRuckusZoneDirectorType(type),
    tellsSignal:
      isAccessPoint ||
      types.isRuckusUnleashedType(type) ||
      types.isRuckusControlledAccessPoint(type) ||
      types.isRuckusAdminAccessPoint(type),
    isAvController:
      types.isWyrestormMainControllerType(type) || types.isLibertyAVMainControllerType(type),
    /** Sends or receives what an audio and video controller routes. */
    isAvEndpoint:
      types.isWyrestormTransmitterType(type) ||
      types.isWyrestormReceiverType(type) ||
      types.isLibertyAVTransmitterType(type) ||
      types.isLibertyAVReceiverType(type),
  };
}

function remember<Key, Value>(find: (key: Key) => Value): (key: Key) => Value {
  const known = new Map<Key, Value>();
  return (key) => {
    if (!known.has(key)) known.set(key, find(key));
    return known.get(key) as Value;
  };
}
