/*
 * Decides whether a device's reboot control shows and whether it can be used now. The cases are
 * tried in order and the first that fits answers: an access point through its WiFi controller, an
 * AV endpoint through its AV controller, an ONVIF camera through its site, and the rest by their
 * own capability. When no controller is found, the device falls through to the later cases.
 */
import type { Device } from '../Device';
import type { DeviceContext } from '../facts/deviceContext';

interface RebootControl {
  isRebootable: boolean;
  /** The control stays, but can't be used now. */
  rebootDisabled: boolean;
}

type Rebootable = Pick<
  Device,
  | 'agent_id'
  | 'internal_type'
  | 'plugged_in_outlet'
  | 'typeCapabilities'
  | 'capabilities'
  | 'isAuthenticated'
>;

/** Some devices restart through what controls them, the others by themselves or by their outlet. */
export function rebootOf(device: Rebootable, context: DeviceContext): RebootControl {
  const type = context.internalType(device.internal_type);

  if (type.isManagedAccessPoint && type.isRuckusZoneDirector) {
    const controller = controllerOf(device, 'WIFI_CONTROLLER', context);
    if (controller) {
      return through(controller.isOnline && controller.isAuthenticatedForGenericPurpose);
    }
  }
  if (type.isAvEndpoint) {
    const controller = controllerOf(device, 'AV_CONTROLLER', context);
    if (controller && context.internalType(controller.type?.internal_id).isAvController) {
      return through(controller.isOnline);
    }
  }
  if (type.isOnvifCamera) {
    const knowsHow = device.typeCapabilities?.reboot;
    // Only here can both flags be true: a camera that can be authorized but isn't authenticated
    // keeps its control, disabled.
    return {
      isRebootable: Boolean(knowsHow && context.site(device.agent_id)?.hasOnvifCapability()),
      rebootDisabled: Boolean(device.capabilities.authorizable) && !device.isAuthenticated,
    };
  }
  return through(device.capabilities.isRebootable);
}

/**
 * Both flags come from one answer, so null or undefined hides the control and disables it too.
 */
const through = (isReady: boolean | null | undefined): RebootControl => ({
  isRebootable: Boolean(isReady),
  rebootDisabled: !isReady,
});

function controllerOf(
  { plugged_in_outlet }: Rebootable,
  outletType: string,
  context: DeviceContext,
): Device | undefined {
  const link = plugged_in_outlet.find(({ outlet }) => outlet.type === outletType);
  return link && context.device(link.device_id);
}
