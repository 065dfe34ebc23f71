import type { TvxConfirmOptions } from '@/kit/layers/tvxPopupOptions';
import type { ReadRows } from './readWorkbook';
import { translate } from './workbook.texts';

/** What a file comes to, by the name of its texts. */
function kindOf({ counted, missing, errors, changes }: ReadRows) {
  if (errors.length === 0) return changes.length === 0 ? 'CONFIRM_EMPTY_POPUP' : 'CONFIRM_POPUP';
  if (changes.length > 0) return 'CONFIRM_PARTIAL_POPUP';
  return missing === counted ? 'CONFIRM_NO_MATCH' : 'CONFIRM_PARTIAL_POPUP_NO_UPDATE';
}

/** What is asked or told once a file was read, before anything is changed. */
export function importQuestion(read: ReadRows, fileName: string) {
  const kind = kindOf(read);
  const [correctDevice, errorDevice] = [read.changes.length, read.errors.length];
  const sameDevice = read.counted - correctDevice - errorDevice;
  const counts = { correctDevice, errorDevice, sameDevice, fileName };
  const isAboutOthers = read.counted === 0 && read.others > 0;
  const isQuestion = kind === 'CONFIRM_POPUP' || kind === 'CONFIRM_PARTIAL_POPUP';
  const popup: TvxConfirmOptions = {
    ...(errorDevice === 0
      ? { iconClass: 'double-arrow-up' }
      : { iconClass: 'notice2', color: 'offline' }),
    title: translate(`IMPORT_EXPORT.${kind}.TITLE`, counts),
    subTitle: isAboutOthers
      ? translate('IMPORT_EXPORT.ABOUT_OTHERS')
      : translate(`IMPORT_EXPORT.${kind}.SUBTITLE`, counts),
    okText: isQuestion ? translate(`IMPORT_EXPORT.${kind}.OK`, counts) : translate('OK_GOT_IT'),
    okType: isQuestion ? 'tvx-positive' : 'tvx-control',
  };
  /** A file of another site would name each of its rows. */
  const hasLog = errorDevice > 0 && kind !== 'CONFIRM_NO_MATCH';
  return { popup, isQuestion, hasLog };
}
