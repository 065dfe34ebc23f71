/*
 * Follows one alert through the whole application, from setting it up to silencing it. The test
 * adds an e-mail channel, makes a shared alert for offline devices that uses it, gives that alert
 * to a gateway and at last snoozes the site. Between these steps it takes the gateway down and
 * counts what the channel was sent. The steps build on each other, so their order can't change.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../tests/support/openApplication';

const SITE = 107_001;
const person = userEvent.setup();
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));
const type = async (label: string, text: string) =>
  person.type(await screen.findByLabelText(label), text);
const noDialog = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

// The user service outlives the test, so the session is ended here even when an expectation
// failed.
afterEach(() => inject('userService').logout());

it('an outage reaches the channel that was set up for it, until the site is snoozed', async () => {
  const { records } = await openApplication('owner', '/alerts?tab=contact_channels', {
    sites: 1,
    devices: 10,
  });
  const gateway = [...records.devices.of(SITE).values()].find(
    ({ name }) => name === 'Main Gateway',
  );
  if (!gateway) throw new Error('The site has no gateway');
  // It counts at once.
  Object.assign(gateway, { has_custom_offline: true, grace_period: 0 });
  /** How often the channel was told after one more outage. */
  const toldOfNext = () => {
    // Counted while the gateway is still down, so what its return might send isn't in this number.
    // The count adds up over calls: 1, then 2, means that one more message came.
    records.timeline.takeDown(gateway);
    const told = records.sentAlerts().filter(({ to }) => to === 'Night desk').length;
    records.timeline.bringBack(gateway);
    return told;
  };

  await press('Add an address');
  await type('Name', 'Night desk');
  await type('E-mail address', 'night@sample.test');
  await press('Add');
  await noDialog();

  await person.click(screen.getByRole('tab', { name: /^Shared alerts/ }));
  await press('Add shared alert');
  await type('Name', 'Gateways');
  await person.click(await screen.findByLabelText('Device went offline'));
  await press('Choose channels');
  await person.click(await screen.findByLabelText(/^Night desk/));
  await press('Add');
  await press('Save');
  await noDialog();

  // The shared alert exists, but the gateway doesn't have it yet.
  expect(toldOfNext()).toBe(0);
  location.hash = `/site/${SITE}/device/${gateway.id}?tab=alerts`;
  await press('Choose alerts');
  await press('Add: Gateways');
  await screen.findByRole('button', { name: 'Remove: Gateways' });
  expect(toldOfNext()).toBe(1);
  await person.keyboard('{Escape}');
  await noDialog();

  expect(toldOfNext()).toBe(2);
  location.hash = `/site/${SITE}/alerts`;
  await person.click(await screen.findByRole('switch', { name: 'Alerts of this site' }));
  await press('Snooze');
  await press('For a while');
  await press('Snooze alerts');
  await screen.findByText('Snoozed');
  // Still 2: the outage during the snooze added nothing.
  expect(toldOfNext()).toBe(2);
});
