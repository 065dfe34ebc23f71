import { neededScript } from '@/components/neededScript';

/** The library is large, so it comes with the first file. */
export const loadSpreadsheets = async () => (await neededScript(() => import('exceljs'))).default;

/** False when the library can't be had, which people have been told then. */
export const hasSpreadsheets = (): Promise<boolean> =>
  loadSpreadsheets().then(
    () => true,
    () => false,
  );
