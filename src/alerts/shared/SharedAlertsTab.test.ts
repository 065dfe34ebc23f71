/*
 * Tests the shared alerts in the alert settings against the sample service. The tests work the
 * screen as a person would, and change the service's records directly where a colleague or a fault
 * has to come in between. They check the screen, the stored records and, where the order or number
 * of requests matters, the list kept by `watchWrites`. A test gets a freshly opened application
 * and ends with a logout.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { loseAnswer } from '../../../tests/support/loseAnswer';
import { openApplication } from '../../../tests/support/openApplication';

const OWNER = 71_001;
const person = userEvent.setup();
let service: SampleService;

beforeEach(async () => {
  service = await openApplication('owner', '/alerts', { sites: 1, devices: 5 });
  await screen.findByRole('heading', { name: 'Shared with the team' });
});
afterEach(() => inject('userService').logout());

/**
 * Looks in the service's records, not in what the application has loaded. It gives the record
 * itself, so assigning to it changes what is stored. After a rename the old name finds nothing.
 */
const alertNamed = (name: string) =>
  [...service.records.eventProfiles.get(OWNER).values()].find((alert) => alert.name === name);
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));
/**
 * Reads the switch at this moment, without waiting; where the state changes later, the caller has
 * to wrap it in `waitFor`.
 */
const stateOf = (name: string) => screen.getByRole<HTMLInputElement>('switch', { name }).checked;

/** What is written from now on. */
function watchWrites(): string[] {
  const written: string[] = [];
  // Taken before the spy is set, so that the replacement can pass requests on without calling
  // itself.
  const { fetch } = service;
  vi.spyOn(service, 'fetch').mockImplementation((request) => {
    // The part after '/event-profile' identifies the write: creating an alert gives an empty
    // string and is noted as 'POST ', a channel gives '/907/channel/301'. Other requests have no
    // such part and are left out, as are reads.
    const path = new URL(request.url).pathname.split('/event-profile')[1];
    if (request.method !== 'GET' && path !== undefined) written.push(`${request.method} ${path}`);
    return fetch(request);
  });
  return written;
}

it('a new alert is saved once all is right, and only once, though its channel was refused', async () => {
  const written = watchWrites();
  await press('Add shared alert');
  // Saving the untouched form has to show the three problems together and send nothing.
  await press('Save');
  const editor = await screen.findByRole('dialog', { name: 'New shared alert' });
  expect(within(editor).getByText('Required Field')).toBeTruthy();
  expect(within(editor).getByText('Choose at least one contact channel')).toBeTruthy();
  expect(within(editor).getByText('Choose at least one event')).toBeTruthy();
  expect(written).toEqual([]);

  await person.type(within(editor).getByLabelText('Name'), 'Night watch');
  // Ticked here and unticked two clicks later, so that just 'device_offline' may be stored.
  await person.click(within(editor).getByLabelText('Packet loss'));
  await person.click(within(editor).getByLabelText('Device went offline'));
  await person.click(within(editor).getByLabelText('Packet loss'));
  await press('Choose channels');
  await person.click(await screen.findByLabelText(/^Night shift/));
  await press('Add');

  // Refuses the channel once, after the alert itself has been created.
  service.records.failures.push({ path: '/channel/305', status: 500, times: 1 });
  await press('Save');
  await screen.findByText('Not everything was saved');
  await press('Save');
  await waitFor(() =>
    expect(screen.queryByRole('dialog', { name: 'New shared alert' })).toBeNull(),
  );
  // The second save updates alert 913 instead of creating another, then repeats the channel that
  // was refused.
  expect(written).toEqual(['POST ', 'POST /913/channel/305', 'PUT /913', 'POST /913/channel/305']);
  expect(alertNamed('Night watch')).toMatchObject({
    is_enabled: true,
    tag: 'BLUE',
    events: ['device_offline'],
    channels: [305],
  });
  expect(screen.getByRole('article', { name: 'Night watch' })).toBeTruthy();
});

it('an edited alert sends only the channels that have changed', async () => {
  const written = watchWrites();
  await press('Edit Clinics');
  await person.click(await screen.findByRole('button', { name: 'Yellow' }));
  await press('Save');
  // The alert is written as a whole, while its three unchanged channels cause no request.
  await waitFor(() => expect(written).toEqual(['PUT /907']));
  expect(alertNamed('Clinics')).toMatchObject({ tag: 'YELLOW', channels: [301, 304, 307] });

  // The dialog must be gone first, or the next clicks could meet the editor that is still closing.
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  await press('Edit Clinics');
  await press('Leave out On-call mailbox');
  await press('Save');
  // `slice(1)` skips the write of the first save. What remains is the alert, followed by the one
  // channel that was left out.
  await waitFor(() => expect(written.slice(1)).toEqual(['PUT /907', 'DELETE /907/channel/301']));
});

it('two people who rename an alert read of each other', async () => {
  await press('Edit Clinics');
  await person.type(await screen.findByLabelText('Name'), ' and wards');
  // Changed after the editor has opened, so the form still takes 'Clinics' for the stored name.
  Object.assign(alertNamed('Clinics') ?? {}, { name: 'Hospitals' });
  await press('Save');
  await screen.findByText('Stored now: Hospitals');
  // The first save has stopped at the conflict and written no name. The second, made with the
  // stored name in view, goes through.
  expect(alertNamed('Hospitals')).toBeDefined();
  await press('Save');
  await waitFor(() => expect(alertNamed('Clinics and wards')).toBeDefined());

  // Also back to the name that it had when the editor opened.
  await press('Edit Clinics and wards');
  const name = await screen.findByLabelText('Name');
  await person.type(name, ' at night');
  Object.assign(alertNamed('Clinics and wards') ?? {}, { name: 'Hospitals' });
  await press('Save');
  await screen.findByText('Stored now: Hospitals');
  await person.clear(name);
  // The entry now equals the name at opening, yet it differs from the stored 'Hospitals' and has
  // to be sent.
  await person.type(name, 'Clinics and wards');
  await press('Save');
  await waitFor(() => expect(alertNamed('Clinics and wards')).toBeDefined());
});

it('who goes back from what was stored without an answer has it stored', async () => {
  await press('Edit Clinics');
  const name = await screen.findByLabelText('Name');
  await person.type(name, ' and wards');
  // Kept from before the save, to compare with what is stored after the lost answer and again at
  // the end.
  const { events = [] } = alertNamed('Clinics') ?? {};
  const packetLoss = screen.getByLabelText('Packet loss');
  await person.click(packetLoss);
  loseAnswer('PUT', '/event-profile', { isUnread: true });
  await press('Save');
  await screen.findByText(/^No answer came in time/);
  // The change has reached the service although the person was told that no answer came.
  expect(alertNamed('Clinics and wards')?.events).not.toEqual(events);
  await person.click(packetLoss);
  await person.clear(name);
  await person.type(name, 'Clinics');
  await press('Save');
  await screen.findByText('Stored now: Clinics and wards');
  // The save before this one stops to show the stored name; this one puts back both the name and
  // the events.
  await press('Save');
  await waitFor(() => expect(alertNamed('Clinics')?.events).toEqual(events));
});

it('an alert that is stored without an answer is saved, and its channels follow', async () => {
  await press('Edit Clinics');
  await person.type(await screen.findByLabelText('Name'), ' and wards');
  await press('Leave out On-call mailbox');
  // Without `isUnread` the lost answer doesn't stop the save: it is reported as done, and channel
  // 301 is taken off as well.
  loseAnswer('PUT', '/event-profile');
  await press('Save');
  await screen.findByText('Shared alert saved');
  expect(alertNamed('Clinics and wards')?.channels).toEqual([304, 307]);
  await screen.findByRole('article', { name: 'Clinics and wards' });
});

it('saving takes off a channel that no longer exists', async () => {
  // No contact channel has the id 399, so the editor has nothing to show for it.
  alertNamed('Clinics')?.channels.push(399);
  // `true` makes the application fetch again, so that it knows of the added id before the editor
  // opens.
  await inject('userService').getUser().fetchEventProfiles(true);
  const written = watchWrites();
  await press('Edit Clinics');
  await press('Save');
  // Nothing was edited, yet the save removes the dead id after writing the alert.
  await waitFor(() => expect(written).toEqual(['PUT /907', 'DELETE /907/channel/399']));
  expect(alertNamed('Clinics')?.channels).toEqual([301, 304, 307]);
});

it('a channel that a colleague has just deleted does not keep an alert from being saved', async () => {
  const channels = service.records.channels.get(OWNER);
  await press('Edit Clinics');
  await press('Choose channels');
  await person.click(await screen.findByLabelText(/^Night shift/));
  await press('Update');
  // Channel 305 is gone after it was chosen but before the save, so the form still holds its id.
  channels.delete(305);
  // Other screens read the channels, too, while the editor is open.
  await inject('userService').getUser().fetchCommunicationChannels(true);
  await press('Save');
  await screen.findByText(/has been deleted in the meantime/);
  await screen.findByText('Shared alert saved');
  // The save goes through with the remaining three, and the person has been told about the deleted
  // one.
  expect(alertNamed('Clinics')?.channels).toEqual([301, 304, 307]);

  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  await press('Edit Clinics');
  // Now no channel is left at all. The save must stop, and the record keeps its three ids.
  channels.clear();
  await press('Save');
  // It would reach nobody: the form stays.
  await waitFor(() =>
    expect(screen.getAllByText('Choose at least one contact channel')).toBeTruthy(),
  );
  expect(alertNamed('Clinics')?.channels).toEqual([301, 304, 307]);
});

it('events that this application has no words for are shown by their name', async () => {
  // An id that has no words here, put in as if the service had learnt a new event. It must appear
  // ticked under its bare id.
  alertNamed('Clinics')?.events.push('agent_flooded');
  await inject('userService').getUser().fetchEventProfiles(true);
  await press('Edit Clinics');
  const other = await screen.findByRole<HTMLInputElement>('checkbox', { name: 'agent_flooded' });
  expect(other.checked).toBe(true);
  await press('Cancel');
});

it('a switch asks first, and goes back when the answer is no or the service refuses', async () => {
  await person.click(screen.getByRole('switch', { name: 'Clinics' }));
  // The switch moves at once, before the question is answered; the answer no then moves it back.
  expect(stateOf('Clinics')).toBe(false);
  await press('Cancel');
  await waitFor(() => expect(stateOf('Clinics')).toBe(true));

  // One refusal: the first confirmed attempt fails and the switch returns to on, the next one is
  // stored.
  service.records.failures.push({ path: '/event-profile/907', status: 500, times: 1 });
  await person.click(screen.getByRole('switch', { name: 'Clinics' }));
  await press('Turn off');
  await screen.findByText('The alert was not switched');
  expect(stateOf('Clinics')).toBe(true);

  await person.click(screen.getByRole('switch', { name: 'Clinics' }));
  await press('Turn off');
  await waitFor(() => expect(alertNamed('Clinics')?.is_enabled).toBe(false));
  expect(stateOf('Clinics')).toBe(false);
});

it('an alert whose colour is missing can be switched, and is blue from then on', async () => {
  // The same record is checked at the end, where the write must have filled the missing colour
  // along with switching the alert off.
  const alert = alertNamed('Clinics');
  Object.assign(alert ?? {}, { tag: null });
  await person.click(screen.getByRole('switch', { name: 'Clinics' }));
  await press('Turn off');
  await waitFor(() => expect(alert).toMatchObject({ is_enabled: false, tag: 'BLUE' }));
});

it('an alert that reaches nobody says so, and is edited before it can be turned on', async () => {
  // The texts of neighbouring elements run together in `textContent`, hence no spaces between the
  // parts.
  expect(screen.getByRole('article', { name: 'Clinics' }).textContent).toContain(
    'You, On-call mailbox2 e-mailsConnectWisecloses tickets',
  );
  const silent = screen.getByRole('article', { name: 'Out of hours' });
  expect(silent.textContent).toContain('nobody is told');
  // The alert that tells nobody stands first in the list.
  expect(screen.getAllByRole('article')[0]).toBe(silent);
  await person.click(screen.getByRole('switch', { name: 'Out of hours' }));
  // Here the click on the switch offers editing instead of turning the alert on, and both the
  // switch and the record stay off.
  await press('Edit');
  await screen.findByRole('dialog', { name: 'Edit shared alert' });
  expect(stateOf('Out of hours')).toBe(false);
  expect(alertNamed('Out of hours')?.is_enabled).toBe(false);

  await press('Delete');
  await press('Yes, delete');
  // The record goes first and the tile follows, so the two are awaited one after the other.
  await waitFor(() => expect(alertNamed('Out of hours')).toBeUndefined());
  await waitFor(() => expect(screen.queryByRole('article', { name: 'Out of hours' })).toBeNull());
});

it('tells who changes an alert that a colleague has deleted, and offers to save it anew', async () => {
  await press('Edit Clinics');
  const editor = await screen.findByRole('dialog', { name: 'Edit shared alert' });
  // Deleted while the editor is open, so the save goes to an id that the service no longer has.
  service.records.eventProfiles.get(OWNER).delete(907);
  await press('Save');
  await screen.findByText('This shared alert has been deleted in the meantime');
  // The deletion has its own message, and the general one about a failed save must not be added to
  // it.
  expect(screen.queryByText('Not everything was saved')).toBeNull();
  await waitFor(() => expect(screen.queryByRole('article', { name: 'Clinics' })).toBeNull());
  // Pressed in the same dialog, which has stayed open with its entries. The record found by name
  // afterwards is a new one, with the three channels of the former.
  await person.click(within(editor).getByRole('button', { name: 'Save' }));
  await waitFor(() => expect(alertNamed('Clinics')?.channels).toEqual([301, 304, 307]));
});
