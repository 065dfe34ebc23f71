import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import { deviceVariableHandler } from '@/requests/devices/deviceMonitoringHandlers';
import type { ScriptReadings } from '@/requests/scripts/scriptRecords';

/** What scripts have read on a device, script by script. */
export const deviceReadings = question(
  'deviceReadings',
  async (lifetime, siteId: number, deviceId: number): Promise<ScriptReadings[]> =>
    soundRecords(
      await deviceVariableHandler.getCustomDriverDeviceVariables(siteId, deviceId, lifetime),
      'What scripts have read',
      ['driver_info'],
    ),
);
