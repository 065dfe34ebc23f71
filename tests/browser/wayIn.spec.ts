/*
 * Walks through the ways into and out of the application in a browser: password, one-time code,
 * single sign-on, forgotten password, links, outages and sessions that end. Failures are staged
 * with `route`, and where a later step has to succeed, the route is taken away first. Sight of the
 * site list or of a site's heading is the usual proof that a start has finished. Within a test the
 * steps lean on the session, the history and the stored data that earlier steps left, so they
 * can't be reordered freely.
 */
import { expect, type Page } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

/** However long an answer takes, the page goes on waiting for it. */
const neverGiveUp = (page: Page) =>
  page.evaluate(() => {
    // The new signal belongs to a controller that nobody aborts. The change lives in the current
    // document only, so it has to be made after `goto` or `reload`, and is lost with the next one.
    AbortSignal.timeout = () => new AbortController().signal;
  });

test('a person signs in, opens a site, comes back after a reload and signs out', async ({
  page,
}) => {
  const violations = collectViolations(page);
  await page.goto('/');
  await signIn(page, 'owner');
  await expect(page.getByText('300 sites')).toBeVisible();

  await page.getByRole('searchbox').fill('Riverside Office');
  await page.getByRole('link', { name: 'Riverside Office' }).click();
  await expect(page.getByRole('heading', { name: 'Riverside Office' })).toBeVisible();
  await expect(page).toHaveTitle('Tarvex Pro - Dashboard');

  await page.reload();
  await expect(page.getByRole('heading', { name: 'Riverside Office' })).toBeVisible();

  // A service that does not answer holds nobody back, and nothing stays until it does.
  await page.route('**/key-api/**', () => {});
  // Has to come after the reload above, which brought back the browser's own timeout. The route
  // handler does nothing, so requests that match it stay pending for good.
  await neverGiveUp(page);
  await page.getByRole('button', { name: 'Sign out' }).click();
  await expect(page.getByRole('button', { name: 'Sign in' })).toBeVisible();
  await expect(page.getByText('Riverside Office')).toHaveCount(0);
  const left = () => page.evaluate(() => Object.keys(localStorage).join());
  // Polled, as the storage may be cleared only after the button is drawn. Names of entries are
  // compared, not their values, and in any case of letters: an entry called `apiKey` would fail
  // the test.
  await expect.poll(left).not.toMatch(/key|password|userId|token/i);
  expect(violations).toEqual([]);
});

test('a wrong password, a locked account and a service that is down each say so', async ({
  page,
}) => {
  await page.goto('/');
  await signIn(page, 'owner', 'wrong');
  await expect(page.getByRole('alert')).toContainText('wrong');
  // Ready to be typed anew.
  await expect(page.getByLabel('Password')).toBeFocused();
  await signIn(page, 'nobody');
  await expect(page.getByRole('alert')).toContainText('wrong');
  await signIn(page, 'locked');
  await expect(page.getByRole('alert')).toContainText('locked');

  // Here an answer comes, but with an error status. The `abort` further down lets no answer come
  // at all. The page has to tell the two apart: "not available" for the first, "connection" for
  // the second.
  await page.route('**/authentication*', (route) => route.fulfill({ status: 503 }));
  await signIn(page, 'owner');
  await expect(page.getByRole('alert')).toContainText('not available');
  await page.unroute('**/authentication*');

  await page.route('**/portal-api/**', (route) => route.abort());
  await signIn(page, 'owner');
  await expect(page.getByRole('alert')).toContainText('connection');
  await page.unroute('**/portal-api/**');

  // The same page is used on purpose: none of the failures above may leave the form unable to sign
  // in.
  await signIn(page, 'owner');
  await expect(page.getByText('300 sites')).toBeVisible();
});

test('a double click signs in like a single one', async ({ page }) => {
  await page.goto('/');
  await page.getByLabel('E-mail').fill('owner@sample.test');
  await page.getByLabel('Password').fill('sample');
  // Sends two clicks in quick succession, so the second may arrive while the first sign-in is
  // still under way.
  await page.getByRole('button', { name: 'Sign in' }).dblclick();
  await expect(page.getByText('300 sites')).toBeVisible();
});

/** What the list needs: each row can be asked only once the one before is answered. */
const ANSWERS_BEFORE_THE_LIST = [
  ['owner%40sample.test'],
  ['authentication'],
  ['key'],
  ['token'],
  ['71001'],
  [
    ...['feature', 'presentation', 'gui', 'accepted-conditions', 'country', 'region'],
    ...['event-profile', 'communication-channel', 'fetchUserAgentsStaticData'],
    ...['fetchUserAgentsDynamicData', 'fetchNotUsableUserAgents', 'fetchSiteBoxes'],
    'fetchSitePlaces',
  ],
];

test('six answers in a row at most stand between the press on "Sign in" and the list', async ({
  page,
}) => {
  await page.goto('/');
  await neverGiveUp(page);
  // Maps the name of each held request to the function that lets it go on. A name stays in the map
  // after its release.
  const asked = new Map<string, () => void>();
  await page.route(/-api\//, async (route) => {
    const request = route.request();
    // A GraphQL request is named after its operation, so a body with `query fetchSiteBoxes` gives
    // `fetchSiteBoxes`. Others go by the last part of their path, without the query string. The
    // path stays percent-encoded, hence `owner%40sample.test` in the first row.
    const query = /(?:query|mutation) (\w+)/.exec(request.postData() ?? '')?.[1];
    const name = query ?? new URL(request.url()).pathname.split('/').at(-1) ?? '';
    await new Promise<void>((resolve) => asked.set(name, resolve));
    await route.continue();
  });
  await signIn(page, 'owner');
  for (const row of ANSWERS_BEFORE_THE_LIST) {
    // Other requests may be pending too, but those in no row are never released, so the list can
    // appear only if it does not wait for them. If one request of a row needed the answer to
    // another of the same row, it would not be asked yet, and this poll would run out of time.
    await expect.poll(() => [...asked.keys()]).toEqual(expect.arrayContaining(row));
    for (const name of row) asked.get(name)?.();
  }
  await expect(page.getByText('300 sites')).toBeVisible();
});

test('an account with a second factor asks for its code', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'code');
  await page.getByLabel('One-time code').fill('000000');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await expect(page.getByRole('alert')).toContainText('not valid');
  // A refused code must leave the form in place, so that a second try needs no new password.
  await page.getByLabel('One-time code').fill('123456');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await expect(page.getByRole('navigation')).toBeVisible();
});

test('Back leads from a later step of the sign-in to the first, and after it past all of them', async ({
  page,
}) => {
  // Puts a known entry into the history before the application, which the last step back has to
  // reach.
  await page.goto('about:blank');
  await page.goto('/');
  await page.getByRole('button', { name: 'Forgot your password?' }).click();
  await page.getByRole('button', { name: 'Send the link' }).waitFor();
  await page.goBack();
  await signIn(page, 'code');
  await page.getByLabel('One-time code').waitFor();
  await page.goBack();
  // Nothing is typed again: after Back the first step must still hold the address and the
  // password.
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.getByLabel('One-time code').fill('123456');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await expect(page.getByText('300 sites')).toBeVisible();
  // One step back has to leave the application, so neither the steps of the sign-in nor the list
  // may have left an entry of their own behind.
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('a link to a site opens it after the sign-in', async ({ page }) => {
  // The site in the query has to win over the list that the hash names.
  await page.goto('/?agentid=107002&state=unknown#/sites');
  await signIn(page, 'owner');
  await expect(page.getByRole('heading', { name: 'Riverside Office' })).toBeVisible();
  await page.goto('/#/site/1');
  await expect(page.getByText('This site is not available')).toBeVisible();
});

test('who starts at a site that does not load is led home', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'owner');
  await page.getByText('300 sites').waitFor();
  // Set up only after the list is there, so that the sign-in itself is not disturbed.
  await page.route('**/agent/107002/**', (route) => route.fulfill({ status: 500 }));
  await page.goto('/#/site/107002');
  // Changing only the hash loads no new document; the reload makes the application start at this
  // site.
  await page.reload();
  await page.getByRole('dialog', { name: 'The site could not be opened' }).getByText('OK').click();
  await expect(page.getByText('300 sites')).toBeVisible();
  await expect(page).toHaveURL(/#\/sites$/);
});

test('single sign-on leads to where a link pointed, and leaves no key in the history', async ({
  page,
}) => {
  await page.goto('/#/site/107002');
  // The target of the link has to outlast a reload before anybody has signed in.
  await page.reload();
  const leave = async () => {
    await page.getByLabel('E-mail').fill('sso@sample.test');
    await page.getByRole('button', { name: 'Use single sign-on' }).click();
  };
  await leave();
  // A locator is looked up anew at each use, so this one serves both visits to that page.
  const goOn = page.getByRole('button', { name: 'Continue as sso@sample.test' });
  await expect(goOn).toBeVisible();
  // Whoever turns back halfway must find a form that works, so the whole way is gone a second
  // time.
  await page.goBack();
  await leave();
  await goOn.click();
  await expect(page.getByRole('heading', { name: 'Riverside Office' })).toBeVisible();
  await expect(page).toHaveURL(/#\/site\/107002$/);
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Riverside Office' })).toBeVisible();
  // The step back must not land on the address with `sso?` through which the sign-in returned.
  await page.goBack();
  await expect(page).not.toHaveURL(/sso\?/);
});

test('whoever acts as another user still does in a tab that a link opens', async ({ page }) => {
  await page.goto('/#/account');
  await page.reload();
  await signIn(page, 'owner');
  await page.getByRole('button', { name: 'Choose' }).click();
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'WebApp: minion@sample.test' }).click();
  const acting = await opened;
  const notice = { hasText: 'minion@sample.test' };
  // Closed here, the notice has to appear again in each new tab: that is how the test knows whom
  // the tab acts for.
  await acting.getByRole('dialog').filter(notice).getByText('OK').click();
  const link = acting.getByRole('link', { name: 'Inventory' });
  // Two ways to open a link in a new tab: a click with Ctrl or Command, and the middle button.
  for (const press of [
    () => link.click({ modifiers: ['ControlOrMeta'] }),
    () => link.click({ button: 'middle' }),
  ]) {
    // Listening starts before the press, or a tab that opens quickly would be missed.
    const opening = acting.context().waitForEvent('page');
    await press();
    const tab = await opening;
    await expect(tab).toHaveURL(/#\/inventory/);
    await expect(tab.getByRole('dialog').filter(notice)).toBeVisible();
    // The new tab has no reference to the one it came from, so it can't learn through `opener`
    // whom to act for.
    expect(await tab.evaluate(() => opener)).toBeNull();
  }
});

test.describe('in the phone app', () => {
  // Applies to this block alone; the tests outside keep the usual settings.
  test.use({ userAgent: 'TarvexTestBrowser', viewport: { width: 390, height: 844 } });

  test('single sign-on happens in a browser beside it, until given up', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('button', { name: 'Sign in' }).click();
    await page.getByLabel('E-mail').fill('sso@sample.test');
    const start = page.getByRole('button', { name: 'Use single sign-on' });
    let answer = () => {};
    const howItWent = '**/saml-api/v1/token/*';
    // Holds the first such request until `answer` is called. With `times: 1` the second attempt is
    // not held and gets its answer as usual.
    await page.route(
      howItWent,
      async (route) => {
        await new Promise<void>((resolve) => {
          answer = resolve;
        });
        await route.continue();
      },
      { times: 1 },
    );
    const question = page.waitForRequest(howItWent);
    await start.click();
    // Cancel has to come while this request is on its way, otherwise there would be no late answer
    // to test.
    await question;
    await page.getByRole('button', { name: 'Cancel' }).click();

    const opening = page.waitForEvent('popup');
    await start.click();
    // Despite its name this is the page of the popup, not Playwright's browser.
    const browser = await opening;
    await expect(page.getByText('Logging in...')).toBeVisible();
    // What the first attempt had asked is answered now, and leaves the second one alone.
    const isAnswered = (await question).response();
    answer();
    // The second attempt goes on only when the late answer is in. Otherwise it could finish first,
    // and the test would show nothing about the two meeting.
    await isAnswered;
    await browser.getByRole('button', { name: 'Continue as sso@sample.test' }).click();
    await expect(page.getByText('300 sites')).toBeVisible();
  });
});

test('a forgotten password is replaced by mail, unless the company signs people in', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Forgot your password?' }).click();
  const email = page.getByLabel('E-mail');
  const send = page.getByRole('button', { name: 'Send the link' });
  await email.fill('sso@sample.test');
  await send.click();
  await page.getByRole('dialog').filter({ hasText: 'single sign-on' }).getByText('OK').click();

  await email.fill('owner@sample.test');
  // Listened for before the press, as the request may leave at once. The address is one part of
  // the path, so its `@` is written as `%40`.
  const request = page.waitForRequest('**/user/owner%40sample.test/credentials');
  await send.click();
  expect((await request).postDataJSON()).toEqual({ password: '' });
  await page.getByRole('dialog', { name: 'Check your e-mail' }).getByRole('button').click();
  await expect(page.getByLabel('Password')).toBeVisible();
  // The address typed for the mail is carried over to the sign-in form.
  await expect(email).toHaveValue('owner@sample.test');
});

test('after an outage the stored session opens for its owner, and what was typed for others', async ({
  page,
}) => {
  await page.goto('/');
  await signIn(page, 'owner');
  await expect(page.getByText('300 sites')).toBeVisible();
  // In the first round the stored session belongs to the owner, who comes back to it. It is still
  // the owner's in the second, where `minion` signs in, so the title checked at the end must name
  // the person typed and not the one stored.
  for (const account of ['owner', 'minion']) {
    await page.route('**/token-api/**', (route) => route.fulfill({ status: 503 }));
    await page.reload();
    await page
      .getByRole('dialog', { name: 'The service is not available' })
      .getByText('OK')
      .click();
    // The service has to be back before the sign-in, which would meet the same outage otherwise.
    await page.unroute('**/token-api/**');
    // The stored session needs no password; what was typed does.
    await signIn(page, account, account === 'owner' ? '' : 'sample');
    await expect(page.getByTitle(`${account}@sample.test`)).toBeVisible();
  }
});

test('a failed start leads back to the address without a password; a sign-out reaches all tabs', async ({
  page,
  context,
}) => {
  await page.goto('/');
  await signIn(page, 'owner');
  await expect(page.getByText('300 sites')).toBeVisible();

  // A page of the same context shares its storage, so this tab starts with the session of the
  // first one.
  const other = await context.newPage();
  // Only this tab gets the error; the first one goes on undisturbed.
  await other.route('**/user-api/**/search', (route) => route.fulfill({ status: 500 }));
  await other.goto('/#/site/107002/devices');
  await other.getByRole('dialog').getByText('OK').click();
  await other.unrouteAll();
  await signIn(other, 'owner', '');
  await expect(other.getByRole('heading', { name: 'Riverside Office' })).toBeVisible();
  await expect(other).toHaveURL(/#\/site\/107002\/devices$/);

  await page.getByRole('button', { name: 'Sign out' }).click();
  await expect(other.getByRole('button', { name: 'Sign in' })).toBeVisible();
  await expect(other.getByText('Riverside Office')).toHaveCount(0);
  // A sign-out by choice must not raise a notice in the other tab, unlike a session that the
  // service ends.
  await expect(other.getByRole('dialog')).toHaveCount(0);
});

test('who is signed out by the service in the middle of work is told so in each tab, and goes on there', async ({
  page,
  context,
}) => {
  // Has to come before the page loads, so that its timers run on the clock that is moved forward
  // later.
  await page.clock.install();
  await page.goto('/');
  await signIn(page, 'owner');
  await page.getByRole('searchbox').fill('Riverside Office');
  // Waits until the search is in the address. The pattern takes the space in either spelling, `+`
  // or `%20`.
  await expect(page).toHaveURL(/search=Riverside.+Office/);
  const other = await context.newPage();
  await other.goto('/#/site/107002/devices');
  await expect(other.getByRole('heading', { name: 'Riverside Office' })).toBeVisible();

  const refuse = /\/(user|token)-api\//;
  // Only the first tab is refused; the second has to hear of the end all the same.
  await page.route(refuse, (route) => route.fulfill({ status: 401 }));
  // When the list asks for news.
  await page.clock.fastForward('01:00');
  // Both clicks are started before either is awaited, so the notices may come in any order.
  const endings = [page, other].map((tab) =>
    tab.getByRole('dialog', { name: 'Your session has ended' }).getByText('OK').click(),
  );
  await Promise.all(endings);
  await expect(other).toHaveURL(/#\/site\/107002\/devices$/);
  await page.unroute(refuse);
  await signIn(page, 'owner');
  await expect(page.getByRole('searchbox')).toHaveValue('Riverside Office');
  await expect(page.getByRole('link', { name: 'Riverside Office' })).toBeVisible();
  // One sign-in is enough for both.
  await expect(other.getByRole('heading', { name: 'Riverside Office' })).toBeVisible();
});
