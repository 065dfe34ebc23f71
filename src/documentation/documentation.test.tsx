/*
 * Drives the documentation screens inside the whole application, against a sample service whose
 * records the tests read and change directly. A record that is changed between opening a dialog
 * and confirming it plays the part of a colleague. Entries in `records.failures` make single
 * requests fail, `holdAnswers` keeps requests pending, and `loseAnswer` lets a write succeed
 * unheard. The order of these steps within a test matters: set too early, the screen would already
 * show the change, and too late, the request would be through.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import {
  agentAssetHandler,
  externalIntegrationOrganizationAssetHandler,
} from '@/requests/integrations/documentationAssetHandlers';
import { OWNER_ID } from '../../sample-service/accounts/people';
import { holdAnswers } from '../../tests/support/holdAnswers';
import { loseAnswer } from '../../tests/support/loseAnswer';
import { openApplication } from '../../tests/support/openApplication';

/**
 * The site whose row is named Harbour Clinic.
 */
const SITE = 107_001;
const person = userEvent.setup();
/**
 * Waits for the button, so it may follow a step that still loads. It fails if two buttons fit the
 * name.
 */
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));

/**
 * The address may carry a path or a tab after the system.
 */
const open = async (address: string) => {
  const service = await openApplication('owner', `/documentation/${address}`, {
    sites: 8,
    devices: 40,
    isCalm: true,
  });
  // These are the records of IT Glue whatever address is opened; the Syncro test fetches its own.
  const system = service.records.documentation.get(OWNER_ID).get('itglue');
  // One record of another kind among those of the other system.
  const odd = { uid: 'odd', name: { first: 'Odd' } } as never;
  // Its name is an object where a string belongs. It stands among the assets of one organization
  // and among the organizations, so both lists have to cope with it.
  system.organizations.get('501')?.assets.set('odd', odd);
  system.organizations.set('odd', odd);
  return { ...service, system };
};
/**
 * Bound to the element found at that moment. Once the row has been drawn anew, it has to be looked
 * up again.
 */
const row = async (name: string) =>
  within((await screen.findByText(name)).closest('[data-testid=agent-row]') as HTMLElement);

// Each test opens the application anew, and so must not find the last one signed in.
afterEach(() => inject('userService').logout());

it('a refused key leaves the form as it is; another one leads to the sites, and back once removed', async () => {
  const { records } = await open('syncro');
  await person.type(await screen.findByLabelText(/Address/), 'https://a.test');
  await person.type(screen.getByLabelText(/API token/), 'wrong');
  await press('Connect');
  await screen.findByText('Syncro MSP does not take this token');
  await press('OK');
  // The refusal must not empty the form: just the token is typed again, and the address of the
  // first try is used.
  expect(screen.getByLabelText(/Address/)).toHaveProperty('value', 'https://a.test');
  await person.clear(screen.getByLabelText(/API token/));
  await person.type(screen.getByLabelText(/API token/), 'sample');
  await press('Connect');
  await person.click(await screen.findByRole('tab', { name: 'Connection' }));
  await screen.findByText('https://a.test');
  // The token has no stored value, so the card shows the mask in its place.
  screen.getByText('*'.repeat(17));
  await press('Remove the connection');
  await person.click(await screen.findByTestId('confirm-delete-conf'));

  // A colleague is faster: the screen turns to what is there, and says so.
  await person.type(await screen.findByLabelText(/API token/), 'sample');
  await person.type(screen.getByLabelText(/Address/), 'https://b.test');
  const syncro = records.documentation.get(OWNER_ID).get('syncromsp-doc');
  // Set while the form is filled in but not yet sent, so that Connect meets a connection which the
  // screen doesn't know.
  syncro.connection = { id: 2, url: 'https://theirs.test' };
  await press('Connect');
  await screen.findByText('https://theirs.test');
  await screen.findByText(/^Syncro MSP has been connected in the meantime/);

  // Nobody ends a connection that they have not seen, whatever its number.
  syncro.connection = { id: 2, url: 'https://latest.test' };
  await press('Remove the connection');
  await person.click(await screen.findByTestId('confirm-delete-conf'));
  // The refused removal has loaded the newer address into the card. The second removal then ends
  // what has been seen, and goes through.
  await screen.findByText('https://latest.test');
  expect(syncro.connection).toBeTruthy();
  await press('Remove the connection');
  await person.click(await screen.findByTestId('confirm-delete-conf'));
  await screen.findByLabelText(/API token/);
});

it('links a site, and names the syncs that did not start', async () => {
  const { records, system } = await open('it-glue');
  // The last linked site. The slice may be empty as far as the types know, hence the fallbacks to
  // 0 below.
  const [siteId] = [...system.links.keys()].slice(-1);
  const name = records.sites.get(siteId ?? 0)?.display_name ?? '';
  await person.click((await row(name)).getByRole('button', { name: `Remove the link of ${name}` }));
  await press('Yes, remove');
  await person.click(await (await row(name)).findByRole('button', { name: /^Link to an/ }));
  // Written in lower case, to show that the search doesn't mind the case.
  await person.type(await screen.findByPlaceholderText('Search by name'), 'kestrel');
  // Waits until the search has taken effect, with one radio left.
  await waitFor(() => expect(screen.getAllByRole('radio')).toHaveLength(1));
  await person.click(screen.getByRole('radio', { name: 'Kestrel Hotels' }));
  await press('Link');
  await (await row(name)).findByText('Kestrel Hotels');
  // Looks past the screen, into what the service has stored.
  expect(system.links.get(siteId ?? 0)?.uid).toBe('502');

  // Another organization ends all matches, so nobody replaces what a colleague has just chosen.
  const known = system.links.get(siteId ?? 0);
  await person.click((await row(name)).getByRole('button', { name: 'Kestrel Hotels' }));
  await person.type(await screen.findByPlaceholderText('Search by name'), 'delta log');
  await person.click(await screen.findByRole('radio', { name: 'Delta Logistics' }));
  // Changes the stored link in place while the dialog still believes in the earlier organization.
  if (known) known.uid = '503';
  await press('Link');
  await screen.findByText(/This has changed in the meantime/);
  await screen.findByText(
    RegExp(`^${name} is linked with ${system.organizations.get('503')?.name}`),
  );
  // The refused write has left the colleague's choice alone.
  expect(known?.uid).toBe('503');
  // The dialog now names the colleague's organization, so the same press replaces a link that has
  // been seen.
  await press('Link');
  await (await row(name)).findByText('Delta Logistics');

  // One sync fails, once. With 6 linked sites, 5 syncs would start and one would be named as not
  // started.
  records.failures.push({ path: `/agent/${siteId}/organization/sync`, status: 500, times: 1 });
  await person.click(screen.getByRole('checkbox', { name: /all/i }));
  await press(/^Sync \d+ sites/);
  await press('Overwrite IT Glue with what stands here');
  await screen.findByText('A sync was not started');
  // The plural is optional in the pattern, since a single sync is told in the singular.
  await screen.findByText(RegExp(`^${system.links.size - 1} syncs? started$`));
  expect(await screen.findAllByText('In progress')).toHaveLength(system.links.size - 1);
});

it('counts the matches of a site once for each visit, however often its row is drawn', async () => {
  const { system } = await open('it-glue');
  // Rows are drawn anew meanwhile, so each look begins with the row.
  const matched = () =>
    waitFor(async () =>
      (await row('Harbour Clinic')).getByText(/matched$/, { selector: '[data-testid]' }),
    );
  const before = (await matched()).textContent;
  // Spied on after the first count has arrived, so that one is not held against the test.
  const count = vi.spyOn(agentAssetHandler, 'getEntitiesCount');
  await person.click(screen.getByRole('button', { name: /^Not linked/ }));
  // The row has to be gone first; otherwise it would not be drawn anew under All.
  await waitFor(() => expect(screen.queryByText('Harbour Clinic')).toBeNull());
  await person.click(screen.getByRole('button', { name: /^All/ }));
  await matched();
  expect(count).not.toHaveBeenCalled();

  // A colleague goes on meanwhile.
  const matches = system.matches.get(SITE);
  // One match fewer on the service, while the screen still holds the old count.
  matches.delete([...matches.keys()][0] as number);
  // Leaving the tab and coming back is a new visit, and so the count is read again.
  await person.click(screen.getByRole('tab', { name: 'Fields' }));
  await person.click(screen.getByRole('tab', { name: 'Sites' }));
  await waitFor(async () => expect((await matched()).textContent).not.toBe(before));
});

it('a location that a colleague has chosen since shows before it is replaced', async () => {
  const { system } = await open('it-glue');
  const link = system.links.get(SITE) as NonNullable<ReturnType<typeof system.links.get>>;
  // The first location is stored at the start, the second is what the user wants, and the third is
  // what the colleague picks.
  const [first, second, third] = system.organizations.get(link.uid)?.locations ?? [];
  link.location_uid = first?.uid ?? '';
  // Hides the global `location` for the rest of this test. It is used again after saving, so the
  // cell has to outlive its new content.
  const location = within(await (await row('Harbour Clinic')).findByTestId('location-row'));
  await person.click(await location.findByRole('button'));
  await person.click(await screen.findByRole('radio', { name: second?.name ?? '' }));
  // Comes after the user's tick and before Save, which makes the save meet a location that was not
  // on the screen.
  link.location_uid = third?.uid ?? '';
  await press('Save');
  await screen.findByText(/This has changed in the meantime/);
  const stored = screen.getByRole('radio', { name: third?.name ?? '' });
  // The dialog gives up the user's tick for what is stored, so the second location has to be
  // ticked again before the next save.
  await waitFor(() => expect(stored).toHaveProperty('checked', true));
  expect(link.location_uid).toBe(third?.uid);
  await person.click(screen.getByRole('radio', { name: second?.name ?? '' }));
  await press('Save');
  await location.findByRole('button', { name: second?.name ?? '' });
  expect(link.location_uid).toBe(second?.uid);

  // Nor does anybody end a link that they have not seen.
  link.uid = '503';
  await press('Remove the link of Harbour Clinic');
  await press('Yes, remove');
  await screen.findByText('The link was not removed');
  expect(system.links.get(SITE)?.uid).toBe('503');
});

it('whoever only oversees sites is led to them', async () => {
  // Opened without `open`, because that signs in the owner.
  await openApplication('director', '/documentation/it-glue', { sites: 8, isCalm: true });
  await waitFor(() => expect(location.hash).toMatch(/^#\/sites/));
});

it('a refused automatic sync stays as it was', async () => {
  const { records, system } = await open('it-glue');
  const toggle = () => screen.findByRole('switch', { name: 'Sync Harbour Clinic by itself' });
  // Taken from the service before the click, as the value to which the switch has to return.
  const before = system.links.get(SITE)?.auto_sync;
  records.failures.push({ path: '/sync/auto', status: 500, times: 1 });
  await person.click(await toggle());
  await person.click(await screen.findByTestId('set-auto-sync'));
  await screen.findByText('The automatic sync was not changed');
  // The switch may show the new value for a moment, so this waits for it to come back.
  await waitFor(async () => expect(await toggle()).toHaveProperty('checked', before));
});

it('fields turn round where they may, once they are on', async () => {
  const { records, system } = await open('it-glue?tab=fields');
  const field = async (name: string) =>
    within((await screen.findByText(name)).closest('tr') as HTMLElement);
  // The row named Location is the field `room` in the records.
  const direction = () => system.fields.find((one) => one.tarvex_field === 'room')?.sync_direction;
  // A field with a fixed direction has no button at all.
  expect((await field('MAC address')).queryByRole('button')).toBeNull();

  // The button names the direction that holds now, and pressing it turns that round.
  await person.click((await field('Location')).getByRole('button', { name: 'To IT Glue' }));
  await (await field('Location')).findByRole('button', { name: 'From IT Glue' });
  expect(direction()).toBe('DOC_SYSTEM_2_TARVEX');

  // Limited to PUT, so that reading the fields still works and just the change fails.
  records.failures.push({ path: '/field-mapping', method: 'PUT', status: 500, times: 1 });
  await person.click((await field('Location')).getByRole('button', { name: 'From IT Glue' }));
  await screen.findByText('The field was not changed');
  (await field('Location')).getByRole('button', { name: 'From IT Glue' });

  // A colleague has switched it off since.
  const make = system.fields.find((one) => one.tarvex_field === 'make');
  // The screen still takes the field for switched on, so it lets the direction be changed.
  Object.assign(make ?? {}, { enabled: false });
  await person.click((await field('make')).getByRole('button', { name: 'To IT Glue' }));
  await (await field('make')).findByRole('button', { name: 'From IT Glue' });
  // The direction is written without the stale `enabled` of the screen: the field stays off, as
  // the colleague left it.
  expect(make).toMatchObject({ enabled: false, sync_direction: 'DOC_SYSTEM_2_TARVEX' });

  // This one is off from the start, and the screen asks to switch it on first.
  await person.click((await field('type')).getByRole('button', { name: 'To IT Glue' }));
  await screen.findByText('This field is off');
});

it('assets that are made while the list of all is being read do not begin it anew', async () => {
  await open('it-glue');
  const read = vi.spyOn(externalIntegrationOrganizationAssetHandler, 'getAssets');
  // Has to come before the screen opens, so that the list of all assets is still on its way when
  // the new ones are made.
  const release = holdAnswers('/asset?');
  location.hash = `/documentation/it-glue/site/${SITE}`;
  await press(/^Unmatched/);
  await person.click(await screen.findByRole('checkbox', { name: /Select all/ }));
  await press('Show details');
  await person.click(await screen.findByTestId('create-assets'));
  // Forgets the reads that opening the screen has caused; those after the creation are what
  // counts.
  read.mockClear();
  await press('Yes, create');
  await screen.findByText(/^\d+ devices matched/);
  expect(read).not.toHaveBeenCalled();
  // Lets the held answers go before the test ends.
  await release();
});

it('creates assets for the ticked devices that have none, and keeps ticked what was refused', async () => {
  const { records, system } = await open(`it-glue/site/${SITE}`);
  await press(/^Matched/);
  await screen.findByText('The configuration was deleted');
  await screen.findByText('Unable to retrieve data');
  await press(/^All devices/i);
  const matches = system.matches.get(SITE);
  // The devices without a match, taken before anything is changed. The counts below are derived
  // from this list.
  const free = [...records.devices.of(SITE).values()].filter(({ id }) => !matches.has(id));

  // A configuration that a colleague has given to another device since is not taken away.
  const [choose] = await screen.findAllByRole('button', { name: /^Choose a configuration: / });
  await person.click(choose as HTMLElement);
  const wanted = await screen.findByRole('radio', { name: /^HC Camera 2/ });
  await person.click(wanted);
  // The id of a radio ends in the uid of its asset: 'asset-77' would give '77'. Device 1 thereby
  // gets the very configuration that is about to be chosen.
  matches.set(1, wanted.id.split('-').at(-1) ?? '');
  await press('Match');
  await screen.findByText(/This has changed in the meantime/);
  // Taken back, or the counts of matches below would be off by one.
  matches.delete(1);
  await press('Cancel');
  const [refused] = free;
  // The first free device is refused once, so a second try can succeed.
  records.failures.push({ path: `/device/${refused?.id}/asset`, status: 500, times: 1 });

  await person.click(await screen.findByRole('checkbox', { name: /Select all/ }));
  await press('Show details');
  const create = () => screen.findByTestId('create-assets');
  // Expects more than one free device, since a single one would read 'Create 1 configuration'.
  expect((await create()).textContent).toBe(`Create ${free.length} configurations`);
  expect((await screen.findByTestId('remove-match')).textContent).toBe(
    `Remove ${matches.size} matches`,
  );
  await person.click(await create());
  // A colleague has matched one since: it gets no second configuration.
  const theirs = free.at(-1)?.id ?? 0;
  // Comes after the selection was confirmed as free, so the run itself has to notice it.
  matches.set(theirs, 'odd');
  // Keeps the run at 0 while leaving, signing out and coming back are tried.
  const release = holdAnswers('/asset/binding');
  await press('Yes, create');
  await screen.findAllByText(`Changing matches: 0 of ${free.length}`);
  // It goes on elsewhere, a reload or a sign-out would end it, and whoever comes back sees how far it is.
  expect(dispatchEvent(new Event('beforeunload', { cancelable: true }))).toBe(false);
  await press('Sign out');
  await screen.findByText(/The rest will not be done/);
  await press('Cancel');
  await person.click(screen.getByRole('link', { name: 'IT Glue' }));
  // The screen has written its tab into the address.
  await waitFor(() => expect(location.hash).toContain('it-glue?tab='));
  await row('Harbour Clinic');
  location.hash = `/documentation/it-glue/site/${SITE}`;
  await screen.findByText(`Changing matches: 0 of ${free.length}`);
  release();
  await screen.findByText('1 device was matched already');
  expect(matches.get(theirs)).toBe('odd');
  // Every device but the refused one has a match now, the colleague's included: 39 of 40.
  expect(matches.size).toBe(records.devices.of(SITE).size - 1);
  // `dispatchEvent` gives false if a listener has cancelled the event, as during the run, and true
  // now that nothing holds a reload back.
  expect(dispatchEvent(new Event('beforeunload', { cancelable: true }))).toBe(true);
  await person.click(await screen.findByRole('checkbox', { name: /Select all/ }));
  await press('Show details');
  await waitFor(async () => expect((await create()).textContent).toBe('Create 1 configuration'));
  await person.click(await create());
  // It gets its configuration, though nobody hears so.
  loseAnswer('POST', `/device/${refused?.id}/asset`);
  await press('Yes, create');
  // The first of these notices is about the colleague's match, the second about the device whose
  // answer was lost: its match is found on looking again.
  await waitFor(() => expect(screen.getAllByText('1 device was matched already')).toHaveLength(2));
  // This is still the notice of the first try.
  expect(screen.getAllByText('1 device was not matched')).toHaveLength(1);
  expect(matches.size).toBe(records.devices.of(SITE).size);

  // Nobody replaces a match that they have not seen.
  const { assets } = system.organizations.get(system.links.get(SITE)?.uid ?? '') ?? {};
  // Goes from the name of an asset back to the pair of device id and asset uid.
  const ofName = (name: string) => [...matches].find(([, uid]) => assets?.get(uid)?.name === name);
  const [own = 0] = ofName('HC Access Point') ?? [];
  await press(/^All devices/i);
  await press('HC Access Point');
  await person.click(await screen.findByRole('radio', { name: /^HC Camera 2/ }));
  // Changed while the dialog is open, so Match would replace something unseen.
  matches.set(own, 'odd');
  await press('Match');
  await screen.findByText(/This has changed in the meantime/);
  expect(matches.get(own)).toBe('odd');
  await press('Cancel');

  // Nor does anybody end one.
  await person.click(await screen.findByRole('checkbox', { name: /Select all/ }));
  await press('Show details');
  await person.click(await screen.findByTestId('remove-match'));
  // Changed once more between the question and the answer, which makes this one match differ from
  // what was to be removed.
  matches.set(own, 'newer');
  await press('Yes, remove');
  // All 40 matches were ticked: 39 are as they were seen, and the changed one is refused.
  await screen.findAllByText('39 matches removed, 1 refused');
  // What is left is the colleague's match, with the colleague's uid.
  expect([...matches]).toEqual([[own, 'newer']]);
});
