/*
 * Browser tests for alerts. The first builds a chain as the owner, from a contact channel through
 * a shared alert to a device, then causes an outage through the sample service and reads whom it
 * has told. Its steps depend on their order, as each picks by name what an earlier one has made.
 * The second test checks on a phone-sized screen that going back closes dialogs singly.
 */
import { expect, type Page } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

/**
 * Names match as substrings unless exact is set, so "Add" would also fit "Add an address", and
 * Playwright refuses to click when several elements fit.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** The names of those whom the service has told that this device is away. */
async function toldOfOutages(page: Page, deviceId: string | undefined): Promise<string[]> {
  // The service lists what it has sent for other devices and events too, hence the filter. The id
  // comes out of an address as text and needs Number to equal device_id; undefined becomes NaN and
  // matches nothing.
  const sent = await (await page.request.get('/sample/alerts')).json();
  return sent
    .filter(
      (alert: { event: string; device_id?: number }) =>
        alert.event === 'device_offline' && alert.device_id === Number(deviceId),
    )
    .map(({ to }: { to: string }) => to);
}

test('a new channel is told when a gateway goes down, and not while its site is snoozed', async ({
  page,
}) => {
  // Collecting starts before the first navigation, because the listener does not hear messages
  // from before it was attached.
  const violations = collectViolations(page);
  await page.goto('/#/alerts?tab=contact_channels');
  await signIn(page, 'owner');
  await press(page, 'Add an address');
  await page.getByRole('textbox', { name: 'Name' }).fill('Gateway watch');
  await page.getByRole('textbox', { name: 'E-mail address' }).fill('gateways@sample.test');
  await press(page, 'Add');
  await expect(page.getByText('gateways@sample.test')).toBeVisible();

  await page.getByRole('tab', { name: 'Shared alerts' }).click();
  await press(page, 'Add shared alert');
  await page.getByRole('textbox', { name: 'Name' }).fill('Gateway down');
  await press(page, 'Choose channels');
  await page.getByRole('checkbox', { name: 'Gateway watch' }).check();
  await press(page, 'Add');
  await page.getByRole('checkbox', { name: 'Device went offline' }).check();
  await press(page, 'Save');
  await expect(page.getByRole('switch', { name: 'Gateway down' })).toBeChecked();

  // Nothing else hangs on this one, so other tests find their devices as they were.
  await page.goto('/#/site/107001/devices?search=security%20gateway');
  await page.getByRole('link', { name: 'Security Gateway' }).click();
  await page.getByRole('tab', { name: 'Alerts' }).click();
  await press(page, 'Choose alerts');
  await press(page, 'Add: Gateway down');
  await expect(page.getByRole('button', { name: 'Remove: Gateway down' })).toBeVisible();
  await page.keyboard.press('Escape');

  // The id is read from the address that the link has led to: "device/20001" gives "20001".
  const deviceId = /device\/(\d+)/.exec(page.url())?.[1];
  const outage = `/sample/outages/107001/${deviceId}`;
  await page.request.post(outage);
  // The whole list is compared, so a second message or another recipient would fail here as well.
  expect(await toldOfOutages(page, deviceId)).toEqual(['Gateway watch']);
  // The outage is ended so that the one posted after snoozing is a new one.
  await page.request.delete(outage);

  await page.goto('/#/site/107001/alerts');
  await page.getByRole('switch', { name: 'Alerts of this site' }).click();
  await press(page, 'Snooze');
  await page.getByText('For a while').click();
  const hours = page.getByLabel('Hours');
  // One step up has to give 2, so the field is expected to start at 1.
  await hours.press('ArrowUp');
  await expect(hours).toHaveValue('2');
  await press(page, 'Snooze alerts');
  await expect(page.getByText('Snoozed')).toBeVisible();
  await page.request.post(outage);
  // This one name is still the message from before the snooze. A second "Gateway watch" would mean
  // that the snoozed site was reported after all.
  expect(await toldOfOutages(page, deviceId)).toEqual(['Gateway watch']);
  await page.request.delete(outage);
  expect(violations).toEqual([]);
});

test.describe('on a phone', () => {
  test.use({ hasTouch: true, isMobile: true, viewport: { width: 390, height: 844 } });

  test('the back button closes what is open, one after the other, and keeps the page', async ({
    page,
  }) => {
    await page.goto('/#/alerts?tab=contact_channels');
    await signIn(page, 'owner');
    await page.getByRole('tab', { name: 'Shared alerts' }).click();
    await press(page, 'Add shared alert');
    const name = page.getByRole('textbox', { name: 'Name' });
    await name.fill('Gateway down');
    await press(page, 'Choose channels');
    // The chooser lies over the form, so the count has to go from 2 to 1 to 0 with the two steps
    // back.
    await expect(page.getByRole('dialog')).toHaveCount(2);
    await page.goBack();
    await expect(page.getByRole('dialog')).toHaveCount(1);
    // Closing the chooser must leave the form below it mounted, with what was typed still in it.
    await expect(name).toHaveValue('Gateway down');
    await page.goBack();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // The tab is part of the page below the dialogs; seeing it shows that the second step back did
    // not leave that page.
    await expect(page.getByRole('tab', { name: 'Shared alerts' })).toBeVisible();
  });
});
