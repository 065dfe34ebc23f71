/*
 * Sends one of two reports about a site by mail, once the person has seen the recipients and
 * agreed. The checks on recipients and sections come before the question, and each ends the run
 * with a notice. The request itself runs inside write, which is handed tellNotSent for a refusal.
 * The loader is opened just before the request, and either the success message or hideLoader ends
 * it.
 */
import { type TellRefusal, write } from '@/api/write';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { pause, sessionLifetime } from '@/platform/lifetime';
import type { TextKey } from '@/platform/texts';
import { track } from '@/platform/track';
import { hasActiveSection, type ReportDocument } from './reportDocument';
import { translate } from './reports.texts';
import { reportsService } from './reportsService';

/** The list of devices goes only to the person who asks for it. */
const kinds = {
  devices: {
    words: 'REPORTS.DEVICES',
    event: 'LOGGING_REPORTS_DEVICES_EXPORT',
    send: (siteId: number, email_addresses: readonly string[]) =>
      reportsService.generateReport(siteId, 'devices', { email_addresses }),
  },
  custom: {
    words: 'REPORTS.CUSTOM',
    event: 'LOGGING_REPORTS_SEND_MONTHLY_REPORT',
    send: reportsService.sendCustomReport,
  },
} as const;

/** So long people see that something is under way: the answer comes at once, the mail does not. */
const SHOWN = 2000;

export async function sendReport(
  siteId: number,
  kind: keyof typeof kinds,
  { addresses, document }: { addresses: readonly string[]; document: ReportDocument },
): Promise<void> {
  const { words, event, send } = kinds[kind];
  // The device list ignores the addresses passed in and goes to the signed-in user's name alone.
  const people = kind === 'devices' ? [inject('userService').getUserName() ?? ''] : addresses;
  if (people.length === 0) return tellMissing('CUSTOM_REPORTS.AT_LEAST_ONE_RECIPIENT');
  if (!hasActiveSection(document)) {
    return tellMissing('CUSTOM_REPORTS.AT_LEAST_ONE_SECTION', 'control');
  }
  const isSure = await inject('tvxPopup').confirm({
    cssClass: 'tvx-report-confirm-popup',
    iconClass: 'icon-send-via-mail',
    title: translate(`${words}.TITLE`),
    contentTemplate: (
      <ul>
        {people.map((address) => (
          <li key={address} className="tvx-recipient-item">
            {address}
          </li>
        ))}
      </ul>
    ),
    okText: translate('OK_SEND'),
  });
  if (isDemo()) return tellDemo();
  if (!isSure) return;

  const { showLoader, hideLoader, showSuccess } = inject('globalLoaderService');
  showLoader(translate(`${words}.SENDING`), false);
  track(event);
  const isSent = await write(
    async () => {
      const sending = send(siteId, people);
      // Waits for the request and the pause together: an answer after 300 ms still leaves the
      // loader up for about 2000 ms, one after 5000 ms adds no delay. A pause that ends early with
      // a rejection doesn't count as a failed sending.
      await Promise.allSettled([sending, pause(SHOWN, sessionLifetime.signal)]);
      // The promise has settled by now, so this takes no time. It throws the error that allSettled
      // held back; without it write would report success for a failed request.
      await sending;
    },
    { failed: 'REPORTS.NOT_SENT' },
    tellNotSent,
  );
  if (isSent) showSuccess(translate(`${words}.SENT`));
  else hideLoader();
}

const tellNotSent: TellRefusal = (what, reason) => {
  void inject('tvxPopup').alert({
    type: 'negative',
    cssClass: 'tvx-report-error',
    iconClass: 'icon-notice2',
    title: what,
    subTitle: reason,
    showSupportMail: true,
  });
};

async function tellMissing(
  what: TextKey,
  type: 'negative' | 'control' = 'negative',
): Promise<void> {
  await inject('tvxPopup').alert({
    type,
    iconClass: 'icon-notice2',
    title: translate('WARNING'),
    subTitle: translate(what),
  });
}

async function tellDemo(): Promise<void> {
  await inject('tvxPopup').alert({
    type: 'positive',
    cssClass: 'tvx-report-confirm-popup',
    iconClass: 'icon-send-via-mail',
    title: translate('REPORTS.DEMO'),
  });
}
