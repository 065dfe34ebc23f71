/*
 * Opens a switch in the running application and checks that its tab lists the joined devices with
 * their ports, and that a click on one leads to it.
 */
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const person = userEvent.setup();

afterEach(() => inject('userService').logout());

it('a switch leads to what is joined to it, port by port', async () => {
  const service = await openApplication('owner', `/site/${SITE}/devices`, {
    sites: 1,
    devices: 140,
  });
  const named = (name: string) =>
    [...service.records.devices.of(SITE).values()].find((device) => device.name === name);
  // Goes straight to the device by its address, with the id looked up in the service's records.
  location.hash = `#/site/${SITE}/device/${named('PoE Switch')?.id}`;
  await person.click(await screen.findByRole('tab', { name: 'Neighbours' }));
  const rows = await screen.findAllByTestId('entityRow');
  // The port stands last in the row's text, hence the anchor; the uplink must come first.
  expect(rows[0]?.textContent).toMatch(/Core Switch.*Uplink$/);
  // The anchor also keeps a port such as Port 30 from matching.
  const accessPoint = rows.find(({ textContent }) => /Access Point.*Port 3$/.test(textContent));
  await person.click(accessPoint as HTMLElement);
  await screen.findByRole('heading', { name: 'Access Point', level: 1 });
});
