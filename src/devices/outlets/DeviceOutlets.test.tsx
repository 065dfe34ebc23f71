/*
 * Follows one outlet through the opened application: two devices are linked, one unlinking fails,
 * then both are taken off. The steps build on one another, so their order matters. Results are
 * checked on the page and in the records of the sample service.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const person = userEvent.setup();

afterEach(() => inject('userService').logout());

it('devices are linked to an outlet and taken off, each time with what the service accepts', async () => {
  const options = { sites: 1, devices: 140 };
  const service = await openApplication('owner', `/site/${SITE}/devices`, options);
  const devices = [...service.records.devices.of(SITE).values()];
  const strip = devices.find(({ name }) => name === 'Coffee Bar Plug');
  const outlet = strip?.outlet[0];
  if (!strip || !outlet) throw new Error('There is no power strip');
  const links = service.records.links;
  // Removes what hangs on the strip, so that the test starts from an outlet without devices.
  links.set(
    SITE,
    links.get(SITE).filter(({ host_device_id }) => host_device_id !== strip.id),
  );
  // Counts by identity: a link must hold this very outlet object.
  const linked = () => links.get(SITE).filter((link) => link.outlet === outlet).length;
  outlet.custom_name = 'Bar';
  // The records were changed after the application had opened, so the site is loaded again before
  // the device is shown.
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
  location.hash = `/site/${SITE}/device/${strip.id}?tab=config`;

  await screen.findByText('What is plugged into these outlets?');
  // Looked up at each use, since elements found earlier may have been replaced by a later
  // rendering.
  const card = () => {
    const [first] = within(screen.getByRole('tabpanel')).getAllByRole('listitem');
    if (!first) throw new Error('No outlet is shown');
    return within(first);
  };
  // The row is found by a pattern because its button may say more than the name. Waiting for the
  // link on the card keeps the next step from starting early.
  async function link(name: string) {
    await person.click(card().getByRole('button', { name: 'Connect a Device' }));
    await person.type(await screen.findByRole('searchbox'), name);
    await person.click(await screen.findByRole('button', { name: new RegExp(name) }));
    await card().findByRole('link', { name });
  }
  expect(card().getByText('Bar')).toBeTruthy();
  await link('UPS 2');
  await card().findByText('Outlet 1');
  // Linking has cleared the custom name 'Bar', and the card shows 'Outlet 1' instead.
  expect(outlet.custom_name).toBeNull();
  expect(screen.queryByText('What is plugged into these outlets?')).toBeNull();
  await link('Fibre Modem');
  expect(linked()).toBe(2);

  // Fails a single time, so the unlinking of both further down gets through.
  service.records.failures.push({ path: '/plugged_to_outlet', status: 500, times: 1 });
  await person.click(card().getByRole('button', { name: 'Unlink UPS 2' }));
  await person.click(await screen.findByRole('button', { name: 'Yes' }));
  await screen.findByText('Your last operation may not have been saved.');
  expect(card().getByRole('link', { name: 'UPS 2' })).toBeTruthy();

  await person.click(card().getByRole('button', { name: 'Unlink all' }));
  // The question counts two devices, as the failed attempt took none away.
  await screen.findByText('2', { selector: 'dialog b' });
  await person.click(screen.getByRole('button', { name: 'Yes' }));
  await card().findByText('Nothing is connected');
  await waitFor(() => expect(linked()).toBe(0));
});
