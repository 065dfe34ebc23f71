/*
 * Runs the organizations tab inside the whole application, from the clicks of a person down to the
 * records behind the service. Each test opens the application as an owner and gets those records
 * back. It changes them directly to play a colleague, and reads them to see what was really
 * written. The helpers find buttons and rows by their accessible names and wait for them to
 * appear.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

/**
 * One simulated person serves all the tests.
 */
const person = userEvent.setup();

// Ends the session after each test, so that the next one logs in anew.
afterEach(() => inject('userService').logout());

const open = () => openApplication('owner', '/inventory?tab=organizations', { sites: 40 });
/**
 * Waits for the button, so it can follow a step that is still running. It fails if two buttons
 * match, so a name has to be unique on the screen at that moment.
 */
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));
/**
 * The name becomes a pattern that may match any part of the row's text. Characters with a meaning
 * in patterns would need escaping.
 */
const rowOf = (name: string) => screen.findByRole('row', { name: new RegExp(name) });
/**
 * Toggles: a second call for the same row takes the tick away again.
 */
const tick = async (name: string) => person.click(within(await rowOf(name)).getByRole('checkbox'));

it('deletes what it can, names the rest, and leaves nothing ticked', async () => {
  const { records } = await open();
  const track = vi.spyOn(inject('mixpanelService'), 'track');
  const names = ['Aarhus Housing Association', 'Aarhus Museum Trust', 'Aarhus Youth Hostels'];
  // A function, because the records have to be read again after the deletion.
  const left = () => [...records.organizations.values()].map(({ name }) => name);
  const [site] = records.sites.values();
  const hostels = [...records.organizations.values()].find(({ name }) => name === names[2]);
  // Gives one of the three a site, so that the end of the test can show what its deletion does to
  // that site.
  if (site && hostels) site.organization_id = hostels.id;
  for (const name of names) await tick(name);
  // One event for each ticked row, and none for the page as a whole.
  const ticks = track.mock.calls.filter(([event]) => /SELECT_ITEM_CHECKBOX$/.test(event));
  expect(ticks).toHaveLength(names.length);
  await press('Show details');
  await press('Delete 3 organizations');
  await press('Yes, delete');

  // The refusal for the museum gives its reason, while the other two are deleted.
  await screen.findByText(/Endpoints still belong to it/);
  await waitFor(() => expect(screen.queryByText('Aarhus Youth Hostels')).toBeNull());
  expect(screen.queryAllByRole('checkbox', { checked: true })).toEqual([]);
  expect(left().filter((name) => names.includes(name))).toEqual(['Aarhus Museum Trust']);
  // The site outlives its organization and belongs to none afterwards.
  expect(site?.organization).toBeNull();
});

it('a new organization stands on top, with its sites; a name that exists is refused', async () => {
  const { records } = await open();
  const total = records.organizations.size;
  await press('Add an organization');
  const dialog = within(await screen.findByRole('dialog'));
  const add = async () => person.click(dialog.getByRole('button', { name: 'Add' }));
  const name = await dialog.findByLabelText(/^Name/);
  // Typed in small letters on purpose: "Alpine Retail" exists, and the name is refused although
  // the case differs.
  await person.type(name, 'alpine retail');
  await add();
  await screen.findByText('Another organization has this name');
  await person.clear(name);
  await person.type(name, 'Zebra Crossing');
  await add();

  // Picks a site that is owned and belongs to no organization, as one that can be added here.
  const [site] = [...records.sites.values()].filter(
    ({ organization_id, access_right }) => !organization_id && access_right.status === 'OWNED',
  );
  // The defaults only keep the types simple. If no site were found, the wait for its organization
  // below would fail.
  const { display_name = '', ip_address = '' } = site ?? {};
  // Several may have that name.
  const itsRow = (label: string) => label.startsWith(display_name) && label.endsWith(ip_address);
  await person.click(await screen.findByLabelText(itsRow));
  await press('Add 1 site');
  await waitFor(() => expect(site?.organization?.name).toBe('Zebra Crossing'));
  // Skips the two rows above the data. By name "Zebra Crossing" would come near the end, so its
  // place at the top shows that a new organization is put first.
  const [, , first] = await screen.findAllByRole('row');
  expect(first?.textContent).toMatch(/Zebra Crossing.*1/);
  // The total in the header has grown by the one that was added, not by the refused one.
  await screen.findByText(String(total + 1));
});

it('contacts follow what others do, and what one does oneself', async () => {
  const { records } = await open();
  // The record itself, not a copy: what the test changes in it is what the service answers next.
  const alpine = records.organizations.get(503);
  // Looked up anew for each use, as the row is drawn again when its count changes. The contacts
  // are the last column but one, before the reference.
  const contactsCell = async () => {
    const cells = within(await rowOf('Alpine Retail')).getAllByRole('gridcell');
    return within(cells.at(-2) as HTMLElement);
  };
  await person.click((await contactsCell()).getByText('2'));
  await screen.findByText('Clara Engel');
  await press('Close');

  // Somebody else has deleted one.
  alpine?.contacts.shift();
  // The cell still says 2, since nobody has told the table. Opening the panel reads the contacts
  // again, and the deleted one disappears.
  await person.click((await contactsCell()).getByText('2'));
  await waitFor(() => expect(screen.queryByText('Clara Engel')).toBeNull());

  await press('Add a contact');
  const dialog = within(await screen.findByRole('dialog'));
  await person.type(dialog.getByLabelText(/Name/), 'Bo Lind');
  await person.click(dialog.getByRole('button', { name: 'Add' }));
  await press('Edit Bo Lind');
  const theirs = alpine?.contacts.find((contact) => contact.name === 'Bo Lind');
  // A colleague enters a phone number while the form is already open. Saving the mobile number
  // must keep it, so both numbers are expected afterwards.
  if (theirs) theirs.phone = '+49 (0)40 12';
  const form = within(await screen.findByRole('dialog'));
  await person.type(form.getByLabelText(/Mobile/), '+45 34');
  await person.click(form.getByRole('button', { name: 'Save' }));
  await screen.findByRole('link', { name: '+45 34' });
  // The zero is dialled only within the country.
  const phone = await screen.findByRole('link', { name: '+49 (0)40 12' });
  expect(phone.getAttribute('href')).toBe('tel:+494012');
  await press('Delete Bo Lind');
  await press('Yes, delete');
  await waitFor(() => expect(screen.queryByText('Bo Lind')).toBeNull());
  // Of the two contacts at the start, one went through the colleague, and the one added here is
  // deleted again.
  expect(alpine?.contacts.map(({ name }) => name)).toEqual(['Hugo Martin']);
  await (await contactsCell()).findByText('1');

  // The organization itself is gone, which shows as soon as somebody looks into it.
  await press('Close');
  // Deleted behind the table's back, so the row and its count of 1 remain until the click.
  records.organizations.delete(503);
  await person.click((await contactsCell()).getByText('1'));
  await screen.findByText('It has been deleted in the meantime.');
  await waitFor(() => expect(screen.queryByRole('row', { name: /Alpine Retail/ })).toBeNull());
  // The panel has the role "complementary"; it must not stay open for an organization that is
  // gone.
  expect(screen.queryByRole('complementary')).toBeNull();
});

it('two people who rename an organization read of each other', async () => {
  const { records } = await open();
  await tick('Alpine Retail');
  await press('Show details');
  await press(/^Name: /);
  const dialog = within(await screen.findByRole('dialog'));
  const name = dialog.getByLabelText(/Name/);
  await person.clear(name);
  await person.type(name, 'Alpine Shops');
  const stored = records.organizations.get(503);
  // The name changes while the dialog is open, so what the person saw there is out of date.
  if (stored) stored.name = 'Alpine Stores';
  const save = () => person.click(dialog.getByRole('button', { name: 'Save' }));
  await save();
  await dialog.findByText(/Stored now: Alpine Stores/);
  // The first attempt has written nothing; it only showed the other name. The second one, made
  // with that knowledge, goes through.
  expect(stored?.name).toBe('Alpine Stores');
  await save();
  await waitFor(() => expect(stored?.name).toBe('Alpine Shops'));
});

it('organizations with different references keep theirs until one is typed; a refusal counts nothing', async () => {
  const { records } = await open();
  const names = ['Aarhus Housing Association', 'Aarhus Museum Trust'];
  const theirs = [...records.organizations.values()].filter(({ name }) => names.includes(name));
  const stored = () => theirs.map(({ external_reference }) => external_reference);
  const before = stored();
  // A precondition: with equal references the field would start filled, and the test would show
  // nothing.
  expect(new Set(before).size).toBe(2);
  for (const name of names) await tick(name);
  await press('Show details');
  const save = async (typed: string) => {
    await press(/^Organization ID: /);
    const dialog = within(await screen.findByRole('dialog'));
    if (typed) await person.type(dialog.getByLabelText(/Organization ID/), typed);
    await person.click(dialog.getByRole('button', { name: 'Save' }));
    return dialog;
  };
  // Watches from here on, so requests made while opening the tab do not count.
  const sent = vi.spyOn(globalThis, 'fetch');
  await save('');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  // Saving the untouched empty field sends no write, so neither reference is wiped.
  expect(sent.mock.calls.filter(([, request]) => request?.method === 'PUT')).toEqual([]);
  expect(stored()).toEqual(before);

  await save('A-7');
  await waitFor(() => expect(stored()).toEqual(['A-7', 'A-7']));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  // Takes the first tick away again. One organization stays selected, which leads to the single
  // write with its own message.
  await tick(names[0] ?? '');
  // Makes the service fail with a 500, which has to be told in the dialog.
  records.failures.push({ path: '/organization/', status: 500 });
  const dialog = await save('8');
  await dialog.findByText('The reference was not changed');
});
