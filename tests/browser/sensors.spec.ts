/*
 * Signs in straight at a device's address, adds a sensor through the search of the dialog and
 * waits until its row shows a number. It then goes to the ports of the same device, sorts them by
 * incoming rate and opens the first. The rate read from the table is kept to be compared with the
 * legend of the port's chart.
 */
import { expect } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

test('a sensor is added and has its first value, and the busiest port of a switch is found', async ({
  page,
}) => {
  const violations = collectViolations(page);
  // Where nobody else looks: the sensor stays for the other tests.
  await page.goto('/#/site/107010/device/200005?tab=snmp');
  await signIn(page, 'owner');
  await page.getByRole('button', { name: 'Add sensors' }).click();
  const choices = page.getByTestId('dropdownButton-visible');
  await choices.getByRole('button', { name: 'Single values' }).click();
  // Until the search is answered, its place in the list is another.
  const others = page.getByRole('button', { name: 'Add sysName' });
  await expect(others).toBeVisible();
  await page.getByRole('searchbox').fill('processor');
  await expect(others).toBeHidden();
  await page.getByRole('button', { name: 'Add ssCpuUser' }).click();
  const found = page.getByRole('dialog').getByRole('listitem').filter({ hasText: 'ssCpuUser' });
  await expect(found).toContainText('Added');
  await page.getByRole('button', { name: 'Close' }).click();
  const sensor = page.getByRole('listitem').filter({ hasText: 'ssCpuUser' });
  // The whole text has to be digits, so "7" passes and an empty value doesn't. The assertion
  // retries until the first value arrives.
  await expect(sensor.locator('b')).toHaveText(/^\d+$/);

  await page.getByRole('tab', { name: 'Interfaces' }).click();
  const ports = page.getByRole('table', { name: 'Ports' });
  await ports.getByRole('button', { name: 'In, Mb/s' }).click();
  await expect(ports.locator('[aria-sort="descending"]')).toContainText('In, Mb/s');
  // Row 0 holds the column headings, so the busiest port is row 1 once the order is descending.
  const busiest = ports.getByRole('row').nth(1);
  const rate = Number(await busiest.getByRole('cell').nth(-2).textContent());
  expect(rate).toBeGreaterThan(1);
  await busiest.getByRole('button').click();
  const legend = page.getByRole('group', { name: 'Show', exact: true });
  await expect(legend).toContainText('Mb/s');
  // With the spaces gone, "In 12.3 Mb/s" gives "12.3". Without a match, latest is undefined and
  // the comparison fails on NaN.
  const [, latest] =
    /In([\d.]+)/.exec((await legend.textContent())?.replaceAll(' ', '') ?? '') ?? [];
  // Zero digits allow a difference below 0.5: 12.3 against 12 passes, 13 against 12 doesn't.
  expect(Number(latest)).toBeCloseTo(rate, 0);
  await expect(page.locator('.tvx-port-history canvas')).toBeVisible();
  expect(violations).toEqual([]);
});
