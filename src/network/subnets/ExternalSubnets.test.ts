/*
 * Runs the subnet settings in the whole application against a service whose records the tests can
 * read and change. One test follows adding and editing while a colleague writes to the same
 * record, the other follows a failed load and a refused deletion. Changing the records directly
 * plays the colleague, and entries in failures play a faulty service.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const person = userEvent.setup();

afterEach(() => inject('userService').logout());

const press = async (name: string) => person.click(await screen.findByRole('button', { name }));
/**
 * The field is cleared first, because typing adds to what is there already.
 */
const retype = async (label: RegExp, text: string) => {
  const field = await screen.findByLabelText(label);
  await person.clear(field);
  await person.type(field, text);
};

it('a subnet is added once nothing else covers it, and changed beside a colleague', async () => {
  const service = await openApplication('owner', '/sites', { sites: 1 });
  const subnets = service.records.subnets.get(SITE);
  // Puts null and an empty object into the answer. The list must still appear, and “2 of 5”
  // further down shows that neither is counted.
  service.records.failures.push({ path: '/subnet/IP', method: 'GET', adds: [null, {}] });
  location.hash = `/site/${SITE}/settings/subnets`;
  await screen.findByText('10.40.0.0/24');

  await press('Add a subnet');
  await retype(/Name/, 'Tills');
  await retype(/Network address/, '10.40.0');
  await press('Add');
  await screen.findByText(/Enter an address such as/);
  await retype(/Network address/, '10.40.0.0');
  await press('Add');
  await screen.findByText('The site watches this address already.');
  await retype(/Network address/, '10.41.0.17');
  await press('Add');
  await screen.findByText('10.41.0.0/24');
  await screen.findByText('2 of 5');

  await press('Edit Tills');
  const colleague = subnets.get(2);
  // The colleague moves the address while the form is open, and the person changes another field.
  // Saving must keep both changes.
  if (colleague) colleague.address = '10.42.0.0';
  await person.click(await screen.findByLabelText(/open TCP ports/));
  await press('Save');
  await screen.findByText('10.42.0.0/24');
  expect(subnets.get(2)).toMatchObject({ name: 'Tills', advanced_discovery: true });

  await press('Edit Tills');
  // Now address and mask change at the same time, and together they define the network. Saving has
  // to stop, show the stored address, keep what the form holds and leave the stored mask at
  // 255.255.255.0.
  Object.assign(subnets.get(2) ?? {}, { address: '10.43.0.0' });
  await person.click(await screen.findByLabelText(/Subnet mask/));
  await person.click(await screen.findByText('255.255.255.128 (/25)'));
  await press('Save');
  await screen.findByText('Stored now: 10.43.0.0');
  expect(screen.getByLabelText<HTMLInputElement>(/Network address/).value).toBe('10.42.0.0');
  expect(subnets.get(2)).toMatchObject({ address: '10.43.0.0', subnet_mask: '255.255.255.0' });

  // With the same smaller mask the colleague means the other half of the network.
  const half = { address: '10.43.0.128', subnet_mask: '255.255.255.128' };
  Object.assign(subnets.get(2) ?? {}, half);
  await press('Save');
  await screen.findByText('Stored now: 10.43.0.128');
  expect(subnets.get(2)).toMatchObject(half);
});

it('a refused deletion leaves the subnet, and a failed load is not an empty list', async () => {
  const service = await openApplication('owner', `/site/${SITE}/settings`, { sites: 1 });
  // Set before the page opens, so that its first load fails. This entry has no times and is
  // cleared by hand before the second try.
  service.records.failures.push({ path: '/subnet/IP', method: 'GET', status: 500 });
  location.hash = `/site/${SITE}/settings/subnets`;
  const again = await screen.findByRole('button', { name: /try again/i });
  expect(screen.queryByText(/No subnet yet/)).toBeNull();
  service.records.failures.length = 0;
  await person.click(again);

  // Counts for one request, so the first deletion is refused and the second goes through.
  service.records.failures.push({ path: '/subnet/IP/1', method: 'DELETE', status: 500, times: 1 });
  const remove = async () => {
    await press('Delete');
    await press('Yes, delete');
  };
  await press('Edit Branch office');
  await remove();
  await screen.findByText(/was not deleted/);
  await remove();
  await screen.findByText(/No subnet yet/);
  await waitFor(() => expect(service.records.subnets.get(SITE).size).toBe(0));
});
