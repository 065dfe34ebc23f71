import { beforeAll, beforeEach, expect, it } from 'vitest';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';
import { createTroubleshootingReport } from './problemReport';
import {
  agentPeriodicReportHandler,
  agentReportHandler,
  agentReportRecipientHandler,
} from './reportHandlers';

const SITE = 107_001;
const at = `71001/agent/${SITE}`;
const document = { sections: [] };

let sent: string[];
beforeAll(async () => void (await signInAs('owner', { sites: 1, devices: 1 })));
beforeEach(() => {
  sent = keepRequests(() => new Response('{}'));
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

it('reports a problem without markup, as long as it is short', async () => {
  const device = { mac: '02:00:00:00:00:01' };
  const report = (note: string) => createTroubleshootingReport({ siteId: SITE, device }, note);
  await report('<b>Dark</b> since <i>noon</i>');
  await report('a'.repeat(255));
  await expect(report('a'.repeat(256))).rejects.toThrow('Customer note max length exceeded');
  expect(sent).toHaveLength(2);
  expect(sent[0]).toContain(
    '{"customer_note":"Dark since noon","troubleshooting_path":null,"device":{"mac":"02:00:00:00:00:01"}',
  );
});
