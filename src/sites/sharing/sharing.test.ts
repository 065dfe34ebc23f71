/*
 * Drives the sharing pages through the whole application, from clicks to what the screen shows. A
 * test opens the application at an address and, where it needs to, changes the records of the
 * sample service behind it or orders failures there. Results are awaited on the screen, since
 * answers arrive later than the clicks.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { holdAnswers } from '../../../tests/support/holdAnswers';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const person = userEvent.setup();
/**
 * Waits for the button, so it can follow a step that is still loading. It fails if two buttons
 * match.
 */
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));
/**
 * Looks the switch up anew at each call, so no element from before a re-render is read.
 */
const toggle = (name: string) => screen.findByRole<HTMLInputElement>('switch', { name });

afterEach(() => inject('userService').logout());

it('a guest is invited, or one reads why not, and is removed once the service agrees', async () => {
  const service = await openApplication('owner', `/site/${SITE}/sharing`, { sites: 1 });
  const invite = async (address: string) => {
    await person.type(await screen.findByLabelText('E-mail address'), address);
    // Searched within the dialog because the page behind it has an Invite button, too.
    await person.click(within(screen.getByRole('dialog')).getByRole('button', { name: 'Invite' }));
  };

  // What a colleague has done meanwhile shows after a refusal, too.
  const endElsewhere = (name: string) => service.records.accesses.get(SITE).delete(name);
  // Only rows of the list count; the same address may also stand in a dialog.
  const isUnlisted = (name: string) =>
    waitFor(() => expect(screen.queryByText(name, { selector: 'li *' })).toBeNull());

  await screen.findByText('sam@brightwire.test', { selector: 'li *' });
  // It has its own place among the support teams.
  expect(screen.queryByText('desk@northline.test')).toBeNull();
  await press('Invite');
  await invite('lena@doorworks.test');
  await screen.findByText('has already been invited');
  await press('Try a different e-mail');
  await invite('nobody@nowhere.test');
  await screen.findByText(/Only people who have an account/);
  await press('Try a different e-mail');
  // Changes the records of the service alone. The row can only vanish if the list is read again
  // after the refusal that follows.
  endElsewhere('sam@brightwire.test');
  await invite('minion@sample.test');
  await screen.findByText(/takes no invitations/);
  await isUnlisted('sam@brightwire.test');
  await press('Try a different e-mail');
  await invite('newcomer@sample.test');
  await screen.findByText('newcomer@sample.test', { selector: 'li *' });

  endElsewhere('newcomer@sample.test');
  // Fails one removal, so the second try below gets through.
  service.records.failures.push({ path: '/agent/access', method: 'DELETE', status: 500, times: 1 });
  await press('Remove lena@doorworks.test');
  await press('Yes, remove');
  await screen.findByText('The guest was not removed');
  // The failed removal has to bring a fresh list as well, without the guest who was ended
  // elsewhere.
  await isUnlisted('newcomer@sample.test');
  await press('Remove lena@doorworks.test');
  await press('Yes, remove');
  await waitFor(() => expect(screen.queryByText('lena@doorworks.test')).toBeNull());
});

// One name from each kind of switch: Tarvex is a support team, Yealink a manufacturer. Their
// buttons for stopping are worded differently.
it.each([
  ['Tarvex', 'Share with Tarvex', 'Stop sharing with Tarvex'],
  ['Yealink', 'Share with Yealink', 'Stop sharing'],
])(
  'the support of %s is let in once the owner is sure and the service agrees',
  async (name, share, stop) => {
    const service = await openApplication('owner', `/site/${SITE}/sharing`, { sites: 1 });
    await person.click(await toggle(name));
    // Backing out of the question must leave the switch off.
    await press('Cancel');
    await waitFor(async () => expect((await toggle(name)).checked).toBe(false));

    service.records.failures.push({ path: '/agent/access', method: 'POST', status: 500, times: 1 });
    await person.click(await toggle(name));
    await press(share);
    await screen.findByText('Ordered failure');
    // The refused grant must not leave the switch on.
    expect((await toggle(name)).checked).toBe(false);

    await person.click(await toggle(name));
    await press(share);
    await waitFor(async () => expect((await toggle(name)).checked).toBe(true));
    // Only a manufacturer brings a notice after the grant, which has to be closed. The hint counts
    // from the start of the current minute, so 3 hours and up to 59 seconds are left, which is
    // rounded down to 180 minutes: "3 hrs".
    if (name === 'Yealink') {
      await press('OK');
      await screen.findByText('Full access, 3 hrs left');
    }

    await person.click(await toggle(name));
    await press(stop);
    await waitFor(async () => expect((await toggle(name)).checked).toBe(false));
  },
);

it('the support of makers can be let in while the answer about teams keeps people waiting', async () => {
  await openApplication('owner', `/site/${SITE}`, { sites: 1 });
  const people = await screen.findByRole('link', { name: 'People' });
  // Held back before the click, so the page opens with the question about teams unanswered.
  const letGo = holdAnswers('/support-team');
  await person.click(people);
  expect(await toggle('Yealink')).toBeDefined();
  // Checked after Yealink has appeared; earlier, a missing switch would only mean that the page
  // wasn't there yet.
  expect(screen.queryByRole('switch', { name: 'Tarvex' })).toBeNull();
  await letGo();
  expect(await toggle('Tarvex')).toBeDefined();
});

it('others open its questions, each of them once a visit', async () => {
  const order = { agentId: SITE };
  await openApplication('owner', '/', { sites: 1 });
  // Listens before the navigation starts, or the event could pass unheard.
  const ready = new Promise((resolve) => rootScope.$on('OwnerReady', resolve));
  await inject('router').stateService.go('app.agent.collaboration_owner', order);
  expect(await ready).toEqual(order);

  // Names another site, so it must open nothing here.
  rootScope.$broadcast('OpenShareWithTarvexPopup', { agentId: 1 });
  rootScope.$broadcast('OpenShareWithTarvexPopup', order);
  await press('Share with Tarvex');
  await waitFor(async () => expect((await toggle('Tarvex')).checked).toBe(true));
  rootScope.$broadcast('OpenManageTeamPopup', order);
  await press('Cancel');
  // Asked for a second time in the same visit, this must stay without effect. The invitation that
  // follows is then the one dialog on the screen.
  rootScope.$broadcast('OpenManageTeamPopup', order);
  rootScope.$broadcast('OpenInviteAGuestPopup', order);
  await screen.findByLabelText('E-mail address');
  expect(screen.getAllByRole('dialog')).toHaveLength(1);
});

it('an offered site is among the own ones once it was accepted', async () => {
  const service = await openApplication('owner', '/shared-with-you', { sites: 1 });
  // Picks the sites proposed to the signed-in owner. The test needs two: one to accept and one to
  // decline.
  const offered = [...service.records.sites.values()].filter(
    ({ access_right }) =>
      access_right.status === 'PROPOSED' && access_right.target_user_id === 71_001,
  );
  const [first, second] = offered.map((site) => site.display_name);
  service.records.failures.push({
    path: '/access_right',
    status: 409,
    body: { error: { code: 'CANNOT_COLLABORATE' } },
    times: 1,
  });
  // First of three tries at the same site: a refusal with 409, one with 403, and at last a
  // success. The site has to stay on offer after each refusal.
  await press(`Answer about ${first}`);
  await press('Accept');
  await screen.findByText('You have all the sites that you may have');
  await press('OK');

  // The general "Forbidden" doesn't say what has not happened.
  const withdrawn = { error: { code: 'FORBIDDEN', description: 'Not offered any more' } };
  service.records.failures.push({
    path: '/access_right',
    status: 403,
    body: withdrawn,
    times: 1,
  });
  await press(`Answer about ${first}`);
  await press('Accept');
  await screen.findByText(/^Unable to complete the request/);
  await press('OK');

  // Esc is no answer.
  await press(`Answer about ${second}`);
  await person.keyboard('{Escape}');
  // The button is still there, so closing the dialog with Esc has left the offer open.
  await press(`Answer about ${second}`);
  await press('Decline');
  await waitFor(() => expect(screen.queryByText(second ?? '')).toBeNull());
  await press(`Answer about ${first}`);
  await press('Accept');
  // Accepting leads on to the list of sites, where the new one must have its link.
  await waitFor(() => expect(location.hash).toMatch(/^#\/sites/));
  await screen.findByRole('link', { name: new RegExp(first ?? '') });
});

it('a guest leaves a site, which is gone even if the sites can not be read again', async () => {
  const SHARED = 107_014;
  const service = await openApplication('owner', `/site/${SHARED}/your-access`, { sites: 14 });
  // A failed leave must say that the site is still there, and must allow another try.
  service.records.failures.push({ path: '/access_right', status: 500, times: 1 });
  await press('Leave this site');
  await press('Yes, Remove');
  await screen.findByText('You still have the site');
  // Reading the sites is made to fail, so the site has to vanish without the help of a fresh list.
  service.records.failures.push({ path: '/search', status: 500 });
  await press('Leave this site');
  await press('Yes, Remove');
  await waitFor(() => expect(location.hash).toMatch(/^#\/sites/));
  await waitFor(() => expect(inject('agentService').getAgent(SHARED)).toBeUndefined());
  // The back button may lead there once more, which is no news.
  location.hash = `/site/${SHARED}`;
  await waitFor(() => expect(location.hash).toMatch(/^#\/sites/));
  expect(screen.queryByRole('dialog')).toBeNull();
});

it('nobody is asked to leave a site of their own', async () => {
  await openApplication('owner', `/site/${SITE}/your-access`, { sites: 1 });
  // Awaited first, so the missing button below isn't just a page that is still loading.
  await screen.findByText('This site belongs to your own account');
  expect(screen.queryByRole('button', { name: 'Leave this site' })).toBeNull();
});

it('a guest from whom the site was taken meanwhile has left it, too', async () => {
  const service = await openApplication('owner', '/site/107014/your-access', { sites: 14 });
  // Not found means that the access is gone already, so leaving ends as it does after a success:
  // at the list of sites.
  service.records.failures.push({ path: '/access_right', status: 404, times: 1 });
  await press('Leave this site');
  await press('Yes, Remove');
  await waitFor(() => expect(location.hash).toMatch(/^#\/sites/));
});
