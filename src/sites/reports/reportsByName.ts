/*
 * Turns the order of parameters around: reportsService wants the site first, while these methods
 * take it last and may leave it out. A default parameter is worked out at each call, so a missing
 * site means the one open at that moment. No state is kept here; data is the very object of
 * reportsService, so both show the same lists.
 */
import { inject } from '@/platform/injector';
import type { Problem } from './problemReport';
import { reportsService } from './reportsService';

/**
 * The cast takes for granted that a site is open, so siteId may only be left out while one is.
 */
const openSite = () => inject('agentService').getCurrentAgentID() as number;
type Device = Problem['device'];

/** As others call `reportsService`: about the open site, unless they name another one last. */
export const reportsByName = {
  data: reportsService.data,
  generateReport: (kind: string, body: object, siteId = openSite()) =>
    reportsService.generateReport(siteId, kind, body),

  getActivities: (category?: string, next?: string, siteId = openSite()) =>
    reportsService.getActivities(siteId, category, next),
  createActivityNote: (timestamp: string, description: string, siteId = openSite()) =>
    reportsService.createActivityNote(siteId, timestamp, description),
  deleteActivityNote: (noteId: number, siteId = openSite()) =>
    reportsService.deleteActivityNote(siteId, noteId),

  getReportRecipients: (siteId = openSite()) => reportsService.getReportRecipients(siteId),
  // The false says that the change is not about the monthly report. It goes into the
  // RecipientListUpdated event and not into the request.
  addReportRecipient: (email: string, siteId = openSite()) =>
    reportsService.addReportRecipient(siteId, email, false),
  removeReportRecipient: (email: string, siteId = openSite()) =>
    reportsService.removeReportRecipient(siteId, email, false),

  createTroubleshootingReport: (
    path?: string,
    note?: string,
    device?: Device,
    siteId = openSite(),
  ) => reportsService.createTroubleshootingReport({ siteId, path, device }, note),
  /** The scope is that of a screen; the popup needs none. */
  openModalTroubleShooterReport: (
    _scope: object,
    path?: string,
    device?: Device,
    siteId = openSite(),
  ) => reportsService.openModalTroubleShooterReport({ siteId, path, device }),
};
