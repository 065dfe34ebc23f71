/*
 * Maps what can be done with the reports of a site onto requests to the service. The methods fill
 * the site and the variable parts into a path and pass the body on; the reads also hand on a
 * signal. Nothing is remembered or put in order here: reportsService lets changes take turns and
 * updates the known answers after them.
 */
import { siteResource } from '@/requests/sites/siteResource';
import type { ReportDocument, ReportFormat } from './reportDocument';

/** Somebody who gets reports about a site. */
export interface ReportRecipient {
  /**
   * Identifies the recipient: lists are searched, changed and sent by address.
   */
  email: string;
  active?: boolean;
  /** Gets the report of every month. */
  is_periodic?: boolean;
}

/**
 * Without a type the last part falls away, so a custom report and a kind without a path both go to
 * plain /report.
 */
const report = siteResource('/report/:type?');
/**
 * What this reads is changed and put back whole when reportsService saves a report.
 */
const format = siteResource('/report/format/:format', {
  get: { method: 'GET', isWrittenBack: true },
});
const recipients = siteResource('/report/recipient');
const recipient = siteResource('/report/recipient/:email');
/**
 * It has the same place in the path as an address above. The method tells them apart: DELETE takes
 * one address away, PUT writes the monthly list.
 */
const periodicRecipients = siteResource('/report/recipient/periodic');
const periodicReport = siteResource('/settings/periodical-tasks/report-periodic');

const troubleshooting = siteResource('/troubleshooting/report');

/**
 * The kind 'devices' goes to /report/device-list. A kind that is not listed gives undefined,
 * without an error.
 */
const paths: Record<string, string> = { full: 'full', devices: 'device-list' };

export const agentReportHandler = {
  generateReport: (agent_id: number, kind: string, body: object) =>
    report.post({ agent_id, type: paths[kind] }, body),
  generateCustomReport: (
    agent_id: number,
    email_addresses: readonly string[],
    document: ReportDocument,
  ) => report.post({ agent_id }, { email_addresses, document }),
  getCustomReportFormat: (agent_id: number, name: ReportFormat, lifetime?: AbortSignal) =>
    format.get<{ document: ReportDocument }>({ agent_id, format: name }, undefined, lifetime),
  saveCustomReportFormat: (agent_id: number, name: ReportFormat, document: ReportDocument) =>
    format.put({ agent_id, format: name }, { document }),
};

export const agentReportRecipientHandler = {
  getReportRecipients: (agent_id: number, lifetime?: AbortSignal) =>
    recipients.query<ReportRecipient[]>({ agent_id }, undefined, lifetime),
  addReportRecipient: (agent_id: number, email: string) => recipients.post({ agent_id }, { email }),
  removeReportRecipient: (agent_id: number, email: string) => recipient.delete({ agent_id, email }),
  /** All who get the report of every month; nobody else does from then on. */
  updateReportRecipients: (agent_id: number, email_addresses: readonly string[]) =>
    periodicRecipients.put({ agent_id }, { email_addresses }),
};

export const agentPeriodicReportHandler = {
  isPeriodicReportEnabled: (agent_id: number, lifetime?: AbortSignal) =>
    periodicReport.get<{ enabled: boolean }>({ agent_id }, undefined, lifetime),
  togglePeriodicReport: (agent_id: number, enabled: boolean) =>
    periodicReport.put({ agent_id }, { enabled }),
};

/** What somebody writes to the makers of the application when a device can't be got to work. */
interface ProblemReport {
  /**
   * Plain text: createTroubleshootingReport takes the tags out and refuses a note of 256
   * characters.
   */
  customer_note: string;
  /** The steps that were taken before. */
  troubleshooting_path: string | null;
  device: { mac: string } | null;
  mobile_app: { version: string; platform: string; name: string };
}

export const agentTroubleshootingReportHandler = {
  createTroubleshootingReport: (agent_id: number, report: ProblemReport) =>
    troubleshooting.post({ agent_id }, report),
};
