/*
 * Checks which buttons a variable's cell offers, when its bell icon shows, and that the buttons
 * outlast the pointer while the alerts are open. The cell is rendered with the real store, the
 * context and the history window around it. That store is shared by the tests and not reset
 * between them, so what one test dispatches remains for the next.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, expect, it, vi } from 'vitest';
import { manifest as alerts } from '@/domain/alerts/alerts.services';
import { monitoringProfilesChanges } from '@/domain/alerts/monitoringProfilesSlice';
import { addReducers, store } from '@/domain/core/store';
import { manifest as organizations } from '@/domain/organizations/organizations.services';
import { manifest as people } from '@/domain/people/people.services';
import { manifest as sites } from '@/domain/sites/sites.services';
import { installParts } from '@/platform/feature';
import '@/kit/kit.texts';
import { CallToActionContext } from './callToActionContext';
import { HistoryModalManager } from './HistoryModalManager';
import { WithCallToActionCell } from './WithCallToActionCell';

// The reducers must be in the store before the first render, since the cell's selectors read their
// state. The dropdown is registered as a loader that resolves to a component, the form that
// `MonitoringButton` loads.
beforeAll(() => {
  for (const { reducers } of [organizations, people, sites, alerts]) addReducers(reducers ?? {});
  installParts([{ monitoringDropdown: [async () => () => <p>Who is told</p>] }]);
});
// Removes the rendered cell, as `names` searches the whole document and would also find the
// buttons of an earlier test.
afterEach(cleanup);

const person = userEvent.setup();
/**
 * The given props are spread last and override the defaults, so `{ variableId: undefined }` really
 * takes the id away.
 */
const show = (
  props: Partial<ComponentProps<typeof WithCallToActionCell>>,
  category?: string | undefined,
) =>
  render(
    <Provider store={store}>
      <CallToActionContext value={{ entityName: 'AGENT', category }}>
        <HistoryModalManager>
          <WithCallToActionCell variableId={7} renderHistoryButton {...props}>
            71 %
          </WithCallToActionCell>
        </HistoryModalManager>
      </CallToActionContext>
    </Provider>,
  );
/**
 * Gives the labels in document order, and an empty list where there are no buttons; `getAllByRole`
 * would throw there.
 */
const names = () =>
  screen.queryAllByRole('button').map((button) => button.getAttribute('aria-label'));

// Depends on variable 7 not having been loaded into the store before. Afterwards it counts as
// loaded with no profiles, so later tests with this id would no longer see
// `hasMonitoringProfileBound` take effect.
it('the bell follows the caller until the service was asked, then the service', () => {
  show({ hasHoverBehaviour: true, hasMonitoringProfileBound: true });
  expect(screen.getByTestId('icon-alerts-stroke')).toBeTruthy();
  // An empty list still counts as an answer: it overrides the `true` of the caller, and the icon
  // goes.
  act(() => {
    store.dispatch(monitoringProfilesChanges.loadedForVariable({ variableId: 7, profiles: [] }));
  });
  expect(screen.queryByTestId('icon-alerts-stroke')).toBeNull();
});

it.each([
  ['a variable', {}, ['History', 'Alerts']],
  ['one whose values are not kept', { renderHistoryButton: false }, ['Alerts']],
  ['one with details', { onOpenViewDetails: vi.fn() }, ['History', 'Alerts', 'Details']],
  ['one that nobody is told about', { hideMonitoringProfiles: true }, ['History']],
  ['something without a variable', { variableId: undefined }, []],
])('offers what applies to %s', (_, props, expected) => {
  show(props);
  expect(names()).toEqual(expected);
});

// The column is the same both times and only the category of the context differs, so the category
// makes the difference. The cleanup in between keeps the buttons of the first cell out of the
// second list.
it('who lacks them is offered no alerts on speed tests, but on all else', () => {
  const columnId = 'agent_performance/speed-test/download';
  show({ columnId }, 'NETWORK_TROUBLESHOOTING');
  expect(names()).toEqual(['History']);
  cleanup();
  show({ columnId }, 'NETWORK_PERFORMANCE');
  expect(names()).toEqual(['History', 'Alerts']);
});

it('keeps its buttons while the alerts are open, wherever the pointer is', async () => {
  show({ hasHoverBehaviour: true });
  expect(names()).toEqual([]);
  await person.hover(screen.getByText('71 %'));
  // A plain DOM click does not move the simulated pointer, so it is still on the value when
  // `unhover` leaves it.
  act(() => screen.getByRole('button', { name: 'Alerts' }).click());
  // The dropdown is loaded lazily, so its text has to be awaited.
  await screen.findByText('Who is told');
  await person.unhover(screen.getByText('71 %'));
  expect(names()).toContain('Alerts');
  // Closing the layer clears the flag that forced the buttons to stay; as the pointer has already
  // left, they vanish.
  await person.keyboard('{Escape}');
  expect(names()).toEqual([]);
});
