/*
 * Decides what the screen of a device offers when `DeviceLoadedAction` comes, with the user that
 * the root state holds then. A later sign-in changes nothing here until a device is loaded again,
 * and the stored id tells which device the items belong to.
 */
import type { Device } from '@/domain/devices/Device';
import { User } from '@/domain/people/User';
import { deviceItems } from './deviceItems';
import { DeviceLoadedAction } from './presentationActions';
import { type Presentation, presentationReducer } from './presentationReducer';

declare module '../store' {
  interface RootState {
    device_details: DeviceDetailState;
  }
}

interface DeviceDetailState extends Presentation<ReturnType<typeof deviceItems>> {
  /** The device that the items were decided for. */
  device?: { current: { id: number } };
}

export const deviceDetailReducer = presentationReducer<Device, DeviceDetailState>(
  DeviceLoadedAction,
  { items: {} },
  (device, { user }) => ({
    device: { current: { id: device.id } },
    items: deviceItems(device, new User(user.current ?? {})),
  }),
);
