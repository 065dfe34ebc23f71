/*
 * Checks that screens survive lists with missing or empty records. Real answers are fetched, every
 * list of records in them is padded with `null` and `{}`, and the result is handed to the page in
 * place of the original. For each group in `screens` one test opens its addresses in turn, expects
 * a known text on each, and finds neither a message about failed loading nor an uncaught error.
 */
import { expect, type Route } from '@playwright/test';
import { signIn } from './signIn';
import { test } from './test';

/** Adds to every list of records one that is missing, and one that says nothing. */
function withOddRecords(value: unknown): unknown {
  // Lists inside records are treated first, then the list itself: `[{ a: [1] }]` becomes `[null, {
  // a: [1] }, {}, null]`, and the inner `[1]` stays. An empty list stays empty, since nothing
  // shows that it holds records.
  if (Array.isArray(value)) {
    const entries = value.map(withOddRecords);
    const isRecords = value.some((entry) => typeof entry === 'object' && !Array.isArray(entry));
    return isRecords ? [null, ...entries, {}, null] : entries;
  }
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, part]) => [name, withOddRecords(part)]),
  );
}

async function answerOddly(route: Route) {
  const answer = await route.fetch();
  const isJson = answer.headers()['content-type']?.includes('json');
  // Failed answers and those without JSON pass through as they are, so only the content of good
  // data is changed.
  if (!answer.ok() || !isJson) return route.fulfill({ response: answer });
  await route.fulfill({ response: answer, json: withOddRecords(await answer.json()) });
}

const device = (id: number, tab: string) => `/site/107001/device/${id}?tab=${tab}`;
/** With their tab: a screen that chooses one itself would write it over the address of the next. */
const screens: Record<string, [path: string, shows: string][]> = {
  'of a site': [
    ['/site/107001', 'Security'],
    ['/site/107001/devices', 'A Cisco device'],
    ['/site/107001/tools?tab=speed_test', 'Mbps'],
    ['/site/107001/tools?tab=info', 'DNS server'],
    ['/site/107001/reports?tab=manual', 'Changes are saved at once'],
    ['/site/107001/settings', 'Time zone'],
    ['/site/107001/settings/cloud-controllers', 'Cloud controllers'],
    ['/site/107001/sharing', 'Guests'],
  ],
  'of devices': [
    [device(20_002, 'info'), 'Console Access'],
    [device(20_002, 'snmp'), 'Network Traffic'],
    [device(20_002, 'driver'), 'Ports that take most'],
    [device(20_002, 'interfaces'), 'Plugged in'],
    [device(20_011, 'system'), 'Logical disks'],
    [device(20_107, 'info'), 'Floor Switch 2, Port 10'],
  ],
  'of the account': [
    ['/alerts?tab=shared_alerts', 'Cold rooms'],
    ['/alerts?tab=contact_channels', 'closes its tickets'],
    ['/documentation/it-glue', 'Meridian Law'],
    ['/documentation/it-glue?tab=fields', 'MAC address'],
    ['/documentation/it-glue/site/107001', 'Choose a configuration'],
    ['/monitoring', 'PoE Switch 2'],
  ],
};

for (const [kind, some] of Object.entries(screens)) {
  test(`odd records among the good ones take nothing off the screens ${kind}`, async ({ page }) => {
    const broken: string[] = [];
    page.on('pageerror', (error) => broken.push(String(error)));
    await page.goto('/#/sites');
    await signIn(page, 'owner');
    // The odd answers start only after the list of sites is there, which leaves the sign-in
    // undisturbed.
    await expect(page.getByText('300 sites')).toBeVisible();
    await page.route(/\/(user|portal|variable)-api\//, (route) =>
      answerOddly(route).catch(() => {}),
    );
    for (const [path, shown] of some) {
      // Only the part after `#` changes, so the application keeps running from one screen to the
      // next. The path given to `expect` names the screen that failed.
      await page.goto(`/#${path}`);
      await expect(page.getByText(shown).first(), path).toBeVisible();
      // This comes after the check for the text, because on a page that is still empty a count of
      // 0 would pass at once.
      await expect(page.getByText(/could not be (loaded|shown)|can't be shown/), path).toHaveCount(
        0,
      );
    }
    expect(broken).toEqual([]);
  });
}
