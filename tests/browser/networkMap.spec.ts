/*
 * Walks through the network map of one site in a single run: search, unfolding, details, keyboard
 * and export. Nodes are told apart by their `data-node` attribute, where a group has the prefix
 * `cluster_`. The steps build on each other, since the group that is unfolded and the device that
 * is chosen stay so for what follows. The list of violations is started before the first page load
 * and must still be empty at the end.
 */
import { readFile } from 'node:fs/promises';
import { expect } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

test('the map of a network unfolds, finds, explains and is saved with every name', async ({
  page,
}) => {
  const violations = collectViolations(page);
  await page.goto('/#/site/107001/map');
  await signIn(page, 'owner');
  const core = page.getByRole('button', { name: /Core Switch 3/ });
  await expect(core).toBeVisible();
  // The search leads to where it stands; the network is wider than the screen.
  const search = page.getByPlaceholder('Search devices');
  await search.fill('Core Switch 3');
  await page.getByRole('button', { name: '1 found' }).click();
  await expect(core).toBeInViewport({ ratio: 1 });
  await search.clear();

  // The place of what people look at stays while a group unfolds around it.
  const before = await core.boundingBox();
  const shown = await page.locator('[data-node]').count();
  // A group is named after the node it hangs on: `cluster_` followed by the `data-node` of the
  // core switch.
  const group = `[data-node="cluster_${await core.getAttribute('data-node')}"]`;
  await page
    .locator(group)
    .getByText(/devices$/)
    .click();
  // The count is polled first, because the position proves something only once the group has
  // really unfolded. The box must then be equal to the pixel.
  await expect.poll(() => page.locator('[data-node]').count()).toBeGreaterThan(shown);
  expect(await core.boundingBox()).toEqual(before);

  await page.getByText('Core Switch 3', { exact: true }).click();
  const panel = page.getByRole('complementary');
  await expect(panel.getByRole('heading', { name: 'Core Switch 3' })).toBeVisible();
  // The chosen device must outlive a reload, so it can't be kept in memory alone.
  await page.reload();
  await expect(panel.getByRole('heading', { name: 'Core Switch 3' })).toBeVisible();

  await search.fill('Camera 5');
  await page.getByRole('button', { name: '1 found' }).click();
  await expect(page.getByText('PoE Switch', { exact: true })).toBeInViewport();

  // Whoever opens a group by keyboard goes on among its devices.
  await page.locator('[data-node^="cluster_"]').first().press('Enter');
  const focused = page.locator('[data-node]:focus');
  await expect(focused).not.toHaveAttribute('data-node', /cluster/);

  // The wait starts before the click; a download that begins at once would otherwise be missed.
  const downloaded = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Export' }).click();
  await page.getByRole('button', { name: /Drawing/ }).click();
  const file = await downloaded;
  expect(file.suggestedFilename()).toMatch(/^network-topology-.+\.svg$/);
  const drawing = await readFile(await file.path(), 'utf8');
  // The brackets are those of the surrounding SVG tags, so the name must stand there whole and not
  // shortened.
  expect(drawing).toContain('>Core Switch 3<');
  expect(violations).toEqual([]);
});
