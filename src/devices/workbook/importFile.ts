import type { Workbook } from 'exceljs';
import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { importDeviceList } from './importDeviceList';
import { hasSpreadsheets, loadSpreadsheets } from './loadSpreadsheets';
import { translate } from './workbook.texts';

export async function importFile(file: File, onlyId?: number): Promise<void> {
  const { showLoader, hideLoader } = inject('globalLoaderService');
  showLoader(translate('IMPORT_EXPORT.READING'));
  const canRead = await hasSpreadsheets();
  const workbook = canRead ? await openWorkbook(file) : undefined;
  hideLoader();
  if (canRead) await importDeviceList(workbook, file.name, onlyId);
}

/** Nothing when the file is no workbook. */
async function openWorkbook(file: File): Promise<Workbook | undefined> {
  try {
    const { Workbook } = await loadSpreadsheets();
    // Rules for whole columns would be laid out cell by cell.
    const options = { ignoreNodes: ['dataValidations'] };
    return await new Workbook().xlsx.load(await file.arrayBuffer(), options);
  } catch (error) {
    logFailure('The file is no workbook', error);
    return undefined;
  }
}
