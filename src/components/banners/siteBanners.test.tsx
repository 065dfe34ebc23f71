/*
 * Tests VigilsErrorBar against the real store and a sample session, from the sensor count to the
 * popup and the move to the settings. Each test first dispatches the count and the limit it needs,
 * then renders the bar inside the store's provider. The store is shared by the tests, so each one
 * signs in anew and logs out afterwards.
 */
import { cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { store } from '@/domain/core/store';
import { sensorsCounted } from '@/domain/devices/sensors/sensorsConsumption';
import { agentsThunks } from '@/domain/sites/agentsThunks';
import { Layers } from '@/kit/layers/Layers';
import { inject, registerServices } from '@/platform/injector';
import { signInAs } from '../../../tests/support/sampleSession';
import { VigilsErrorBar } from './VigilsErrorBar';

const SITE = 107_001;
const user = userEvent.setup();
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);
/**
 * Counts all sensors as SNMP ones, so that the parts add up to the total.
 */
const setSensors = (sensorsCount: number, limit = 50) => {
  const counts = { tcpCount: 0, snmpCount: sensorsCount, customDriversCount: 0, devices: [] };
  store.dispatch(sensorsCounted({ id: SITE, limit, sensorsCount, ...counts }));
};
/**
 * Undefined when the bar draws nothing, which the table below uses as an expected value.
 */
const title = () => screen.queryByTestId('message-banner-title')?.textContent;

// The steps build on each other: a session, then the sites in the store, then SITE as the current
// one, from which the bar takes its id.
beforeEach(async () => {
  await signInAs('owner', { sites: 1, devices: 20 });
  await store.dispatch(agentsThunks.loadParallel());
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
});
afterEach(async () => {
  cleanup();
  await inject('userService').logout();
});

// Each row holds the count, the limit, the title by default and the title with
// displayOnlyIfExceedes. The last row expects the same title in both cases, hence the filled
// array.
it.each([
  [0, 0, 'All sensors of this site are in use', undefined],
  [49, 50, undefined, undefined],
  [50, 50, 'All sensors of this site are in use', undefined],
  [51, 50, ...Array(2).fill('This site has more sensors than it may have')],
])('%i of %i sensors', (total, limit, everywhere, whereOnlyMoreCounts) => {
  setSensors(total, limit);
  const { rerender } = render(<VigilsErrorBar />, { wrapper });
  expect(title()).toBe(everywhere);
  rerender(<VigilsErrorBar displayOnlyIfExceedes />);
  expect(title()).toBe(whereOnlyMoreCounts);
});

it('leads to where sensors are managed, for those who may', async () => {
  const go = vi.fn();
  // These stand in for the real router and permission check. Services are registered as factories,
  // so canOpen is a function that returns the check.
  registerServices({
    router: () => ({ stateService: { go } }) as never,
    canOpen: () => () => true,
  });
  setSensors(51);
  // Layers is rendered too, because the popup is expected to appear there and not inside the bar.
  render(
    <>
      <VigilsErrorBar />
      <Layers />
    </>,
    { wrapper },
  );
  await user.click(screen.getByRole('button', { name: 'What can I do?' }));
  await user.click(await screen.findByRole('button', { name: 'Sensor settings' }));
  // The move happens after the answer to the popup has been awaited, so it may come later than the
  // click.
  await waitFor(() =>
    expect(go).toHaveBeenCalledWith('app.agent.tarvex_vigils_setting', { agentId: SITE }),
  );
});
