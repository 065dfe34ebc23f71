import { changeRecord } from '@/api/changeRecord';
import { goneAnyway } from '@/api/goneAnyway';
import { inTurn } from '@/api/inTurn';
import { question } from '@/api/question';
import { answeredBy, changeAnswer, knownAnswer } from '@/api/sessionAnswers';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { activitiesOf, activityLog } from '../activity/activityLog';
import { createTroubleshootingReport, openModalTroubleShooterReport } from './problemReport';
import {
  type DocumentChange,
  type ReportDocument,
  type ReportFormat,
  withShownOrder,
} from './reportDocument';
import {
  agentPeriodicReportHandler,
  agentReportHandler,
  agentReportRecipientHandler,
  type ReportRecipient,
} from './reportHandlers';
import { fixedAddresses } from './splitRecipients';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** Somebody was added to the recipients of the open site's reports, or removed. */
    RecipientListUpdated: [{ email: string; periodic: boolean }];
  }
}

/** The person and the customer are put on the list as long as there is room. */
const ROOM = 6;

async function getReportRecipients(siteId: number, lifetime?: AbortSignal) {
  const recipients = await agentReportRecipientHandler.getReportRecipients(siteId, lifetime);
  if (recipients.length >= ROOM) return recipients;
  const missing = fixedAddresses(siteId).filter(
    (address) => !recipients.some(({ email }) => email === address),
  );
  await Promise.all(
    missing.map((email) => agentReportRecipientHandler.addReportRecipient(siteId, email)),
  );
  return [...recipients, ...missing.map((email): ReportRecipient => ({ email }))];
}

/** A full list may lack the person and the customer: then the address is put on it first. */
async function recipientsWith(siteId: number, address: string | undefined) {
  const recipients = await agentReportRecipientHandler.getReportRecipients(siteId);
  const isThere = recipients.some(({ email }) => email === address);
  if (!address || isThere || !fixedAddresses(siteId).includes(address)) return recipients;
  await agentReportRecipientHandler.addReportRecipient(siteId, address);
  return [...recipients, { email: address }];
}

async function getDocument(
  siteId: number,
  format: ReportFormat,
  lifetime?: AbortSignal,
): Promise<ReportDocument> {
  const { document } = await agentReportHandler.getCustomReportFormat(siteId, format, lifetime);
  // A change would write it back without its sections.
  if (!Array.isArray(document?.sections)) throw new Error('The report has no sections');
  return document;
}

export const reportRecipients = question('reportRecipients', (lifetime, siteId: number) =>
  getReportRecipients(siteId, lifetime),
);
export const reportDocument = question(
  'reportDocument',
  (lifetime, siteId: number, format: ReportFormat) => getDocument(siteId, format, lifetime),
);
export const periodicReport = question('periodicReport', (lifetime, siteId: number) =>
  agentPeriodicReportHandler.isPeriodicReportEnabled(siteId, lifetime),
);

const without = (recipients: readonly ReportRecipient[], address: string) =>
  recipients.filter(({ email }) => email !== address);

/** Whoever is ticked is sent with the whole list, so all changes to it take turns. */
const listOf = (siteId: number) => `recipients of site ${siteId}`;

const openSite = (): number => inject('agentService').getCurrentAgentID() ?? 0;

/** What is told about a site by mail. Screens see at once what the service has accepted. */
export const reportsService = {
  /** What was read last about the open site. */
  data: {
    get activities() {
      return activitiesOf(openSite());
    },
    get recipients(): ReportRecipient[] {
      return knownAnswer(reportRecipients(openSite())) ?? [];
    },
  },
  ...activityLog,
  createTroubleshootingReport,
  openModalTroubleShooterReport,

  generateReport: agentReportHandler.generateReport,

  getReportRecipients: (siteId: number): Promise<ReportRecipient[]> =>
    answeredBy(reportRecipients(siteId), () => getReportRecipients(siteId)),
  async addReportRecipient(siteId: number, email: string, periodic: boolean): Promise<void> {
    await inTurn(listOf(siteId), () =>
      agentReportRecipientHandler.addReportRecipient(siteId, email),
    );
    changeAnswer(reportRecipients(siteId), (known) => [...without(known, email), { email }]);
    rootScope.$broadcast('RecipientListUpdated', { email, periodic });
  },
  async removeReportRecipient(siteId: number, email: string, periodic: boolean): Promise<void> {
    await inTurn(listOf(siteId), () =>
      goneAnyway(agentReportRecipientHandler.removeReportRecipient(siteId, email)),
    );
    changeAnswer(reportRecipients(siteId), (known) => without(known, email));
    rootScope.$broadcast('RecipientListUpdated', { email, periodic });
  },

  saveCustomReportFormat: (siteId: number, format: ReportFormat, change: DocumentChange) =>
    answeredBy(reportDocument(siteId, format), () =>
      changeRecord(
        `${format} report of site ${siteId}`,
        () => getDocument(siteId, format),
        (document) => withShownOrder(change(document)),
        (document) => agentReportHandler.saveCustomReportFormat(siteId, format, document),
      ),
    ),

  /** Waits until changes to the report that are still being saved are in it. */
  async sendCustomReport(siteId: number, addresses: readonly string[]): Promise<void> {
    await changeRecord(
      `manual report of site ${siteId}`,
      () => getDocument(siteId, 'manual'),
      withShownOrder,
      (document) => agentReportHandler.generateCustomReport(siteId, addresses, document),
    );
  },

  /** Who gets the report of every month is only written whole. */
  setPeriodicRecipient: (siteId: number, address: string, is_periodic: boolean) =>
    answeredBy(reportRecipients(siteId), () =>
      changeRecord(
        listOf(siteId),
        () => recipientsWith(siteId, is_periodic ? address : undefined),
        (recipients) =>
          recipients.map((one) => (one.email === address ? { ...one, is_periodic } : one)),
        (recipients) =>
          agentReportRecipientHandler.updateReportRecipients(
            siteId,
            recipients.filter((one) => one.is_periodic).map(({ email }) => email),
          ),
      ),
    ),

  /** What it consists of is saved before: the service must not send anything else. */
  async togglePeriodicReport(siteId: number, enabled: boolean): Promise<void> {
    if (enabled) {
      await reportsService.saveCustomReportFormat(siteId, 'periodic', (document) => document);
    }
    await answeredBy(periodicReport(siteId), async () => {
      await agentPeriodicReportHandler.togglePeriodicReport(siteId, enabled);
      return { enabled };
    });
  },
};
