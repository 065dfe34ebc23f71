/*
 * Covers scripts from the ready-made gallery to the code editor. The first tests try a script on
 * devices and read its results; the later ones are about unsaved code, failed requests, two
 * writers and ended sessions. Several of them break single requests through `page.route` and lift
 * the block again, so its place among the steps matters. Typed lines such as `// mine` serve as
 * marks that show whose code is on the screen or in storage.
 */
import { expect } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

test('a ready-made script is tried on a device, fails, and is put right', async ({ page }) => {
  const violations = collectViolations(page);
  await page.goto('/#/integrations?tab=scripted_integrations');
  await signIn(page, 'owner');
  await page.getByRole('button', { name: /^See all/ }).click();
  // The list behind the dialog may have a search field with the same placeholder; the last one is
  // meant.
  await page.getByPlaceholder('Search name or description').last().fill('printer');
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /Printer supplies/ })
    .click();
  await page.getByRole('button', { name: 'Use this script' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Edit' }).click();
  await expect(page.getByRole('heading', { name: 'Printer supplies' })).toBeVisible();

  await page.getByRole('button', { name: 'Choose a device' }).click();
  await page.getByPlaceholder(/^Search by name/).fill('Label Printer');
  await page
    .getByRole('dialog')
    .getByText(/^Label Printer/)
    .first()
    .click();
  await expect(page.getByRole('radio', { name: /Label Printer/ }).first()).toBeChecked();
  await page.getByRole('button', { name: 'Done' }).click();

  const code = page.getByRole('textbox', { name: 'Code' });
  await code.click();
  // The keys lead to the end of the code and one line up, so the new statement is put before the
  // last line and not after it.
  await page.keyboard.press('Control+End');
  await page.keyboard.press('ArrowUp');
  // `trays.count` is undefined, so reading `all` from it fails while the script runs, not when it
  // is parsed.
  await page.keyboard.type('show("Trays", trays.count.all);\n');
  await page.getByRole('button', { name: 'Test Read the supplies' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(
    page.getByText(/cannot read property 'all' of undefined \(line \d+\)/),
  ).toBeVisible();

  // The click puts the cursor into the faulty line, and the shortcut turns that line into a
  // comment. The same test run must then bring readings.
  await code.getByText('trays.count.all').click();
  await page.keyboard.press('ControlOrMeta+/');
  await page.getByRole('button', { name: 'Test Read the supplies' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByRole('gridcell', { name: 'Black toner' })).toBeVisible();
  expect(violations).toEqual([]);
});

test('a ready-made script has its first readings on three devices', async ({ page }) => {
  const violations = collectViolations(page);
  await page.goto('/#/integrations?tab=scripted_integrations');
  await signIn(page, 'owner');
  await page.getByRole('button', { name: /^See all/ }).click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^Wi-Fi clients/ })
    .click();
  await page.getByRole('button', { name: 'Use this script' }).click();

  const devices = page.getByTestId('associate-devices-modal');
  await devices.getByPlaceholder(/^Search by name/).fill('Access Point');
  const added = devices.getByRole('button', { name: /^Remove from Access Point/ });
  // An added device changes its button from “Add to” to “Remove from”, so `first()` finds another
  // device in the next round. Waiting for the count before that keeps the loop from pressing the
  // same button twice.
  for (const count of [1, 2, 3]) {
    await devices
      .getByRole('button', { name: /^Add to Access Point/ })
      .first()
      .click();
    await expect(added).toHaveCount(count);
  }
  await devices.getByRole('button', { name: 'Close' }).last().click();

  const row = page.getByTestId('script-row').filter({ hasText: 'Wi-Fi clients' });
  await row.getByRole('button', { name: 'On 3 devices' }).click();
  // Other sites have devices of the same name.
  await page.getByTestId('open-remove-association-popup').first().click();
  const question = page.getByRole('dialog', { name: /^Remove Wi-Fi clients from/ });
  // The device alone would not be clear enough, so the question must end with something in
  // brackets after its name.
  await expect(question).toContainText(/from .*Access Point.* \(.+\)\?/);
  await question.getByRole('button', { name: 'Cancel' }).click();
  await page.getByTestId('open-device-details').last().click();
  // The pattern asks for a number behind the name; a row that has no reading yet does not pass.
  await expect(page.getByRole('row', { name: /^Clients \d+ / })).toBeVisible();
  await expect(page.getByRole('row', { name: /^5 GHz/ })).toBeVisible();

  await page.getByRole('button', { name: 'Remove Wi-Fi clients' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Remove' }).click();
  // A count of 0 covers the whole page, so the script must be gone from the device without a
  // reload.
  await expect(page.getByText('Wi-Fi clients')).toHaveCount(0);
  expect(violations).toEqual([]);
});

test('what is not saved survives the way back, and a second window shows what is stored', async ({
  page,
  context,
}) => {
  await page.goto('/#/integrations?tab=scripted_integrations');
  await signIn(page, 'owner');
  const row = page.getByRole('listitem').filter({ hasText: 'Certificate dates' });
  await row.getByRole('link', { name: 'Edit' }).click();
  const code = page.getByRole('textbox', { name: 'Code' });
  await code.click();
  await page.keyboard.type('// mine\n');
  await page.goBack();
  // Going back with unsaved code raises a question; cancelling it must leave both the screen and
  // the typed line in place.
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(code).toContainText('// mine');

  // `dispatchEvent` returns false once a listener has called `preventDefault` on a cancelable
  // event. True therefore means that the capital S, typed with Shift, is not taken for “save”.
  // Both modifier keys are set so that the check holds on any platform.
  const isLeftToBrowser = await page.evaluate(() => {
    const capital = { key: 'S', code: 'KeyS', ctrlKey: true, metaKey: true, cancelable: true };
    return document.dispatchEvent(new KeyboardEvent('keydown', capital));
  });
  expect(isLeftToBrowser).toBe(true);
  await page.keyboard.press('ControlOrMeta+s');
  await expect(page.getByText('Last saved: just now')).toBeVisible();
  // A page of the same context shares the sign-in but not the memory of the first, so the line can
  // only come from what is stored.
  const other = await context.newPage();
  await other.goto(page.url());
  await expect(other.getByRole('textbox', { name: 'Code' })).toContainText('// mine');
  await expect(other.getByTestId('run-code').first()).toBeInViewport({ ratio: 1 });

  // The code is saved now, so the same step back must lead to the list without a question.
  await page.goBack();
  await expect(row).toBeVisible();
});

test('an action is added once, even while the code can not be checked', async ({ page }) => {
  await page.goto('/#/integrations/custom-driver/5');
  await signIn(page, 'owner');
  await page.getByRole('button', { name: 'Add an action' }).click();
  const form = page.getByRole('dialog');
  await form.getByLabel('Description').fill('Starts the recording anew.');
  await form.getByTestId('action-label').fill('Start anew');
  // The check of the code fails from here on. The form must close all the same, as the action
  // itself is added.
  await page.route('**/inspection', (route) => route.abort());
  await form.getByRole('button', { name: 'Add' }).click();
  await expect(form).toHaveCount(0);

  await page.unroute('**/inspection');
  await page.getByText('The code could not be checked: try again').click();
  // Trying again repeats the check only; a count of 2 would mean that the action was added a
  // second time.
  await expect(page.getByRole('button', { name: 'Test Start anew' })).toHaveCount(1);
});

test('a value that was typed into a list is sent by the press on the button that it moves', async ({
  page,
}) => {
  await page.goto('/#/integrations/custom-driver/5');
  await signIn(page, 'owner');
  await page.getByText('Add a parameter').click();
  const popup = page.getByRole('dialog');
  await popup.getByLabel('Name in the code').fill('ports');
  await popup.getByText('List', { exact: true }).click();
  // The value is typed but not confirmed with Enter, so it is not yet an entry of the list.
  await popup.getByLabel('Usual value').fill('49');
  // Pressing the mouse takes the focus from the field, which can turn the value into an entry and
  // move the button. The 100 milliseconds between press and release give the page time for that,
  // and the click must still count.
  await popup.getByRole('button', { name: 'Add' }).last().click({ delay: 100 });
  await expect(popup).toBeHidden();
  await page.getByText('ports', { exact: true }).click();
  // The parameter is opened again to see what was stored: 49 has to be an entry of its own.
  await expect(popup.getByRole('button', { name: 'Remove 49' })).toBeVisible();
});

test('two people change the same code, and nobody overwrites the other without a word', async ({
  browser,
}) => {
  // Separate contexts keep the windows apart in storage too, so one learns of the other's change
  // through the service alone, although both sign in as the owner.
  const [one, other] = await Promise.all(
    [1, 2].map(async () => (await browser.newContext()).newPage()),
  );
  if (!one || !other) throw new Error('There are no two windows');
  // Both windows load the code before either changes it, and both leave the cursor at its
  // beginning, where the marks are typed.
  for (const page of [one, other]) {
    await page.goto('/#/integrations/custom-driver/5');
    await signIn(page, 'owner');
    await page.getByRole('textbox', { name: 'Code' }).click();
    await page.keyboard.press('ControlOrMeta+Home');
  }
  const code = other.getByRole('textbox', { name: 'Code' });
  const question = other.getByRole('dialog', { name: 'This code has changed' });
  // The message has to be in the document only, not in sight. Text goes in at the cursor, so
  // nothing may move the focus of this window between the calls.
  const saveFirst = async (text: string) => {
    await one.keyboard.type(text);
    await one.keyboard.press('ControlOrMeta+s');
    await expect(one.getByText('The code is saved')).toBeAttached();
  };

  await saveFirst('// of one\n');
  await other.keyboard.type('// of the other\n');
  await other.keyboard.press('ControlOrMeta+s');
  // The question shows the stored code, so the second writer sees what would be overwritten.
  await expect(question).toContainText('// of one');
  // Cancelling decides nothing: the own text stays and is not stored, which is why the next
  // attempt to save asks again.
  await question.getByRole('button', { name: 'Cancel' }).click();
  await expect(code).toContainText('// of the other');

  await other.keyboard.press('ControlOrMeta+s');
  // Taking the stored code drops the own line and makes both windows equal for the next round.
  await question.getByRole('button', { name: 'Take what is saved' }).click();
  await expect(code).toContainText('// of one');
  await expect(code).not.toContainText('// of the other');

  // Nothing was typed since: "Save" still replaces nothing that nobody has seen here.
  await saveFirst('// of one again\n');
  await other.getByRole('button', { name: 'Save' }).click();
  // Keeping the own code stores it over the newer version, so the line “of one again” has to
  // disappear from the service.
  await question.getByRole('button', { name: 'Keep mine' }).click();
  await expect(other.getByText('The code is saved')).toBeAttached();
  await one.reload();
  await expect(one.getByRole('textbox', { name: 'Code' })).toContainText('// of one');
  // The check above would pass for “// of one again” too, since it contains “// of one”. Only both
  // together show that the older text won.
  await expect(one.getByRole('textbox', { name: 'Code' })).not.toContainText('// of one again');
});

test('code that is stored without an answer is saved, and what was refused before is no longer told', async ({
  page,
}) => {
  await page.goto('/#/integrations/custom-driver/6');
  await signIn(page, 'owner');
  await page.getByRole('textbox', { name: 'Code' }).click();
  await page.keyboard.press('ControlOrMeta+Home');
  await page.keyboard.type('// mine\n');
  // One status for each attempt to save: the first is refused, the second stored without a proper
  // answer. Once the list is used up, `shift` gives undefined and requests go their normal way.
  const statuses = [500, 504];
  await page.route('**/custom-driver/6', async (route) => {
    // Only a PUT uses up a status, so reading the code works throughout and the page can find out
    // what is stored.
    const status = route.request().method() === 'PUT' ? statuses.shift() : undefined;
    if (!status) return route.fallback();
    // With 504 the request does reach the service before the page is told of a failure. With 500
    // it never gets there.
    if (status === 504) await route.fetch();
    await route.fulfill({ status });
  });
  const save = () => page.getByRole('button', { name: 'Save', exact: true }).click();
  await save();
  // The message of the first attempt must be seen here, or its absence after the second would
  // prove nothing.
  await expect(page.getByText('The code was not saved')).toBeVisible();
  await save();
  await expect(page.getByText('The code is saved')).toBeAttached();
  await expect(page.getByText('The code was not saved')).toBeHidden();
  // The reload drops what the editor holds, so the line must come from the service.
  await page.reload();
  await expect(page.getByRole('textbox', { name: 'Code' })).toContainText('// mine');
});

test('a sign-out asks before it loses code, and an ended session keeps it for its writer only', async ({
  page,
}) => {
  const address = '/#/integrations/custom-driver/5';
  const code = page.getByRole('textbox', { name: 'Code' });
  // The list of sites is awaited before the address is opened; otherwise the sign-in, still under
  // way, could lead away from it again.
  const signInAndReturn = async () => {
    await signIn(page, 'owner');
    await expect(page.getByRole('heading', { name: 'Sites' })).toBeVisible();
    await page.goto(address);
  };
  await page.goto(address);
  await signIn(page, 'owner');
  await code.click();
  await page.keyboard.press('ControlOrMeta+Home');
  await page.keyboard.type('// mine\n');
  await page.getByRole('button', { name: 'Sign out' }).click();
  const question = page.getByRole('dialog', { name: 'Sign out without saving?' });
  // Cancelling must keep the session as well as the text; the same question is expected again for
  // the next way out.
  await question.getByRole('button', { name: 'Cancel' }).click();
  // The welcome screen signs people out as well.
  await page.evaluate(() => location.assign('#/welcome'));
  await question.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(code).toContainText('// mine');

  // The service takes the key no longer.
  const refuse = /\/(user|token)-api\//;
  // Every call to these two services gets a 401 until the route is removed, so the attempt to save
  // is what brings up the end of the session.
  await page.route(refuse, (route) => route.fulfill({ status: 401 }));
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('dialog', { name: 'Your session has ended' }).getByText('OK').click();
  // Lifted before the next sign-in, which would be refused as well.
  await page.unroute(refuse);

  // Another person signs in at the same address. The editor has to be visible first, so that the
  // missing line is not due to a screen that is still loading.
  await signIn(page, 'deputy');
  await expect(code).toBeVisible();
  await expect(code).not.toContainText('// mine');
  await page.getByRole('button', { name: 'Sign out' }).click();
  await signInAndReturn();
  // The owner's unsaved line has outlived both the ended session and the other person's visit.
  await expect(code).toContainText('// mine');

  await page.getByRole('button', { name: 'Sign out' }).click();
  // This time the question is answered with yes, so the line is given up for good and must not
  // return with the next sign-in.
  await question.getByRole('button', { name: 'Sign out' }).click();
  await signInAndReturn();
  await expect(code).toBeVisible();
  await expect(code).not.toContainText('// mine');
});
