/*
 * Tests the device row against a signed-in sample session: how it words a device's status, and
 * what a press on the name does. Each test signs in anew and logs out afterwards, and draw puts
 * one named device on the screen with a real router around it. The router and the device data are
 * shared, so tests change state only after the setup has run.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { hashLocationPlugin } from '@uirouter/core';
import { servicesPlugin, UIRouterContext, UIRouterReact } from '@uirouter/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { Layers } from '@/kit/layers/Layers';
import { inject, registerServices } from '@/platform/injector';
import { signInAs } from '../../../tests/support/sampleSession';
import { DeviceRowItem } from './DeviceRowItem';

const SITE = 107_001;
const person = userEvent.setup();

/** The screens of the details, which another feature brings. */
const router = new UIRouterReact();
router.plugin(servicesPlugin);
router.plugin(hashLocationPlugin);
for (const name of ['app', 'app.agent']) router.stateRegistry.register({ name });
// The links are built from these patterns, which is why the expected addresses begin with
// "#/device/" and the dummy's ends in "/dummy".
router.stateRegistry.register({ name: 'app.agent.detail', url: '/device/:device_id/:tab' });
router.stateRegistry.register({ name: 'app.agent.detail.dummy', url: '/dummy' });
let hasDetails: boolean;

beforeEach(async () => {
  hasDetails = true;
  // canOpen reads hasDetails at the moment of the call, so a test can still change it before it
  // draws.
  registerServices({ router: () => router, canOpen: () => () => hasDetails });
  await signInAs('owner', { sites: 1, devices: 140 });
  await inject('agentService').getAvailableAgents();
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
});
afterEach(async () => {
  cleanup();
  await inject('userService').logout();
});

/**
 * Layers stands beside the row so that messages opened by a press can be found. The device is
 * returned for checks on its id and selection.
 */
function draw(name: string, props: object) {
  const device = inject('deviceService').data.devices.find((one) => one.name === name);
  if (!device) throw new Error(`There is no ${name} here`);
  render(
    <UIRouterContext.Provider value={router}>
      <DeviceRowItem deviceId={device.id} {...props} />
      <Layers />
    </UIRouterContext.Provider>,
  );
  return device;
}

it('says of an offline site only how its devices were', () => {
  const site = inject('agentService').getAgent(SITE);
  const { id } = draw('Main Gateway', {});
  expect(screen.getByText('Online')).toBeDefined();
  // Without this the first row would stay in the document beside the second.
  cleanup();
  if (site) site.is_offline = true;
  // No router is needed around this one, because without navigateOnClick the name is a plain span.
  render(<DeviceRowItem deviceId={id} />);
  expect(screen.getByText('Was online')).toBeDefined();
  expect(screen.getByText('–')).toBeDefined();
});

it('calls a device silent that does not answer, though it still counts as online', () => {
  const silent = inject('deviceService').data.devices.find((device) => device.isUnreachable);
  expect(silent?.isOnline).toBe(true);
  draw(silent?.name ?? '', {});
  // getByText matches the badge by its own text, while textContent adds the duration from the span
  // inside, as in "Silent 12 min".
  expect(screen.getByText('Silent').textContent).toMatch(/^Silent \d+ (min|hr)/);
  expect(screen.queryByText('Online')).toBeNull();
});

describe('a touch on a row', () => {
  it.each([
    ['Main Gateway', 'info'],
    ['Old Fax', 'info/dummy'],
  ])('opens the details of %s', (name, end) => {
    const { id } = draw(name, { navigateOnClick: true });
    const link = screen.getByRole('link', { name });
    expect(link.getAttribute('href')).toBe(`#/device/${id}/${end}`);
  });

  it('never opens an ignored device, and says why', async () => {
    draw('Neighbour Phone', { navigateOnClick: true });
    // An ignored device gets a button in place of the link, and its press brings up the message.
    expect(screen.queryByRole('link')).toBeNull();
    await person.click(screen.getByText('Neighbour Phone'));
    expect(await screen.findByText('This device is ignored')).toBeDefined();
  });

  it('leads nowhere while there is no screen of details', () => {
    hasDetails = false;
    draw('Main Gateway', { navigateOnClick: true });
    expect(screen.queryByRole('link')).toBeNull();
  });

  it('selects instead while several are being selected', async () => {
    const onSelectedCallback = vi.fn();
    const selecting = {
      navigateOnClick: true,
      isMultipleSelectionActive: true,
      onSelectedCallback,
    };
    const device = draw('Main Gateway', selecting);
    await person.click(screen.getByText('Main Gateway'));
    // Without a checkbox there is nothing to tick, and opening is off during selection, so the
    // press has no effect.
    expect(device.selected).toBeFalsy();
    cleanup();

    draw('Main Gateway', { ...selecting, showSelectCheckbox: true });
    await person.click(screen.getByText('Main Gateway'));
    // The first draw returned the object that the service holds, so it shows the selection made
    // through the second row.
    expect(device.selected).toBe(true);
    // The single call also proves that the first press reported nothing.
    expect(onSelectedCallback.mock.calls).toEqual([[device.id, true]]);
  });
});
