import { neededScript } from '@/components/neededScript';
import type { Device } from '@/domain/devices/Device';
import { chooseFile } from '@/platform/files';

declare module '@/platform/injector' {
  interface Services {
    importExportService: typeof importExportService;
  }
}

/** The devices of the open site as a file for spreadsheet programs, and back. */
export const importExportService = {
  async exportDeviceList(devices: readonly Device[]): Promise<void> {
    const { exportDeviceList } = await neededScript(() => import('./exportDeviceList'));
    await exportDeviceList(devices);
  },
  /** Asks for the file. Given the id of a device, all others stay as they are. */
  async importDeviceList(onlyId?: number): Promise<void> {
    const file = await chooseFile('.xlsx');
    if (!file) return;
    const { importFile } = await neededScript(() => import('./importFile'));
    await importFile(file, onlyId);
  },
};
