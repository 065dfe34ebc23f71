/*
 * Asks for everything scripts have read on one device, and checks the records before anyone uses
 * them. Site and device are the arguments of the question, and its lifetime is handed to the
 * request.
 */
import { question } from '@/api/question';
import type { Kinds } from '@/api/soundFields';
import { soundRecords } from '@/api/soundRecords';
import { deviceVariableHandler } from '@/requests/devices/deviceMonitoringHandlers';
import type { ScriptReadings } from '@/requests/scripts/scriptRecords';

/**
 * Describes the expected kind of each field. The rows are described only as a list, because their
 * keys are the ids of the columns and differ from table to table.
 */
const readingKinds: Kinds<ScriptReadings> = {
  driver_info: { driverName: 'text' },
  variables: [{ label: 'text', value: 'reading', unit: 'text', path: 'text', metric: 'text' }],
  table: {
    label: 'text',
    columnHeaders: [{ id: 'text', label: 'text', unit: 'text', variable_path: 'text' }],
    variableRows: 'list',
  },
};

/** What scripts have read on a device, script by script. */
export const deviceReadings = question(
  'deviceReadings',
  async (lifetime, siteId: number, deviceId: number): Promise<ScriptReadings[]> =>
    soundRecords(
      await deviceVariableHandler.getCustomDriverDeviceVariables(siteId, deviceId, lifetime),
      'What scripts have read',
      ['driver_info'],
      readingKinds,
    ),
);
