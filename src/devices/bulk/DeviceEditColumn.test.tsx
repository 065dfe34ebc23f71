/*
 * Renders DeviceEditColumn against a sample service with one site and twenty devices. The tests
 * change the selection by rendering again, and watch which requests go out and which texts appear.
 * Each one starts with a fresh sign-in and ends with the column removed and the user logged out.
 */
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { store } from '@/domain/core/store';
import { inject } from '@/platform/injector';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import type { SampleService } from '../../../sample-service/service';
import { signInAs } from '../../../tests/support/sampleSession';
import { DeviceEditColumn } from './DeviceEditColumn';

const SITE = 107_001;
let service: SampleService;

beforeEach(async () => {
  service = await signInAs('owner', { sites: 1, devices: 20 });
});
afterEach(async () => {
  cleanup();
  await inject('userService').logout();
});

/**
 * Looks only in SITE. An unknown name gives id 0 instead of an error, so a misspelt one shows up
 * later as a missing text.
 */
const idOf = (name: string) =>
  [...service.records.devices.of(SITE).values()].find((device) => device.name === name)?.id ?? 0;
/**
 * The element types stay the same, so rerender changes the selection of a mounted column instead
 * of starting a new one.
 */
const columnOf = (...names: string[]) => (
  <Provider store={store}>
    <DeviceEditColumn deviceIds={names.map(idOf)} onDevicesMerged={() => {}} />
  </Provider>
);

it('tells about the present selection, though the answer about the former one comes last', async () => {
  // Taken before the spy replaces it, so the held-back request can still get its real answer.
  const { fetch } = service;
  let deliver = () => {};
  // Holds back the first request only; the one for the second selection gets through.
  vi.spyOn(service, 'fetch').mockImplementationOnce(async (request) => {
    const answer = await fetch(request);
    await new Promise<void>((resolve) => {
      deliver = resolve;
    });
    return answer;
  });
  const { rerender } = render(columnOf('Main Gateway'));
  // The first request must be under way before the selection changes. Otherwise it might never be
  // sent, and nothing would arrive late.
  await waitFor(() => expect(service.fetch).toHaveBeenCalledOnce());
  rerender(columnOf('Main Gateway', 'Core Switch'));
  expect(await screen.findAllByText('Several values')).not.toHaveLength(0);

  await act(async () => {
    deliver();
    // Whatever was answered before this has been read by now.
    await graphqlHandler.getDevicesInformation(idOf('Main Gateway'));
  });
  expect(screen.queryByText('Main Gateway')).toBeNull();
});

it('asks once about each device, however quickly they are selected', async () => {
  const ask = vi.spyOn(graphqlHandler, 'getDevicesInformation');
  const asked = () => ask.mock.calls.map(([ids]) => ids);
  const [gateway, core] = [idOf('Main Gateway'), idOf('Core Switch')];
  const { rerender } = render(columnOf('Main Gateway'));
  // Follows at once, so the gateway is passed over and only the switch is asked about.
  rerender(columnOf('Core Switch'));
  expect(await screen.findByText('Core Switch')).toBeDefined();
  expect(asked()).toEqual([[core]]);

  rerender(columnOf('Main Gateway', 'Core Switch'));
  expect(await screen.findAllByText('Several values')).not.toHaveLength(0);
  rerender(columnOf('Main Gateway'));
  expect(await screen.findByText('Main Gateway')).toBeDefined();
  // The switch was already known when both were selected, so only the gateway was added, and going
  // back to it asked nothing new.
  expect(asked()).toEqual([[core], [gateway]]);
});

it('tells in its own place that the devices could not be read, and asks again', async () => {
  // Two failures, one for each selection, so the click on the button is the first request to
  // succeed.
  service.records.failures.push({ path: '/graphql', status: 500, times: 2 });
  const warn = vi.spyOn(console, 'error').mockImplementation(() => {});
  const tell = vi.spyOn(inject('tvxPopup'), 'error');
  const { rerender } = render(columnOf('Core Switch'));
  await screen.findByRole('button', { name: /try again/i });
  rerender(columnOf('Main Gateway'));
  // Waits until both failures are used up; checked earlier, the missing popup would prove little.
  await waitFor(() => expect(service.records.failures).toEqual([]));
  expect(tell).not.toHaveBeenCalled();
  fireEvent.click(await screen.findByRole('button', { name: /try again/i }));
  expect(await screen.findByText('Main Gateway')).toBeDefined();
  warn.mockRestore();
});

it('offers no alerts to somebody who has none to set up', async () => {
  // The owner from beforeEach has to leave first. The new service replaces the shared one.
  await inject('userService').logout();
  service = await signInAs('director', { sites: 1, devices: 20 });
  render(columnOf('Main Gateway'));
  expect(await screen.findByText('Main Gateway')).toBeDefined();
  expect(screen.getByText('Offline after')).toBeDefined();
  // Checked after the name has appeared, as a column that is still loading would show no alerts
  // either.
  expect(screen.queryByText(/alert/i)).toBeNull();
});
