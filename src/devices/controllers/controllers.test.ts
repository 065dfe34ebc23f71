/*
 * Walks through the node screens of the opened application as a person would, by links and
 * buttons. The tests cover the way to a node and back to its controller, a restart that fails in
 * two ways before it succeeds, and how old news is worded. Failures are ordered through the
 * records of the service and count down by times, so the order of the steps matters.
 */
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const person = userEvent.setup();
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));
const follow = async (name: string) => person.click(await screen.findByRole('link', { name }));
const open = (address: string) =>
  openApplication('owner', `/site/${SITE}${address}`, { sites: 1, devices: 140 });

afterEach(() => inject('userService').logout());

it('the nodes of a controller are found from the dashboard, and by a link to one of them', async () => {
  await open('');
  await follow('Zigbee devices');
  await follow('control4_kp6');
  await screen.findByRole('heading', { name: 'control4_kp6' });
  expect(screen.getByText('95%')).toBeTruthy();
  // Takes off the start of the hash because open puts it on again:
  // #/site/107001/zigbee-devices/5/0 becomes /zigbee-devices/5/0.
  const link = location.hash.replace(/^#\/site\/\d+/, '');

  // Ends the first session, so that the link is opened from a fresh start and not from the screen
  // already shown.
  await inject('userService').logout();
  await open(link);
  await screen.findByRole('heading', { name: 'control4_kp6' });
  await follow('Room Sensors Gateway');
  await screen.findByRole('heading', { name: 'Room Sensors Gateway' });
  await press('Zigbee devices');
  await screen.findByRole('link', { name: 'control4_kp6' });
});

it('a node is restarted through its controller, when that can be reached', async () => {
  const service = await open('/cresnet-devices');
  await follow('C2N-IO');
  const reboot = async () => {
    await press('Reboot');
    await press('Yes, Reboot');
  };
  const controller = inject('deviceService').data.cresnetController?.[0];
  if (!controller) throw new Error('The site has no controller');

  controller.status = 'DOWN';
  // Were it asked, the service would refuse.
  service.records.failures.push({ path: '/reboot', status: 500, times: 1 });
  // The restart stops at the controller's status, before any request. The ordered failure is
  // therefore still unused and is met by the next attempt.
  await reboot();
  expect((await screen.findByText(/The controller/)).textContent).toBe(
    `The controller ${controller.enriched_name} is not reachable!`,
  );
  await press('OK');

  // With the controller reachable, the first restart uses up the one ordered failure and the
  // second one goes through.
  controller.status = 'ONLINE';
  await reboot();
  await screen.findByText('Ordered failure');
  await reboot();
  await screen.findByText('Operation Done');
});

it('nobody takes the last known state of nodes for the present one', async () => {
  const service = await open('/zigbee-devices');
  expect(await screen.findAllByText('Online')).toHaveLength(4);
  service.records.failures.push({ path: '/zigbee/node', status: 500, times: 1 });
  // The reading is meant to fail here; the rejection is swallowed so that the test can go on to
  // what the screen then says.
  await inject('deviceService')
    .readZigbeeNodes()
    .catch(() => {});
  // The same four nodes as before, now in the words for the past. The fifth is offline and keeps
  // its wording, as the dashboard's count shows below.
  expect(await screen.findAllByText('Was online')).toHaveLength(4);
  await follow('Dashboard');
  await screen.findByText('4 were online, 1 offline');
  await inject('deviceService').readZigbeeNodes();
  await screen.findByText('4 online, 1 offline');

  // Its controller hangs on a switch that is down.
  await follow('Cresnet devices');
  expect(await screen.findAllByText('Was connected')).toHaveLength(3);
});
