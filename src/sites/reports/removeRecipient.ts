/*
 * Asks for confirmation, removes an address from the site's recipients and reports the outcome.
 * `write` renews the recipients, so the lists on the screen follow.
 */
import { write } from '@/api/write';
import { inject } from '@/platform/injector';
import { translate } from './reports.texts';
import { reportRecipients, reportsService } from './reportsService';

/** From both kinds of report: the service keeps one list. */
export async function removeRecipient(
  siteId: number,
  email: string,
  periodic: boolean,
): Promise<void> {
  const isSure = await inject('tvxPopup').confirm({
    type: 'negative',
    title: translate('CUSTOM_REPORTS.REMOVE_RECIPIENT'),
    subTitle: translate('CUSTOM_REPORTS.REMOVE_CONFIRM_TEXT', { user: email }),
    okText: translate('CUSTOM_REPORTS.REMOVE_CONFIRM'),
    okType: 'tvx-destructive',
  });
  // Nothing has been shown or sent yet, so there is nothing to undo.
  if (!isSure) return;
  const { showLoader, hideLoader, showSuccess } = inject('globalLoaderService');
  showLoader(translate('CUSTOM_REPORTS.REMOVING_RECIPIENT'), false);
  const isRemoved = await write(
    () => reportsService.removeReportRecipient(siteId, email, periodic),
    {
      failed: 'CUSTOM_REPORTS.NOT_REMOVED',
      renews: [reportRecipients(siteId)],
    },
  );
  // On this path no success message follows, so the loader has to be hidden here or it would stay
  // on the screen.
  if (!isRemoved) return hideLoader();
  showSuccess(translate('CUSTOM_REPORTS.REMOVED'));
}
