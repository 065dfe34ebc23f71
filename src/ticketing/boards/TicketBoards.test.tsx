import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { OWNER_ID } from '../../../sample-service/accounts/people';
import { openApplication } from '../../../tests/support/openApplication';

const person = userEvent.setup();
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));

afterEach(() => inject('userService').logout());

it('sites get a board for their tickets, and leave it again', async () => {
  const { records } = await openApplication('owner', '/alerts?tab=contact_channels', {
    ...{ sites: 8, devices: 1 },
  });
  const boards = () => records.boards.get(OWNER_ID).get('connectwise');
  await press('Change how ConnectWise is connected');
  await person.click(await screen.findByRole('tab', { name: 'Sites' }));
  // One that is gone in the ticket system lets go of its sites.
  await screen.findByText('A board is gone in the ticket system');
  await press('OK');
  await waitFor(() => expect(boards().some(({ status }) => status === 'deleted')).toBe(false));

  const free = within(await screen.findByRole('region', { name: 'Sites without a board' }));
  await person.click(await free.findByLabelText('Old Mill Bakery'));
  await person.click(free.getByLabelText('Northgate Dental Practice'));
  await press(/^Kestrel Hotels ?Not set up/);
  await screen.findByText('Agreement');
  // The only site and agreement of this company need no choosing.
  records.failures.push({ path: '/agent/107005/board', method: 'POST', status: 500, times: 1 });
  await press('Allow');
  await screen.findByText(/^Northgate Dental Practice: /);
  const connected = () => boards().find(({ uid }) => uid === '502_7_9');
  expect(connected()).toMatchObject({
    agents: [107_004],
    details: { site: 'Head office', agreement: 'Care 24', closed_status: { id: 33 } },
  });
  // What was refused is still ticked.
  await press('Allow');
  await waitFor(() => expect(connected()?.agents).toEqual([107_004, 107_005]));

  await press('2 sites, Kestrel Hotels');
  await press('Take Old Mill Bakery off the board');
  await press('Yes, delete');
  await waitFor(() => expect(connected()?.agents).toEqual([107_005]));
});

it('the settings of a site lead to its board, also for whom the alert settings are closed', async () => {
  const { records } = await openApplication(
    'director',
    '/site/107002/settings?ticketingSystem=connectwise',
    { sites: 3, devices: 1 },
  );
  await screen.findByRole('dialog', { name: 'Sites on the board Harbour Group' });
  await press('Take all 2 sites off');
  await screen.findByText('Take all 2 sites off the board?');
  await press('Yes, delete');
  const board = () =>
    records.boards
      .get(OWNER_ID)
      .get('connectwise')
      .find(({ uid }) => uid === '501_7_9');
  await waitFor(() => expect(board()?.agents).toEqual([]));
});
