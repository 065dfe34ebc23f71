import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import type { DeviceSheet } from './sheetFile';
import { workbookColumns } from './workbookColumns';

/** What the file says of these devices, one row for each; `readWorkbook` reads it back. */
export const deviceSheetOf = (devices: readonly Device[]): DeviceSheet => ({
  creator: `TarvexApp_v${inject('configService').getVersion()}`,
  password: settings.WORKBOOK_PASSWORD,
  columns: workbookColumns.map(({ value, ...column }) => column),
  rows: devices.filter(isListed).map((device) => ({
    cells: workbookColumns.map(({ value }) => value(device)),
    // Without an identifier the import would pass over what was edited.
    isLocked: !device.mac,
  })),
  types: inject('userTypeService').data.user_types_array.map(({ label }) => label),
});

/** Parts of a merged device go with it. */
const isListed = (device: Device): boolean =>
  device.isMainDevice() && Boolean(device.details) && !device.details?.is_blacklisted;
