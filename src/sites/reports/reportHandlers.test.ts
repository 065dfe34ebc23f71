/*
 * Pins the method, path and body of the requests that the report handlers send, and how the lists
 * held by reportsService follow those requests. Requests are recorded as text in sent and answered
 * by whatever answer holds at that moment, so a test swaps answer before the call it is meant for.
 * Signing in happens once, while the recorder and the plain answer are renewed before each test.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';
import { createTroubleshootingReport } from './problemReport';
import {
  agentPeriodicReportHandler,
  agentReportHandler,
  agentReportRecipientHandler,
} from './reportHandlers';
import { reportsService } from './reportsService';

const SITE = 107_001;
const at = `71001/agent/${SITE}`;
const document = { sections: [] };

let sent: string[];
let answer: () => Response;
// The void drops the result of signing in, because vitest would run a function returned from this
// hook as a teardown.
beforeAll(async () => void (await signInAs('owner', { sites: 1, devices: 1 })));
beforeEach(() => {
  answer = () => new Response('{}');
  // The arrow looks up answer at each request. Passing answer itself would fix the plain one and
  // ignore what a test assigns later.
  sent = keepRequests(() => answer());
});

it.each<[string, () => Promise<unknown>]>([
  [
    `POST ${at}/report/device-list {"email_addresses":["a@b.c"]}`,
    () => agentReportHandler.generateReport(SITE, 'devices', { email_addresses: ['a@b.c'] }),
  ],
  [`POST ${at}/report/full {}`, () => agentReportHandler.generateReport(SITE, 'full', {})],
  [`POST ${at}/report {}`, () => agentReportHandler.generateReport(SITE, 'other', {})],
  [
    `POST ${at}/report {"email_addresses":["a@b.c"],"document":{"sections":[]}}`,
    () => agentReportHandler.generateCustomReport(SITE, ['a@b.c'], document),
  ],
  [
    `PUT ${at}/report/format/manual {"document":{"sections":[]}}`,
    () => agentReportHandler.saveCustomReportFormat(SITE, 'manual', document),
  ],
  [
    `DELETE ${at}/report/recipient/a%2Fb%40c.d`,
    () => agentReportRecipientHandler.removeReportRecipient(SITE, 'a/b@c.d'),
  ],
  [
    `PUT ${at}/report/recipient/periodic {"email_addresses":[]}`,
    () => agentReportRecipientHandler.updateReportRecipients(SITE, []),
  ],
  [
    `PUT ${at}/settings/periodical-tasks/report-periodic {"enabled":true}`,
    () => agentPeriodicReportHandler.togglePeriodicReport(SITE, true),
  ],
])('%s', async (expected, ask) => {
  await ask();
  expect(sent).toEqual([expected]);
});

it('keeps the activity log and the recipients of the open site as they were read', async () => {
  // The lists in data are those of the open site, so it has to be SITE for the answers below to
  // show up there.
  inject('agentService').setCurrentAgentId(SITE);
  const [old, older] = [
    { id: 3, timestamp: '2026-03-05T08:00:00Z' },
    { id: 4, timestamp: 1000 },
  ];
  answer = () => Response.json([old, older]);
  await reportsService.getActivities(SITE, undefined, 'page 2');
  const { data } = reportsService;
  expect(data.activities).toEqual([old, older]);

  // The body is empty, so the id 17 can only come from the Location header. The time of the note,
  // 07:00, lies between 08:00 and the number 1000, which puts it in the middle of a list that runs
  // from new to old: 3, 17, 4.
  answer = () => new Response('{}', { headers: { Location: '/note/17' } });
  const note = await reportsService.createActivityNote(SITE, '2026-03-05T07:00:00Z', 'Wet');
  expect(note).toEqual({ id: 17 });
  expect(data.activities.map(({ id }) => id)).toEqual([3, 17, 4]);
  expect(data.activities[1]).toMatchObject({ content: { description: 'Wet' }, device_id: 0 });
  await reportsService.deleteActivityNote(SITE, 17);
  expect(data.activities).toEqual([old, older]);
  expect(sent).toEqual([
    `GET ${at}/activity-log?next=page+2`,
    `POST ${at}/activity-log/note {"description":"Wet","timestamp":"2026-03-05T07:00:00Z"}`,
    `DELETE ${at}/activity-log/note/17`,
  ]);

  // Six recipients fill the list, so reading it adds neither the person nor the customer. Taking b
  // out leaves acdef, and g is put at the end.
  answer = () => Response.json(['a', 'b', 'c', 'd', 'e', 'f'].map((email) => ({ email })));
  await reportsService.getReportRecipients(SITE);
  answer = () => new Response('{}');
  await reportsService.removeReportRecipient(SITE, 'b', false);
  await reportsService.addReportRecipient(SITE, 'g', false);
  expect(data.recipients.map(({ email }) => email).join('')).toBe('acdefg');
});

it('reports a problem without markup, as long as it is short', async () => {
  const device = { mac: '02:00:00:00:00:01' };
  const report = (note: string) => createTroubleshootingReport({ siteId: SITE, device }, note);
  await report('<b>Dark</b> since <i>noon</i>');
  // A note of 255 characters is still accepted. One more is refused before a request goes out, so
  // two requests remain in sent.
  await report('a'.repeat(255));
  await expect(report('a'.repeat(256))).rejects.toThrow('Customer note max length exceeded');
  expect(sent).toHaveLength(2);
  // Only the start of the body is compared, since more fields follow the device. A path that was
  // not given is sent as null.
  expect(sent[0]).toContain(
    '{"customer_note":"Dark since noon","troubleshooting_path":null,"device":{"mac":"02:00:00:00:00:01"}',
  );
});
