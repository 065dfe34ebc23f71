/*
 * Leads an import from the rows of a file to the final report. The rows are compared with the open
 * site, the outcome is shown as a question or as a plain message, and only a confirmed question
 * leads to writing. Writing shows its progress in the loader, and the popup that follows lists the
 * rows that were refused.
 */
import { inject } from '@/platform/injector';
import { pause, sessionLifetime } from '@/platform/lifetime';
import { applyDeviceChanges } from './applyDeviceChanges';
import { ChangeList } from './ChangeList';
import { importQuestion } from './importQuestion';
import { RowErrors } from './RowErrors';
import { type DeviceChange, readWorkbook } from './readWorkbook';
import type { SheetRow } from './sheetRows';
import { translate } from './workbook.texts';

/** So that people see what is done for them. */
const SHOWN = 2000;

/**
 * Takes over what was edited in an exported device list, once a person has seen the changes. Without
 * rows the file was none.
 */
export async function importDeviceList(
  rows: readonly SheetRow[] | undefined,
  path: string,
  onlyId?: number,
): Promise<void> {
  // Cuts at both kinds of slash, so "lists\site.xlsx" and "lists/site.xlsx" both give "site.xlsx".
  const fileName = path.split(/[\\/]/).at(-1) ?? '';
  const read = rows && readWorkbook(rows, onlyId);
  // Covers a file that could not be read as well as one whose title row is not that of an export.
  if (!read) return tellForeign();
  const { changes, errors } = read;
  const { popup, isQuestion, hasLog } = importQuestion(read, fileName);
  const { alert, confirm } = inject('tvxPopup');
  // With no change to confirm there is only something to tell, so alert is used and its answer has
  // no effect below.
  const answer = await (isQuestion ? confirm : alert)({
    type: 'positive',
    closeIcon: true,
    ...popup,
    ...((hasLog || isQuestion) && {
      cssClass: 'tvx-workbook-popup',
      contentTemplate: (
        <>
          {hasLog && <RowErrors errors={errors} fileName={fileName} />}
          {isQuestion && <ChangeList changes={changes} />}
        </>
      ),
    }),
  });
  if (isQuestion && answer) await applyAndReport(changes, onlyId !== undefined);
}

async function tellForeign(): Promise<void> {
  await inject('tvxPopup').alert({
    type: 'positive',
    iconClass: 'notice2',
    title: translate('IMPORT_EXPORT.INVALID_FILE.TITLE'),
    subTitle: translate('IMPORT_EXPORT.INVALID_FILE.SUBTITLE'),
    userGuideLink: translate('IMPORT_EXPORT.INVALID_FILE.URL_USER_GUIDE'),
    okText: translate('OK_GOT_IT'),
    okType: 'tvx-positive',
  });
}

async function applyAndReport(changes: readonly DeviceChange[], isOneDevice: boolean) {
  const session = sessionLifetime.signal;
  const { showLoader, hideLoader } = inject('globalLoaderService');
  const total = changes.length;
  // Each time: a screen that has opened meanwhile takes the loader away.
  const showProgress = (ended: number) =>
    showLoader(translate('UPDATING_DEVICES', { plural: total > 1, ended, total }), false);
  // Shows 0 of the total at once, before the first device has ended.
  showProgress(0);
  const applying = applyDeviceChanges(changes, isOneDevice, showProgress);
  // Writing and pause run side by side: a quick import still shows the loader for the length of
  // SHOWN, and a slow one is not prolonged. allSettled does not throw, so how the pause ends has
  // no effect on the report.
  await Promise.allSettled([applying, pause(SHOWN, session)]);
  const errors = await applying;
  // What was written stays written; only the report is dropped when the session is over.
  if (session.aborted) return;
  hideLoader();
  const [totalDevice, errorDevice] = [changes.length, errors.length];
  // Of 5 changes, 5 errors give FAIL, 2 give PARTIAL with 3 updated, and none gives OK. The total
  // is at least 1 here, because a question is asked only when there are changes; with 0 of 0 this
  // would be true.
  const hasFailed = errorDevice === totalDevice;
  const kind = hasFailed ? 'FAIL' : errorDevice > 0 ? 'PARTIAL' : 'OK';
  const counts = { totalDevice, errorDevice, updatedDevice: totalDevice - errorDevice };
  await inject('tvxPopup').alert({
    type: hasFailed ? 'negative' : 'positive',
    ...(errorDevice > 0
      ? { iconClass: 'notice2', color: 'offline', cssClass: 'tvx-workbook-popup' }
      : { iconClass: 'tick-stroke' }),
    title: translate(`IMPORT_EXPORT.FINAL_REPORT_${kind}.TITLE`, counts),
    subTitle: translate(`IMPORT_EXPORT.FINAL_REPORT_${kind}.SUBTITLE`, counts),
    okText: translate(kind === 'OK' ? 'IMPORT_EXPORT.FINAL_REPORT_OK.OK' : 'OK_GOT_IT'),
    okType: 'tvx-positive',
    contentTemplate: errorDevice > 0 && <RowErrors errors={errors} />,
  });
}
