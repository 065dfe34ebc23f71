import { screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
/** Its password was changed, and nobody has told its script. */
const STOPPED = 20_013;
const person = userEvent.setup();

afterEach(() => inject('userService').logout());

it('a script that has stopped runs again with the right password', async () => {
  await openApplication('owner', `/site/${SITE}/device/${STOPPED}?tab=driver`, { sites: 1 });
  const card = within(await screen.findByRole('region', { name: /^Backup NAS health/ }));
  expect(card.getByText('STOPPED')).toBeTruthy();

  async function retryWith(password: string) {
    await person.click(card.getByRole('button', { name: 'Retry now' }));
    await person.type(await screen.findByLabelText('User name'), 'monitor');
    await person.type(screen.getByLabelText('Password'), password);
    await person.click(screen.getByRole('button', { name: 'Unlock' }));
  }
  await retryWith('old');
  await screen.findByText('Wrong user name or password');
  await retryWith('sample');
  await card.findByText('RUNNING');
  await card.findByRole('row', { name: /^Last backup/ });
});

it('scripts that were not told with the site are found with the device', async () => {
  const { records } = await openApplication('owner', '/sites', { sites: 1 });
  records.failures.push({ path: `/agent/${SITE}/association`, status: 500 });
  location.hash = `/site/${SITE}/device/${STOPPED}?tab=driver`;
  await screen.findByRole('region', { name: /^Backup NAS health/ });
});

it('scripts are there without their readings, which are not told to be missing', async () => {
  const { records } = await openApplication('owner', `/site/${SITE}`, { sites: 1 });
  records.failures.push({ path: `/device/${STOPPED}/variable`, status: 500 });
  location.hash = `/site/${SITE}/device/${STOPPED}?tab=driver`;
  const again = await screen.findByRole('button', { name: 'Try again' });
  const card = within(screen.getByRole('region', { name: /^Backup NAS health/ }));
  card.getByRole('button', { name: 'Retry now' });
  card.getByRole('button', { name: /^Remove/ });
  expect(card.queryByText('No values now')).toBeNull();
  records.failures.length = 0;
  await person.click(again);
  await card.findByText('No values now');
});
