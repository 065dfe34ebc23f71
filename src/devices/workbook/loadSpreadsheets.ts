import { neededScript } from '@/components/neededScript';

/** The library is large, so it comes with the first file. */
export const loadSpreadsheets = async () => (await neededScript(() => import('exceljs'))).default;
