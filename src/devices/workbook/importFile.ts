/*
 * Reads a chosen file in a sheet worker and hands its rows to the import, with a loader shown
 * until the reading has ended.
 */
import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { importDeviceList } from './importDeviceList';
import type { SheetRow } from './sheetRows';
import { type SheetWorker, startSheetWorker } from './startSheetWorker';
import { translate } from './workbook.texts';

export async function importFile(file: File, onlyId?: number): Promise<void> {
  const { showLoader, hideLoader } = inject('globalLoaderService');
  showLoader(translate('IMPORT_EXPORT.READING'));
  const worker = await startSheetWorker();
  const rows = worker && (await readRows(worker, file));
  // Reached for an unreadable file too, since readRows turns that failure into undefined.
  worker?.end();
  hideLoader();
  // Without a worker people have been told already. Undefined rows are still passed on, so that
  // the import reports the file as invalid.
  if (worker) await importDeviceList(rows, file.name, onlyId);
}

/** Resolves with nothing when the file is no workbook. */
async function readRows({ readSheet }: SheetWorker, file: File): Promise<SheetRow[] | undefined> {
  try {
    return await readSheet(await file.arrayBuffer());
  } catch (error) {
    logFailure('The file is no workbook', error);
    return undefined;
  }
}
