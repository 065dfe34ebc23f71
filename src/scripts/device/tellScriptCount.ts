import type { DeviceHost } from '@/devices/detail/DeviceHost';
import { store } from '@/domain/core/store';
import { customDriverAssociationsSelectors } from '../associations/associationsSelectors';

/** The device that scripts are added to, and the screen around it that shows how many it has. */
export type ScriptPlace = Pick<DeviceHost, 'deviceId' | 'onDeviceUpdate'>;

export function tellScriptCount({ deviceId, onDeviceUpdate }: ScriptPlace): void {
  const { selectAssociationsByDeviceId } = customDriverAssociationsSelectors;
  const count = selectAssociationsByDeviceId(store.getState(), deviceId).length;
  onDeviceUpdate?.({ counters: { sensor_custom_driver: count } });
}
