/*
 * Walks the whole set-up through the service: link, download, wait, activation form and finished
 * site. The clock is a variable that the test moves, so nothing really waits.
 */
import { expect, test } from 'vitest';
import { ask, askAs } from '../core/askAs';
import { createSampleService } from '../service';

test('an installed collector waits some seconds later, until it becomes a site of who installed it', async () => {
  let now = Date.UTC(2026, 0, 2);
  const service = createSampleService({ sites: 3, now: () => now });
  const asNewcomer = await askAs(service, 'newcomer');
  // Counts what each of the three lists shows, to prove that they change together.
  const waiting = async () => {
    const answers = [
      await asNewcomer('71005/configurable-agent'),
      await asNewcomer('71005/not-configured-agent'),
      await ask(service, '/portal-api/v1/not-configured-agent'),
    ];
    return answers.map(({ body }) => body.length);
  };
  const { body } = await asNewcomer('71005/executable/tarvex_windows', { method: 'POST' });
  const file = await service.fetch(new Request(body.download_link));
  expect((await file.arrayBuffer()).byteLength).toBeGreaterThan(0);
  expect(await waiting()).toEqual([0, 0, 0]);
  // Ten seconds are more than the five that the installer takes.
  now += 10_000;
  expect(await waiting()).toEqual([1, 1, 1]);

  const ownPage = 'http://10.0.4.57:3000/sample/collector/';
  const form = await (await service.fetch(new Request(ownPage))).text();
  // The account was carried from the download link to the installed collector, and from there into
  // the form.
  expect(form).toMatch(/value="71005" selected/);
  const answer = new URLSearchParams({ name: '<b>Attic</b>', account: '71005' });
  const page = await service.fetch(new Request(ownPage, { method: 'POST', body: answer }));
  expect(await page.text()).toContain('&lt;b&gt;Attic&lt;/b&gt; is connected');
  expect(await waiting()).toEqual([0, 0, 0]);
  // The markup was escaped on the page only; the record keeps the name as typed. A Map keeps the
  // order of insertion, so the new site is the last.
  expect([...service.records.sites.values()].at(-1)).toMatchObject({
    display_name: '<b>Attic</b>',
    access_right: { target_user_id: 71005, status: 'OWNED' },
  });
});
