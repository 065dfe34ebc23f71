import { inject, injectOptional } from '@/platform/injector';
import type { DeviceData } from './deviceData';

const STORAGE_KEY = 'user_device_mac';

/** Finds the phone that the application runs on among the devices of the network that it is in. */
export async function findOwnDevice(data: DeviceData, lifetime: AbortSignal): Promise<void> {
  if (data.myMacAddress) return;
  const storage = inject('$localStorage');
  data.myMacAddress = storage.get(STORAGE_KEY) ?? '';
  if (data.myMacAddress || !inject('agentService').isCurrentAgentLANPaired()) return;
  const own = await injectOptional('classificationService')?.getMyDeviceIpAndMac();
  if (!own?.ip || lifetime.aborted) return;
  const device = data.devices.find(
    ({ isOnline, ip_addresses }) => isOnline && ip_addresses?.includes(own.ip),
  );
  if (!device?.mac) return;
  storage.set(STORAGE_KEY, device.mac);
  data.myMacAddress = device.mac;
}
