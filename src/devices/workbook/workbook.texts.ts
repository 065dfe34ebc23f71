/*
 * Holds the wording of the device list's export and import: plain strings, strings with
 * placeholders in double braces, and functions that choose the words by the counts they are given.
 * The type of the same object is merged into the program's `Texts`, so a key added to
 * `workbookTexts` is known to the type checker without being declared again. `translate` is made
 * from that object for the code of this feature.
 */
import { figure } from '@/platform/figures';
import { guidePage } from '@/platform/guidePage';
import { withTexts } from '@/platform/texts';

type WorkbookTexts = typeof workbookTexts;
declare module '@/platform/texts' {
  interface Texts extends WorkbookTexts {}
}

/**
 * Only the number 1 gives the singular. The comparison is strict, so a count passed as the text
 * "1" would get the plural.
 */
const devices = (count: unknown) => (count === 1 ? '1 device' : `${figure(count)} devices`);
const rows = (count: unknown) => (count === 1 ? '1 row' : `${figure(count)} rows`);

interface Counts {
  /**
   * Devices that the file would change, as asked before anything happens.
   */
  correctDevice?: unknown;
  /**
   * Before the change these are rows that can't be used; in the final report they are devices that
   * the service refused.
   */
  errorDevice?: unknown;
  /**
   * All devices that were tried, refused ones included.
   */
  totalDevice?: unknown;
  /**
   * Used by the report in which nothing was refused; 1 picks the singular.
   */
  updatedDevice?: unknown;
  /** Rows that change nothing. */
  sameDevice?: unknown;
}

/**
 * With 3 unchanged rows this reads "Nothing is changed yet. The other 3 rows change nothing." With
 * 0 or no count the second sentence is dropped, so "0 rows" is never shown.
 */
const nothingYet = ({ sameDevice }: Counts): string => {
  const others =
    sameDevice === 1
      ? 'The other row changes nothing.'
      : `The other ${rows(sameDevice)} change nothing.`;
  return sameDevice ? `Nothing is changed yet. ${others}` : 'Nothing is changed yet.';
};

/**
 * The partial report has no count of successes and subtracts instead: a total of 3 with 1 refused
 * reads "2 devices changed, 1 refused".
 */
export const workbookTexts = {
  GENERATING_FILE: 'Writing the file...',
  // With `plural` set, 3 ended and 12 in total, this reads "Changing the devices: 3 of 12". For
  // one device the counts are ignored.
  UPDATING_DEVICES: ({ plural, ended, total }: Record<string, unknown>) =>
    plural
      ? `Changing the devices: ${figure(ended)} of ${figure(total)}`
      : 'Changing the device...',
  // Reads "Errors in devices.xlsx"; without a file name the filter drops the gap and only "Errors"
  // is left.
  SHOW_CURRENT_DEVICES_ERROR: ({ plural, fileName }: { plural?: unknown; fileName?: unknown }) =>
    [plural ? 'Errors' : 'Error', fileName].filter(Boolean).join(' in '),

  'IMPORT_EXPORT.EXPORT': 'Export to Excel',
  'IMPORT_EXPORT.EXPORT_HINT': 'A file to edit and to import again',
  'IMPORT_EXPORT.IMPORT': 'Import from Excel',
  'IMPORT_EXPORT.IMPORT_HINT': 'You see the changes before anything is changed',
  'IMPORT_EXPORT.READING': 'Reading the file...',
  'IMPORT_EXPORT.NOT_WRITTEN': 'The file could not be written',
  'IMPORT_EXPORT.NOT_CHANGED': 'The device was not changed',

  'IMPORT_EXPORT.COLUMN.ROW': 'Row',
  'IMPORT_EXPORT.COLUMN.DEVICE': 'Device',
  'IMPORT_EXPORT.COLUMN.FIELD': 'Field',
  'IMPORT_EXPORT.COLUMN.NOW': 'Now',
  'IMPORT_EXPORT.COLUMN.IN_FILE': 'In the file',
  'IMPORT_EXPORT.CHANGES': 'Changes',
  'IMPORT_EXPORT.EMPTY': 'empty',
  'IMPORT_EXPORT.ROW': 'Row {{line}}',

  'IMPORT_EXPORT.INVALID_FILE.TITLE': 'This is no device list',
  'IMPORT_EXPORT.INVALID_FILE.SUBTITLE':
    'Choose a file that was exported here, saved as an Excel workbook (.xlsx).',
  'IMPORT_EXPORT.INVALID_FILE.URL_USER_GUIDE': guidePage('device-list-file/'),

  'IMPORT_EXPORT.CONFIRM_EMPTY_POPUP.TITLE': 'Nothing to change',
  'IMPORT_EXPORT.CONFIRM_EMPTY_POPUP.SUBTITLE':
    'The sheet "Device List" says nothing new. Cells count only if they differ from the export.',
  'IMPORT_EXPORT.ABOUT_OTHERS':
    'No row of the file is about this device. To carry settings over, tick the other one in the list of devices and press "Export", then tick this one and press "Import".',
  'IMPORT_EXPORT.CONFIRM_POPUP.TITLE': ({ correctDevice }: Counts) =>
    `Change ${devices(correctDevice)}?`,
  'IMPORT_EXPORT.CONFIRM_POPUP.SUBTITLE': nothingYet,
  'IMPORT_EXPORT.CONFIRM_POPUP.OK': ({ correctDevice }: Counts) =>
    `Change ${devices(correctDevice)}`,
  'IMPORT_EXPORT.CONFIRM_NO_MATCH.TITLE': 'None of these devices is on this site',
  'IMPORT_EXPORT.CONFIRM_NO_MATCH.SUBTITLE': '{{fileName}} seems to come from another site.',
  'IMPORT_EXPORT.CONFIRM_PARTIAL_POPUP_NO_UPDATE.TITLE': ({ errorDevice }: Counts) =>
    `${rows(errorDevice)} can't be used`,
  'IMPORT_EXPORT.CONFIRM_PARTIAL_POPUP_NO_UPDATE.SUBTITLE':
    'Nothing was changed. The other rows change nothing.',
  'IMPORT_EXPORT.CONFIRM_PARTIAL_POPUP.TITLE': ({ correctDevice, errorDevice }: Counts) =>
    `Change ${devices(correctDevice)} and leave out ${rows(errorDevice)}?`,
  'IMPORT_EXPORT.CONFIRM_PARTIAL_POPUP.SUBTITLE': nothingYet,
  'IMPORT_EXPORT.CONFIRM_PARTIAL_POPUP.OK': ({ correctDevice }: Counts) =>
    `Change ${devices(correctDevice)}`,

  'IMPORT_EXPORT.FINAL_REPORT_FAIL.TITLE': 'No device was changed',
  'IMPORT_EXPORT.FINAL_REPORT_FAIL.SUBTITLE': 'Import the file again to try once more.',
  'IMPORT_EXPORT.FINAL_REPORT_PARTIAL.TITLE': ({ totalDevice, errorDevice }: Counts) =>
    `${devices(Number(totalDevice) - Number(errorDevice))} changed, ${figure(errorDevice)} refused`,
  'IMPORT_EXPORT.FINAL_REPORT_PARTIAL.SUBTITLE': ({ errorDevice }: Counts) =>
    `Import the file again to try once more with the other${errorDevice === 1 ? ' one' : 's'}.`,
  'IMPORT_EXPORT.FINAL_REPORT_OK.TITLE': ({ updatedDevice }: Counts) =>
    `${devices(updatedDevice)} changed`,
  'IMPORT_EXPORT.FINAL_REPORT_OK.SUBTITLE': ({ updatedDevice }: Counts) =>
    updatedDevice === 1 ? 'It has what the file changes.' : 'They have what the file changes.',
  'IMPORT_EXPORT.FINAL_REPORT_OK.OK': 'OK, got it',
};

export const translate = withTexts(workbookTexts);
