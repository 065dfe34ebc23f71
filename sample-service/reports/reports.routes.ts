/*
 * Serves the report settings of one site: who gets reports, the two stored documents, the switch
 * for the periodic report, and notes about problems. Each handler works on the record that
 * reportsOf finds by the site's id, so what one route stores the next one reads. Bodies go through
 * refuseNonsense before anything is changed. Sending a report means that an entry is added to the
 * sent list.
 */
import type { Context } from 'hono';
import { isMailAddress, isSwitch, isText, refuseNonsense } from '../core/changes';
import { notFound } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes, OnSite } from '../core/routes';
import { checkDocument, type ReportDocument } from './checkDocument';

const areMailAddresses = (value: unknown) => Array.isArray(value) && value.every(isMailAddress);
/**
 * An empty list passes areMailAddresses, since every() is true for no elements. Sending needs
 * somebody to send to, so the length counts here.
 */
const arePeople = (value: unknown) => areMailAddresses(value) && (value as string[]).length > 0;
/**
 * The null test is needed because typeof null is 'object'. Arrays pass.
 */
const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

/** What is told about a site by mail, to whom and how often. Nobody gets a mail. */
export const addRoutes: AddRoutes = ({ site, world }) => {
  const reportsOf = (c: Context<OnSite>) => world.records.reports.get(c.var.site.id);

  site.get('/report/recipient', (c) => c.json([...reportsOf(c).recipients.values()]));
  site.post('/report/recipient', async (c) => {
    const { recipients } = reportsOf(c);
    const body = await c.req.json<{ email: string }>();
    refuseNonsense(body, { email: isMailAddress });
    const { email } = body;
    // An address that is known already keeps its is_periodic flag, and the answer is the same as
    // for a new one.
    if (!recipients.has(email)) recipients.set(email, { email, is_periodic: false });
    return done(c);
  });
  site.put('/report/recipient/periodic', async (c) => {
    const body = await c.req.json<{ email_addresses: string[] }>();
    refuseNonsense(body, { email_addresses: areMailAddresses });
    const { recipients } = reportsOf(c);
    // All addresses are looked up before the loop changes a flag, so one unknown address leaves
    // every recipient as it was.
    if (body.email_addresses.some((email) => !recipients.has(email))) throw notFound('recipient');
    for (const recipient of recipients.values()) {
      // The list replaces the earlier choice. With a and b stored and only b sent, a becomes false
      // and b true; an empty list turns all of them off.
      recipient.is_periodic = body.email_addresses.includes(recipient.email);
    }
    return done(c);
  });
  site.delete('/report/recipient/:email', (c) => {
    if (!reportsOf(c).recipients.delete(c.req.param('email'))) throw notFound('recipient');
    return done(c);
  });

  site.get('/report/format/:format{manual|periodic}', (c) =>
    c.json({ document: reportsOf(c).formats[c.req.param('format')] }),
  );
  site.put('/report/format/:format{manual|periodic}', async (c) => {
    const body = await c.req.json<{ document: ReportDocument }>();
    refuseNonsense(body, { document: isRecord });
    // The assignment comes after checkDocument returns, so a document it throws on leaves the
    // stored one in place.
    reportsOf(c).formats[c.req.param('format')] = checkDocument(body.document);
    return done(c);
  });

  site.get('/settings/periodical-tasks/report-periodic', (c) =>
    c.json({ enabled: reportsOf(c).isPeriodic }),
  );
  site.put('/settings/periodical-tasks/report-periodic', async (c) => {
    const body = await c.req.json<{ enabled: boolean }>();
    refuseNonsense(body, { enabled: isSwitch });
    reportsOf(c).isPeriodic = body.enabled;
    return done(c);
  });

  site.post('/troubleshooting/report', async (c) => {
    const body = await c.req.json<object>();
    refuseNonsense(body, {
      customer_note: (value) => typeof value === 'string' && value.length <= 255,
      troubleshooting_path: isText,
      // Null passes here, unlike for mobile_app, which goes through isRecord.
      device: (value) => typeof value === 'object',
      mobile_app: isRecord,
    });
    reportsOf(c).problems.push(body);
    return done(c);
  });

  site.post('/report', async (c) => {
    const body = await c.req.json<{ email_addresses: string[]; document: ReportDocument }>();
    refuseNonsense(body, { email_addresses: arePeople, document: isRecord });
    // The return value isn't used: the entry below takes the document from the body.
    checkDocument(body.document);
    reportsOf(c).sent.push({ kind: 'custom', ...body });
    return done(c);
  });
  // The pattern admits two kinds; a report with a document of its own goes to the plain path above
  // and is kept as 'custom'.
  site.post('/report/:kind{full|device-list}', async (c) => {
    const body = await c.req.json<{ email_addresses: string[] }>();
    refuseNonsense(body, { email_addresses: arePeople });
    reportsOf(c).sent.push({ kind: c.req.param('kind'), ...body });
    return done(c);
  });
};
