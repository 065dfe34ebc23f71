/*
 * Asks what went wrong and sends it with the site, the steps taken, the device and details of the
 * app. The form's `onSubmit` does the sending, and its outcome is kept in two variables until the
 * form has closed.
 */
import { askForText } from '@/kit/form/askForText';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import { agentTroubleshootingReportHandler } from './reportHandlers';
import { translate } from './reports.texts';

const LONGEST = 255;

export interface Problem {
  siteId: number;
  /** The steps that were taken before. */
  path?: string | undefined;
  device?: { mac?: string | undefined } | undefined;
}

export async function createTroubleshootingReport(
  { siteId, path, device }: Problem,
  note = '',
): Promise<void> {
  // Measured before tags are taken out: `<b>hi</b>` counts as 9 characters although only `hi` is
  // sent.
  if (note.length > LONGEST) throw new Error('Customer note max length exceeded');
  const { getVersion, getPlatform } = inject('configService');
  await agentTroubleshootingReportHandler.createTroubleshootingReport(siteId, {
    customer_note: note.replace(/<[^>]*>/g, ''),
    troubleshooting_path: path ?? null,
    device: device?.mac ? { mac: device.mac } : null,
    mobile_app: {
      version: getVersion(),
      platform: getPlatform(),
      name: settings.APPLICATION_IDENTIFIER,
    },
  });
}

/**
 * Lets a person tell the makers of the application what went wrong. Rejects with the reason when nothing
 * was sent.
 */
export async function openModalTroubleShooterReport(
  problem: Problem,
): Promise<Record<string, never>> {
  let isSent = false;
  // The reason if the person closes the form without sending; a failed attempt replaces it.
  let error: unknown = 'closed modal';
  await askForText({
    title: translate('TROUBLESHOOTER.REPORT_PROBLEM.TITLE'),
    label: translate('TROUBLESHOOTER.REPORT_PROBLEM.NOTE'),
    isOptional: true,
    isLong: true,
    maxLength: LONGEST,
    submitText: translate('OK_SEND'),
    failed: 'TROUBLESHOOTER.REPORT_PROBLEM.NOT_SENT',
    async onSubmit(note) {
      try {
        await createTroubleshootingReport(problem, note);
        isSent = true;
      } catch (failure) {
        error = failure;
        // Thrown on so that the form learns of the failure too. If a later attempt succeeds,
        // `isSent` counts and the earlier error is ignored.
        throw failure;
      }
    },
  }).closed;
  // Callers get a plain object with the reason under `error`, not an `Error`.
  if (!isSent) throw { error };
  void inject('tvxPopup').customFlat({
    cssClass: 'tvx-fix-report-sent-popup',
    iconClass: 'icon-tick2',
    title: translate('TROUBLESHOOTER.REPORT_PROBLEM.USER_NOTE.POPUP.REPORT_SENT'),
    buttons: [{ type: 'secondary', text: translate('OK'), isOkButton: true, onTap() {} }],
  });
  return {};
}
