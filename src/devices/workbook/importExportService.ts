import type { Workbook } from 'exceljs';
import { neededScript } from '@/components/neededScript';
import type { Device } from '@/domain/devices/Device';
import { fetchScript } from '@/kit/fetchScript';
import { chooseFile } from '@/platform/files';
import type { EditedDevice } from './applyDeviceChanges';
import type { RowError } from './readWorkbook';
import { shownDeviceId, shownDevices } from './shownDevices';

declare module '@/platform/injector' {
  interface Services {
    importExportService: typeof importExportService;
  }
}

/** The devices of the open site as a file for spreadsheet programs, and back. */
export const importExportService = {
  async exportDeviceList(devices: readonly Device[] = shownDevices()): Promise<void> {
    const { exportDeviceList } = await neededScript(() => import('./exportDeviceList'));
    await exportDeviceList(devices);
  },
  async buildDeviceWorkbook(devices: readonly Device[]): Promise<ArrayBuffer | undefined> {
    return (await fetchScript(() => import('./buildDeviceWorkbook'))).buildDeviceWorkbook(devices);
  },

  /** Asks for the file. Given the id of a device, all others stay as they are. */
  async chooseDeviceList(onlyId?: number): Promise<void> {
    const file = await chooseFile('.xlsx');
    if (!file) return;
    const { importFile } = await neededScript(() => import('./importFile'));
    await importFile(file, onlyId);
  },
  /** For those who have read the file already. */
  async importDeviceList(workbook: Pick<Workbook, 'getWorksheet'>, path: string): Promise<void> {
    const [{ importDeviceList }, { sheetRows }] = await neededScript(() =>
      Promise.all([import('./importDeviceList'), import('./sheetRows')]),
    );
    await importDeviceList(sheetRows(workbook), path, shownDeviceId());
  },
  async applyDeviceChanges(changes: readonly EditedDevice[]): Promise<RowError[]> {
    const { applyDeviceChanges } = await fetchScript(() => import('./applyDeviceChanges'));
    return applyDeviceChanges(changes, shownDeviceId() !== undefined);
  },
};
