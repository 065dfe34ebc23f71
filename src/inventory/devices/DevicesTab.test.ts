/*
 * Runs the whole application against made-up records and checks that the device table keeps up
 * with changes made in panels and dialogs beside it. Most tests open one known switch, alter its
 * record first and only then show the table, so that the first read already has the altered
 * values. The others cover the names of sites in the filter and what a team member is offered.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { renewAnswers } from '@/api/sessionAnswers';
import { sitesWritten } from '@/domain/sites/takeInSites';
import { inject } from '@/platform/injector';
import { holdAnswers } from '../../../tests/support/holdAnswers';
import { openApplication } from '../../../tests/support/openApplication';
import { searchedDevices } from './deviceQueries';

const SITE = 107_001;
const SWITCH = 20_002;
const person = userEvent.setup();

// Each test opens the application with an account of its own choice, so the user of the last one
// has to be logged out.
afterEach(() => inject('userService').logout());

const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));

/**
 * Hands back the record and a way to show its row, but does not go to the table yet. A test can
 * change the record in between.
 */
async function openSwitch(account = 'owner') {
  const { records } = await openApplication(account, '/sites', { sites: 1, devices: 20 });
  const device = records.devices.of(SITE).get(SWITCH);
  if (!device) throw new Error('There is no such device');
  // These columns come first: only what is in view is drawn.
  const key = `tarvex.inventory.device.columns.${inject('userService').getUserId()}`;
  localStorage.setItem(key, JSON.stringify({ sensors: {}, serial: {}, alertsProfiles: {} }));
  const show = async () => {
    location.hash = '/inventory?tab=devices';
    return within(await screen.findByRole('row', { name: new RegExp(device.name) }));
  };
  return { device, show };
}

it('a ready-made set that is added beside the table is counted in the row at once', async () => {
  const { device, show } = await openSwitch();
  // With no set linked at the start, the "1 set" awaited below can only come from the one that is
  // added here.
  device.overlayLinks().clear();
  const row = await show();
  await person.click(await row.findByText(/^\d+ SNMP/));
  const panel = within(await screen.findByRole('complementary'));
  // findAllByRole fails by itself when there is no such button, so the check on the next line is
  // there for the type of the first item.
  const [add] = await panel.findAllByRole('button', { name: 'Add' });
  if (add) await person.click(add);
  await press('Add sensors');
  await press(/^Network Traffic *SNMP/);
  await press('Apply');
  await row.findByText('1 set');
  await press('Remove Network Traffic');
  await press('Remove');
  // The row is polled, because the removal takes effect some time after the press.
  await waitFor(() => expect(row.queryByText('1 set')).toBeNull());
});

it('an emptied serial number gives way to the one that the device tells', async () => {
  const { device, show } = await openSwitch();
  // The record holds a typed number and a discovered one. The row has to show the typed one first
  // and fall back to the other once the field is cleared.
  Object.assign(device.details, { serial: 'TYPED', serials: { discovered: 'TOLD' } });
  const row = await show();
  await person.click(await row.findByText('TYPED'));
  const dialog = within(await screen.findByRole('dialog'));
  await person.clear(dialog.getByRole('textbox', { name: /Serial/ }));
  await press('Apply');
  await row.findByText('TOLD');
});

it('an alert that is taken off leaves the row at once; a look at the alerts has nothing read again', async () => {
  const { device, show } = await openSwitch();
  device.event_profile_ids = [902];
  const row = await show();
  const alert = await row.findByText('Important device');
  // The search answers are held back until answer() is called, so the look at the alerts happens
  // while the table's own request is still open.
  const answer = holdAnswers('/search');
  // The spy has to be in place before the renewal, or the request that the renewal causes would
  // not be counted.
  const ask = vi.spyOn(globalThis, 'fetch');
  renewAnswers([searchedDevices]);
  await person.click(alert);
  const remove = await screen.findByRole('button', { name: 'Remove Important device' });
  // The one search is that of the renewal. A second one would mean that opening the alerts had the
  // list read again.
  expect(ask.mock.calls.filter(([address]) => String(address).includes('/search'))).toHaveLength(1);
  await answer();
  await person.click(remove);
  await waitFor(() => expect(row.queryByText('Important device')).toBeNull());
});

it('who makes a device important sees it among the counts at once', async () => {
  const { device, show } = await openSwitch();
  // The device must start out as not important, or ticking the box could not raise the count by
  // one.
  device.importance = 'FLOATING';
  const row = await show();
  // The pattern ends right after the word, so a tile whose name goes on after "Important" is not
  // taken for this one.
  const important = /^\d+ *Important$/;
  const count = async () =>
    parseInt((await screen.findByRole('button', { name: important })).textContent ?? '', 10);
  // Taken before the change, so the test needs no fixed number: whatever is counted now has to
  // grow by exactly one.
  const before = await count();
  await person.click(row.getByRole('checkbox'));
  await press('Show details');
  await person.click(await screen.findByRole('checkbox', { name: 'Importance' }));
  await waitFor(async () => expect(await count()).toBe(before + 1));
});

it('sites of the same name are told apart by their organization, or customer, where devices are filtered', async () => {
  const { records } = await openApplication('owner', '/inventory?tab=devices', { sites: 3 });
  const [one = 0, other = 0] = records.sites.keys();
  const display_name = 'Head office';
  // Both sites get the same name, but only the first has an organization. The second has to be
  // told apart by something with an @ in it.
  sitesWritten([
    { id: one, display_name, organization: { id: 1, name: 'Alpine Retail' } },
    { id: other, display_name, organization: null },
  ]);
  await press('Site: All');
  await screen.findByRole('checkbox', { name: 'Head office (Alpine Retail)' });
  screen.getByRole('checkbox', { name: /^Head office \(\S+@/ });
});

it('a member of a team is offered sensors, but no scripts', async () => {
  const { device, show } = await openSwitch('minion');
  // Without linked sets the row starts with the SNMP count, as the patterns below expect.
  device.overlayLinks().clear();
  const row = await show();
  const sensors = await row.findByText(/^\d+ SNMP/);
  // Its script would be counted as a third kind.
  expect(sensors.closest('.tvx-badges-cell')?.textContent).toMatch(/^\d+ SNMP\d+ TCP$/);
  await person.click(sensors);
  const panel = within(await screen.findByRole('complementary'));
  // Waiting for the TCP heading shows that the panel has its cards. Asked any earlier, the missing
  // scripts heading would prove nothing.
  await panel.findByRole('heading', { name: /^TCP services/ });
  expect(panel.queryByRole('heading', { name: /^Scripts/ })).toBeNull();
});
