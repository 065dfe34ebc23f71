/*
 * Tries the charts of the gallery with mouse and finger: zooming by a drag, a zoom that outlasts
 * new data, the flag that tells values, and the table with the same numbers. `plotArea` brings the
 * first chart into view and turns shares of its width into coordinates, and `timeAt` moves the
 * mouse to such a place and reads the time off the flag. The coordinates are those of the moment
 * they were measured, so nothing may scroll the page between `plotArea` and their last use.
 */
import { expect, type Page } from '@playwright/test';
import { test } from '../test';

test.beforeEach(async ({ page }) => {
  // An error thrown in a listener fails the running test, so an uncaught error of the page does
  // not go unnoticed.
  page.on('pageerror', (error) => {
    throw error;
  });
  await page.goto('#Chart over time');
});

// Each chart comes when it can, so the first one drawn may be another.
const chart = (page: Page) => page.getByTestId('timeSeries').first();
const flag = (page: Page) => chart(page).locator('.tvx-plot__flag');

async function plotArea(page: Page) {
  const area = chart(page).locator('.u-over');
  // At the upper edge of a phone the list of the components would cover it.
  await area.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  const box = await area.boundingBox();
  if (!box) throw new Error('The chart has no size');
  // In an area 800 wide that starts at x 100, a share of 0.5 gives x 500. The height is fixed at
  // 60 pixels below the upper edge.
  const at = (share: number) => [box.x + box.width * share, box.y + 60] as const;
  return { area, at };
}

/** The time at a place of the chart, as its flag tells it. */
async function timeAt(page: Page, [x, y]: readonly [number, number]) {
  await page.mouse.move(x, y);
  // Cuts off what follows the first " (", so that Date.parse gets the bare date.
  return Date.parse((await flag(page).innerText()).replace(/ \(.*/, ''));
}

test('a part of the chart is dragged to the full width, and a double click shows all again', async ({
  page,
}) => {
  const { area, at } = await plotArea(page);
  const first = await timeAt(page, at(0.01));
  // Leaves the mouse at 0.3, which is where the press on the next line begins. Another reading in
  // between would move the start of the drag.
  const third = await timeAt(page, at(0.3));
  await page.mouse.down();
  await page.mouse.move(...at(0.6), { steps: 5 });
  await page.mouse.up();
  await expect(page.getByRole('button', { name: 'Show all' })).toBeVisible();
  const hour = 3_600_000;
  // After a drag from 0.3 to 0.6 the left edge shows what stood at 0.3. The place 0.01 lies a
  // little inside that edge, hence the two hours of tolerance.
  expect(Math.abs((await timeAt(page, at(0.01))) - third)).toBeLessThanOrEqual(2 * hour);

  // A dataset that is switched off leaves the zoom as it is.
  await page.getByTestId('datasetFilter-Worst').first().uncheck({ force: true });
  expect(Math.abs((await timeAt(page, at(0.01))) - third)).toBeLessThanOrEqual(2 * hour);

  await area.dblclick();
  await expect(page.getByRole('button', { name: 'Show all' })).toHaveCount(0);
  // Exact this time: with the full range back, the same place has to tell the very same time as at
  // the start.
  expect(await timeAt(page, at(0.01))).toBe(first);
});

test('whoever looks at a part of a chart goes on looking at it when it is measured again', async ({
  page,
}) => {
  const measure = page.getByRole('button', { name: 'Measure' }).first();
  await measure.click();
  const measured = page
    .getByTestId('timeSeries')
    .filter({ hasText: 'Load of Core switch' })
    .first();
  const area = measured.locator('.u-over');
  // Dragged onto itself, the area gets a selection of 100 pixels, from x 100 to x 200.
  await area.dragTo(area, {
    sourcePosition: { x: 100, y: 40 },
    targetPosition: { x: 200, y: 42 },
  });
  const showAll = measured.getByRole('button', { name: 'Show all' });
  await expect(showAll).toBeVisible();
  // What is drawn on a canvas cannot be read as text, so its picture stands for the values.
  const before = await measured.locator('canvas').screenshot();
  await measure.click();
  await expect(showAll).toBeVisible();
  const isAsBefore = async () => (await measured.locator('canvas').screenshot()).equals(before);
  // Waits for a picture that differs, the sign that the new values are drawn. The click after it
  // succeeds only if the zoom is still on.
  await expect.poll(isAsBefore).toBe(false);
  await showAll.click();
  await expect(showAll).toHaveCount(0);
});

test('the right end of a chart tells its last values, also while it is pressed', async ({
  page,
}) => {
  const usage = page.getByTestId('timeSeries').filter({ hasText: 'Processor of files-01' }).first();
  const { width, height } = (await usage.locator('.u-over').boundingBox()) ?? {
    width: 0,
    height: 0,
  };
  // With `force` the check is left out that nothing else lies over the area at this place.
  const moveTo = (x: number) =>
    usage.locator('.u-over').hover({ position: { x, y: height / 2 }, force: true });
  // Counted from 0, this is the last column of pixels that still belongs to the area.
  await moveTo(width - 1);
  await expect(usage.locator('.tvx-plot__flag')).toContainText('%');
  await page.mouse.down();
  await moveTo(width - 2);
  await expect(usage.locator('.tvx-plot__flag')).toContainText('%');
});

test('a chart has its numbers in a table for who cannot see it', async ({ page }) => {
  const table = page.getByRole('table', { name: 'Processor of files-01' }).first();
  // The index counts from 0, so the table needs at least thirteen rows.
  await expect(table.getByRole('row').nth(12)).toContainText(' %');
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true, viewport: { width: 390, height: 844 } });

  test('a tap tells the values, and they stay', async ({ page }) => {
    const { at } = await plotArea(page);
    await page.touchscreen.tap(...at(0.5));
    await expect(flag(page)).toBeVisible();
    await expect(page.getByTestId('legend').first()).toContainText(/Median\s*[\d.]+ ms/);
  });
});
