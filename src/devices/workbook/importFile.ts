import type { Workbook } from 'exceljs';
import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { importDeviceList } from './importDeviceList';
import { loadSpreadsheets } from './loadSpreadsheets';
import { translate } from './workbook.texts';

export async function importFile(file: File, onlyId?: number): Promise<void> {
  const { showLoader, hideLoader } = inject('globalLoaderService');
  showLoader(translate('IMPORT_EXPORT.READING'));
  let workbook: Workbook | undefined;
  try {
    workbook = await openWorkbook(file);
  } finally {
    hideLoader();
  }
  await importDeviceList(workbook, file.name, onlyId);
}

/** Nothing when the file is no workbook. */
async function openWorkbook(file: File): Promise<Workbook | undefined> {
  const { Workbook } = await loadSpreadsheets();
  const content = await file.arrayBuffer();
  try {
    return await new Workbook().xlsx.load(content);
  } catch (error) {
    logFailure('The file is no workbook', error);
    return undefined;
  }
}
