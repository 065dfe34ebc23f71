/*
 * Plays the activity screen of one site through the opened application and compares what is shown
 * with the records that its service holds. The first test follows one note through a refused and a
 * repeated attempt, both for adding and for deleting, so its steps build on one another. The
 * second puts its entries into the records before it goes to the log and then looks at single
 * rows. The last leaves the screen aside, calls the request functions directly and compares the
 * requests they send, in order.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { holdAnswers } from '../../../tests/support/holdAnswers';
import { openApplication } from '../../../tests/support/openApplication';
import { keepRequests } from '../../../tests/support/sentRequests';
import { addNote, deleteNote, getLogging } from './activityRequests';

const SITE = 107_001;
const person = userEvent.setup();

/**
 * Gives false as soon as a listener has called preventDefault, which is how a page asks to be kept
 * open. The event has to be cancelable for that, otherwise the answer would be true whatever the
 * listeners do.
 */
const isReloadFree = () => dispatchEvent(new Event('beforeunload', { cancelable: true }));

// The tests log in under different roles, so the session of one must not reach into the next.
afterEach(() => inject('userService').logout());

it('keeps a note until the service has taken it, and shows it until it is deleted there', async () => {
  const service = await openApplication('deputy', `/site/${SITE}/activity`, {
    sites: 1,
    devices: 20,
  });
  const site = service.records.sites.get(SITE);
  if (!site) throw new Error('There is no site');
  // Reads the records anew at each call. The comparison is exact, so a note that kept the blanks
  // typed around it would not be counted.
  const notes = () =>
    service.records.activity.of(site).filter(({ description }) => description === 'Paint is wet');

  await person.click(await screen.findByTestId('add-note'));
  const text = screen.getByTestId<HTMLTextAreaElement>('note-description');
  const add = within(screen.getByTestId('add-note-modal')).getByRole('button', {
    name: 'Add note',
  });
  // Blanks alone make no note. They stay in the field, and the words typed next follow them.
  await person.type(text, '   ');
  expect(add.getAttribute('aria-disabled')).toBe('true');
  await person.type(text, 'Paint is wet ');
  // Fails once only: the first attempt is refused, and the second, with the same draft, goes
  // through.
  service.records.failures.push({ path: '/note', status: 500, times: 1 });
  // Holds the answer back until it is called for, so that the window can be closed while the
  // request is still under way.
  const answer = holdAnswers('/note');
  await person.click(add);
  await person.keyboard('{Escape}');
  await answer();
  await screen.findByText('The note was not added');
  // The refused text exists nowhere but in this page, so leaving it now would lose it.
  expect(isReloadFree()).toBe(false);
  await person.click(screen.getByTestId('add-note'));
  expect(screen.getByTestId<HTMLTextAreaElement>('note-description').value).toContain('Paint is');
  await person.click(
    within(screen.getByTestId('add-note-modal')).getByRole('button', { name: 'Add note' }),
  );
  const row = (await screen.findByText('Paint is wet')).closest('li');
  await person.click(screen.getByTestId('add-note'));
  // Once the service has taken the note, the window opens empty instead of offering the same text
  // again.
  expect(screen.getByTestId<HTMLTextAreaElement>('note-description').value).toBe('');
  await person.type(screen.getByTestId('note-description'), 'Given up');
  await person.keyboard('{Escape}');
  // A draft that was closed by hand, without being sent, does not hold the page back, unlike the
  // refused one above.
  expect(isReloadFree()).toBe(true);
  expect(row?.textContent).toContain('Tomas Lindqvist');
  // Two attempts were made, and the refused one has left nothing behind.
  expect(notes()).toHaveLength(1);

  // With the slash at its end the path fits the address of a deletion, where the id of the note
  // follows.
  service.records.failures.push({ path: '/note/', status: 500, times: 1 });
  await person.click(within(row as HTMLElement).getByRole('button', { name: /^Delete the note/ }));
  await person.click(screen.getByTestId('delete-note-button'));
  await screen.findByText('The note is still there');
  // The same button is pressed again without opening anything: the question stays open after a
  // refusal.
  await person.click(screen.getByTestId('delete-note-button'));
  await waitFor(() => expect(screen.queryByText('Paint is wet')).toBeNull());
  expect(notes()).toHaveLength(0);
});

it('leads to devices that are still there, and goes without a broken entry', async () => {
  const service = await openApplication('owner', `/site/${SITE}/activity`, {
    sites: 1,
    devices: 20,
  });
  const site = service.records.sites.get(SITE);
  const [first] = service.records.devices.of(SITE).values();
  if (!site || !first) throw new Error('There is no device');
  const { activity, failures } = service.records;
  activity.add(site, { user: 'A', type: 'device_reboot', description: 'One', device_id: first.id });
  // No device of this site is expected to have this id, so the row must name a removed device and
  // offer no way to it.
  activity.add(site, { user: 'B', type: 'click2enter', description: 'Two', device_id: 9 });
  activity.add(site, { user: 'C', type: 'unheard_of', description: 'Three' });
  // Adds an entry that is null and one without type or time to the answer. Either could break the
  // list if it were not dropped before sorting and drawing.
  failures.push({ path: '/enriched', adds: [null, {}] });
  // As somebody who comes back to it: the log also stands beside those who may come in.
  await inject('router').stateService.go('app.agent.devices');
  await inject('router').stateService.go('app.agent.collaboration_owner');

  // Waits for the text, then narrows the search to its list item, so that a button of a
  // neighbouring row cannot satisfy a check.
  const rowOf = async (text: string) => {
    const row = (await screen.findByText(text)).closest('li');
    if (!row) throw new Error(`${text} stands in no row`);
    return within(row);
  };
  expect((await rowOf('One')).getByTestId('view-device-btn')).toBeTruthy();
  const removed = await rowOf('Two');
  expect(removed.getByText('Removed device')).toBeTruthy();
  expect(removed.queryByTestId('view-device-btn')).toBeNull();
  // An unknown type still gets its row. Its text has to end with a closing bracket and the user,
  // with nothing after them.
  expect((await screen.findByText('Three')).closest('li')?.textContent).toMatch(/\)C$/);

  await person.click((await rowOf('One')).getByTestId('view-device-btn'));
  await screen.findByRole('heading', { name: 'Device details' });
});

it('asks for what it needs, under the partner of a deputy', async () => {
  await openApplication('deputy', '/', { sites: 1, devices: 5 });
  const sent = keepRequests(() => new Response('[]'));
  await getLogging(7);
  await getLogging(7, 'remote-connection');
  await addNote(7, 'Wet', '2024-03-05T03:00:07.008Z');
  await addNote(7, 'Dry');
  await deleteNote(7, 1709607607008);
  // Compares order and number too. The note without a time has no timestamp in its body, because
  // JSON leaves out undefined values.
  expect(sent).toEqual([
    'GET 71001/agent/7/activity-log/enriched',
    'GET 71001/agent/7/activity-log/enriched?category=remote-connection',
    'POST 71001/agent/7/activity-log/note {"description":"Wet","timestamp":"2024-03-05T03:00:07.008Z"}',
    'POST 71001/agent/7/activity-log/note {"description":"Dry"}',
    'DELETE 71001/agent/7/activity-log/note/1709607607008',
  ]);
});
