import '@/devices/actions/actions.texts';
import '@/domain/core/entities.texts';
import '../panels.texts';
import { canReach, isRebooting } from '@/devices/actions/actionRights';
import { avControllerLink } from '@/devices/connections/avControllerLink';
import type { Device } from '@/domain/devices/Device';
import type { Outlet } from '@/domain/devices/outlets/outlets';
import { inject } from '@/platform/injector';
import type { Right } from '@/platform/right';

interface EndpointHost {
  controller: Device;
  outlet: Outlet;
}

/** A transmitter or receiver takes no orders itself: its controller does, at the outlet that it hangs on. */
export function hostOf(device: Device): EndpointHost | undefined {
  const link = avControllerLink(device);
  const controller = link && inject('deviceService').getDevice(link.device_id);
  return controller && { controller, outlet: controller.outlet[link.outlet_id] ?? link.outlet };
}

/** `ability` is one of the capabilities of an outlet; what every controller does needs none. */
export function canAskHost(device: Device, ability?: 'CYCLE' | 'CONFIGURE_NETWORK'): Right {
  const host = hostOf(device);
  if (!host) return 'DEVICE.DETAILS.WYRESTORM.NO_CONTROLLER';
  if (ability && !host.outlet.capabilities?.includes(ability))
    return 'DEVICE.DETAILS.WYRESTORM.NOT_OFFERED';
  return canReach(host.controller) === true || 'OUTLET.RIGHTS.HOST_OFFLINE';
}

/** Also one that is offline: its controller restarts it, and that is when people need it. */
export function canRebootEndpoint(device: Device): Right {
  if (isRebooting(device)) return 'DEVICE.RIGHTS.REBOOTING';
  return canAskHost(device, 'CYCLE');
}

export function endpointKind({ internal_type }: Device): 'TRANSMITTER' | 'RECEIVER' {
  const { isWyrestormTransmitterType, isLibertyAVTransmitterType } = inject('internalTypeService');
  const isTransmitter =
    isWyrestormTransmitterType(internal_type) || isLibertyAVTransmitterType(internal_type);
  return isTransmitter ? 'TRANSMITTER' : 'RECEIVER';
}
