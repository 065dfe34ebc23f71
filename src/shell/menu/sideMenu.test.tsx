/*
 * Tests the menu in two ways. The first tests call visibleEntries with flags and a user, and
 * compare the order of the states; the others draw the menu through openMenu, with a router and
 * the store, and click on it. The features are installed once for all tests. The store is shared
 * as well, so each test signs in before it reads the flags or the user.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { UIRouter } from '@uirouter/react';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, expect, it, vi } from 'vitest';
import { store } from '@/domain/core/store';
import type { User } from '@/domain/people/User';
import { selectCurrentUser } from '@/domain/people/userSelectors';
import { type Feature, installFeatures } from '@/platform/feature';
import { inject, registerServices } from '@/platform/injector';
import { settings } from '@/platform/settings';
import { fetchAgents } from '@/sites/siteLoading';
import { createSampleService } from '../../../sample-service/service';
import type { Site } from '../../../sample-service/sites/sites.records';
import { PATIENCE } from '../../../tests/support/patience';
import { signInAs } from '../../../tests/support/sampleSession';
import { canOpen } from '../canOpen';
import { sideMenuStates } from '../homeState';
import { createRouter } from '../router';
import type { MenuFlags } from './menuEntry';
import { SideMenu } from './SideMenu';
import { visibleEntries } from './visibleEntries';

/**
 * The entries come from the modules themselves, so an entry that is added or moved there shows up
 * in the expectations below.
 */
const modules = import.meta.glob<Feature>('../../**/*.module.ts', {
  eager: true,
  import: 'feature',
});

/** Screens that nobody has built yet get a stand-in, so that every entry has somewhere to lead. */
beforeAll(() => {
  const features = Object.values(modules);
  const built = features.flatMap(({ states = [] }) => states.map(({ name }) => name));
  // Only names that no module declares, so that no state is installed twice.
  const states = Object.values(sideMenuStates)
    .filter((name) => !built.includes(name))
    .map((name) => ({ name, component: async () => () => null }));
  installFeatures([...features, { name: 'stand-ins', states }]);
  registerServices({ canOpen: () => canOpen });
});

// Runs after a failed test too; otherwise the next one could find a stopped clock or take itself
// for the phone app.
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/**
 * The whole string is compared, so the order of the entries counts as much as their presence.
 */
const entriesOf = (flags: MenuFlags, user: User) =>
  visibleEntries(flags, user)
    .map(({ state }) => state.replace('app.', ''))
    .join(' ');
/**
 * A function, because signing in may change what the store holds.
 */
const flags = () => store.getState().side_menu.items;

const everything =
  'sitesExplorer inventoryDashboard monitoringDashboard alerts_settings external_integrations account';

it.each([
  ['owner', everything],
  ['deputy', everything],
  ['minion', everything],
  ['director', 'sitesExplorer account'],
  ['overview', 'overview account'],
])('shows the %s what they may open', async (account, expected) => {
  await signInAs(account, { sites: 1 });
  expect(entriesOf(flags(), inject('userService').getUser())).toBe(expected);
});

it('follows the switches of the account and the place where the application runs', async () => {
  await signInAs('owner', { sites: 1 });
  const user = inject('userService').getUser();
  // This replaces the whole set of features. As a result sitesExplorer is gone from the list,
  // while manage, overview and endpoint have come in.
  user.features = { endpoint_module: { visible: true } };
  const withoutInventory = { ...flags(), inventoryDashboard: false };
  expect(entriesOf(withoutInventory, user)).toBe(
    'manage overview monitoringDashboard endpoint alerts_settings external_integrations account',
  );
  // A missing flag counts as switched off: monitoringDashboard and external_integrations go,
  // alerts_settings stays through its flag, and the others don't depend on these flags.
  expect(entriesOf({ alertsSettings: true }, user)).toBe(
    'manage overview endpoint alerts_settings account',
  );

  // Flags and user are those of the first check, so the difference comes from the user agent
  // alone: endpoint is gone, and manage moves behind monitoringDashboard.
  vi.stubGlobal('navigator', { userAgent: 'TarvexTestBrowser' });
  expect(entriesOf(withoutInventory, user)).toBe(
    'overview monitoringDashboard manage alerts_settings external_integrations account',
  );
});

/**
 * Signs in before it asks for the sites. Whoever calls this must call close at the end, as the
 * menu and the router would otherwise live on into the next test.
 */
async function openMenu(account: string) {
  const service = await signInAs(account, { sites: 1 });
  await fetchAgents();
  const router = createRouter();
  // The names below start with "app.", and the router holds such states back until their parent is
  // there.
  router.stateRegistry.register({ name: 'app', abstract: true });
  // These states have no component: only the menu is drawn, and the tests look at the name of the
  // open state.
  for (const name of Object.values(sideMenuStates)) {
    router.stateRegistry.register({ name, url: `/${name}` });
  }
  await router.stateService.go('app.sitesExplorer');
  const { unmount } = render(
    <UIRouter router={router}>
      <Provider store={store}>
        <SideMenu mode="FULL" />
      </Provider>
    </UIRouter>,
  );
  // The menu goes first, while the router it listens to still works.
  const close = () => {
    unmount();
    router.dispose();
  };
  return { service, router, close };
}

it('leads newcomers to a first site where a screen needs one, until it is there', async () => {
  // Only timeouts are faked, and vi.waitFor moves them on by itself between its attempts.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const { service, close } = await openMenu('newcomer');
  const isLed = () => selectCurrentUser(store.getState())?.installAgentModalIsOpen;
  expect(isLed()).toBe(true);
  // The account's screen works without a site, so the lead ends there; the alerts' screen needs
  // one and brings it back.
  fireEvent.click(screen.getByTestId('menu-account'));
  await vi.waitFor(() => expect(isLed()).toBe(false), PATIENCE);
  fireEvent.click(screen.getByTestId('menu-sharedAlerts'));
  await vi.waitFor(() => expect(isLed()).toBe(true), PATIENCE);

  // The second sample service only lends its record of a site, which is then handed to the person
  // who is signed in and put into the service in use.
  const site = createSampleService({ sites: 1 }).records.sites.get(107_001) as Site;
  site.access_right.target_user_id = inject('userService').getUserId() as number;
  service.records.sites.set(site.id, site);
  // Twice the interval, so that a check falls into this time wherever the current interval stands.
  await vi.advanceTimersByTimeAsync(2 * settings.NEW_AGENT_CHECK);
  await vi.waitFor(
    () =>
      expect(selectCurrentUser(store.getState())).toMatchObject({
        installAgentModalIsOpen: false,
        shouldSeeInstallAgentModal: false,
      }),
    PATIENCE,
  );
  close();
});

it('says on a phone that the monitoring dashboards need more room, and stays', async () => {
  const { router, close } = await openMenu('owner');
  const alert = vi.spyOn(inject('tvxPopup'), 'alert');
  // Changed after the menu was drawn, which is enough because the click itself asks where the
  // application runs.
  vi.stubGlobal('navigator', { userAgent: 'TarvexTestBrowser' });
  fireEvent.click(screen.getByRole('link', { name: 'Monitoring' }));
  expect(alert).toHaveBeenCalledOnce();
  expect(router.globals.current.name).toBe('app.sitesExplorer');

  // The same menu, back in a browser: now the click gets through, and the transition takes a
  // moment to end.
  vi.unstubAllGlobals();
  fireEvent.click(screen.getByRole('link', { name: 'Monitoring' }));
  await vi.waitFor(
    () => expect(router.globals.current.name).toBe('app.monitoringDashboard'),
    PATIENCE,
  );
  close();
});
