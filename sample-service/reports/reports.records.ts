import { LazyMap } from '../core/LazyMap';
import { type ReportDocument, startDocument } from './checkDocument';

export interface ReportRecipient {
  email: string;
  is_periodic: boolean;
}

export interface SiteReports {
  /** By address; both kinds of report share them. */
  recipients: Map<string, ReportRecipient>;
  /** What is in the report that is sent now, and in the one of every month. */
  formats: Record<string, ReportDocument>;
  isPeriodic: boolean;
  /** What went out since the start. */
  sent: { kind: string; email_addresses: string[]; document?: ReportDocument }[];
  /** What people have told the makers of the application. */
  problems: object[];
}

declare module '../core/records' {
  interface Records {
    /** By site. */
    reports: LazyMap<number, SiteReports>;
  }
}

export const records = {
  reports: () =>
    new LazyMap<number, SiteReports>(() => ({
      recipients: new Map(),
      formats: { manual: startDocument(), periodic: startDocument() },
      isPeriodic: false,
      sent: [],
      problems: [],
    })),
};
