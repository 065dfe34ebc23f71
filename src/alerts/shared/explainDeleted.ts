import { DeletedMeanwhile } from '@/api/meanwhile';
import { renewAnswers } from '@/api/sessionAnswers';
import { tellRefusal } from '@/api/write';
import { sharedAlerts } from './sharedAlerts';
import { translate } from './sharedAlerts.texts';

/** Tells who changes a shared alert that a colleague has deleted; true when it was that. */
export function explainDeleted(error: unknown, remedy = ''): boolean {
  if (!(error instanceof DeletedMeanwhile)) return false;
  renewAnswers([sharedAlerts]);
  tellRefusal(translate('SHARED_ALERTS.DELETED_MEANWHILE'), remedy);
  return true;
}
