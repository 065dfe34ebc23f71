/*
 * Checks the presentation reducers through the real store: a user signs in, a site or device is
 * loaded, and the flags are read from the state. The order matters, because site and device flags
 * take the user from the state at the moment of their action. A changed user, setting or
 * controller therefore shows only after `signIn`, `open` or `show` has run again.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { presentationRulesFrom } from '@/domain/core/presentationRules';
import { User } from '@/domain/people/User';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import type { UserType } from '@/requests/account/userRecord';
import type { DeviceRecord } from '@/requests/devices/deviceRecord';
import type { AgentRecord } from '@/requests/sites/agentRecord';
import { signInAs } from '../../../../tests/support/sampleSession';
import { UserLoginAction, UserLogoutAction } from '../../people/userReducer';
import { store } from '../store';
import { AgentLoadedAction, DeviceLoadedAction } from './presentationActions';

const SITE = 7;

/** Every rule is on unless a test says otherwise. */
const signIn = (type: UserType = 'PARTNER', rules: object = {}, more: Partial<User> = {}) =>
  store.dispatch(
    UserLoginAction(
      new User({ id: 1, type, presentation_rules: presentationRulesFrom(rules), ...more }),
    ),
  );

/**
 * Opens an owned, online site with a recent collector and returns the state after it. `changes`
 * replaces whole fields and doesn't merge into them, so `{ version: {} }` leaves no collector
 * version at all.
 */
function open(changes: Partial<AgentRecord> = {}) {
  const site = inject('agentFactory').createAgent({
    id: SITE,
    display_name: 'Clinic',
    status: { value: 'ONLINE' },
    access_right: { mode: 'ACTIVE', status: 'OWNED' },
    version: { agent: '5.4.1' },
    capabilities: ['NETWORK/NATIVE_PING'],
    ...changes,
  });
  inject('agentService').data.agents[SITE] = site;
  store.dispatch(AgentLoadedAction(site));
  return store.getState();
}

// The internal types must be loaded before the device tests, since `deviceItems` asks them to tell
// an access point from a controller.
beforeAll(async () => {
  await signInAs('owner', { sites: 1, devices: 1 });
  await inject('internalTypeService').getInternalTypes();
});
beforeEach(() => {
  store.dispatch(UserLogoutAction());
});
// The service outlives a single test, and one test below puts a `zigbeeController` into it by
// hand.
afterEach(() => {
  inject('deviceService').clearData();
});

describe('an opened site', () => {
  // The first row rules out a comparison as text, in which "1.10.0" would come before "1.8.0". The
  // second shows that the least version itself is enough.
  it.each([
    ['1.10.0', true],
    ['1.8.0', true],
    ['1.7.9', false],
    [undefined, false],
  ])('with a collector of version %s can scan other networks: %s', (agent, expected) => {
    // The rules for both scans are on here, so the version alone decides. Without one,
    // `hasVersion` answers false before it compares anything.
    signIn();
    const { items } = open({ version: agent ? { agent } : {} }).device_list;
    expect(items).toMatchObject({ externalHostnameIp: expected, privateSubnetScan: expected });
  });

  it('leaves nothing of the site before', () => {
    signIn();
    const first = open({ feature: { limit: [{ name: 'security', value: 1 }] } });
    expect(first.dashboard.tiles).toMatchObject({ networkSecurity: true, accessManagement: true });
    expect(first.alerts.items.sharedAlerts).toBe(true);
    // The user is the same as before, so each flag that goes off does so because of the site: it
    // is granted and not owned, tells no version and has no capabilities.
    const second = open({ access_right: { status: 'GRANTED' }, version: {}, capabilities: [] });
    expect(second.dashboard).toMatchObject({
      tiles: { networkSecurity: false, accessManagement: false, manufacturerSupport: false },
      items: { rtd: false },
    });
    expect(second.alerts.items.sharedAlerts).toBe(false);
    expect(second.customer_management.items.customerApp).toBe(false);
    // The rule is still on; the missing version fails the 2.4.3 that this item asks for.
    expect(second.snmp_tcp_sensor.items.vigilsSamplingInterval).toBe(false);
  });

  // The rows tell the conditions apart. A partner and a minion on an owned site differ only in the
  // user, so supervision takes access management away; a manager on a granted site meets the
  // site's condition for guest collaboration and fails only on the right of the user.
  it.each<[UserType, string | undefined, object]>([
    ['PARTNER', 'OWNED', { accessManagement: true, guestCollaboration: false }],
    ['PARTNER', 'GRANTED', { accessManagement: false, guestCollaboration: true }],
    ['MINION', 'OWNED', { accessManagement: false, alertsSettings: true }],
    ['MANAGER', 'GRANTED', { guestCollaboration: false, alertsSettings: false }],
    ['AREA_MEMBER', 'OWNED', { accessManagement: true, alertsSettings: false }],
  ])('offers a %s, on a site that is %s: %o', (type, status, tiles) => {
    signIn(type);
    expect(open({ access_right: { status } }).dashboard.tiles).toMatchObject(tiles);
  });

  it('has tiles for controllers only where there are some', () => {
    signIn();
    expect(open().dashboard.tiles).toMatchObject({ zigbee: false, cresnet: false });
    // An empty list is enough, because the tile asks whether the value is truthy and an empty
    // array is.
    inject('deviceService').data.zigbeeController = [];
    expect(open().dashboard.tiles).toMatchObject({ zigbee: true, cresnet: false });
    // The controller is still there, so only the version can hide the tile: 1.1.4 is one step
    // below the required 1.1.5.
    expect(open({ version: { agent: '1.1.4' } }).dashboard.tiles.zigbee).toBe(false);
  });

  it('offers planned projects where they are switched on and the deployment knows their service', () => {
    signIn('PARTNER', {}, { settings: { dtools: true } });
    expect(open().dashboard.tiles.dtools).toBe(true);
    const address = settings.DTOOLS_API;
    // The settings are shared by the whole page, so the address is put back at the end for the
    // tests that follow.
    settings.DTOOLS_API = '';
    // The site is opened again because the tile was decided at the last opening and doesn't watch
    // the settings.
    expect(open().dashboard.tiles.dtools).toBe(false);
    settings.DTOOLS_API = address;
  });

  it('follows the rules of the account', () => {
    // Only one rule is switched off. Its neighbour in the same report group stays on, which shows
    // that the given rules are filled up and don't replace the group.
    signIn('PARTNER', { logging_reports: { report: { can_see_automatic_tab: false } } });
    expect(open().logging_reports.items).toEqual({
      reportAutomaticTab: false,
      reportContentStructure: true,
    });
  });
});

describe('a device', () => {
  const show = (changes: Partial<DeviceRecord> = {}) => {
    // The site has to be opened first: `rtdLivePing` depends on the capabilities of the site that
    // the device belongs to.
    open();
    const record = { id: 3, agent_id: SITE, name: 'Switch', protocol: 'IP' } as const;
    const device = inject('deviceFactory').createDevice({ ...record, ...changes });
    store.dispatch(DeviceLoadedAction(device));
    return store.getState().device_details.items;
  };
  // A key counts here for its purpose, so each of the two tabs can be switched on without the
  // other.
  const key = (purpose: 'OS_MANAGEMENT' | 'CONFIGURATION_MANAGEMENT') => ({
    device_access_keys: [{ purpose, authentication_status: 'AUTHENTICATED', protocol: 'SSH' }],
  });

  it('has a tab for configurations and one for its system when there are keys for them', () => {
    signIn();
    expect(show()).toMatchObject({ osInformation: false, info: { rtdLivePing: true } });
    expect(show().configurationManagement).toBeFalsy();
    expect(show(key('CONFIGURATION_MANAGEMENT')).configurationManagement).toBe(true);
    expect(show(key('OS_MANAGEMENT')).osInformation).toBe(true);
    // The key is the same as in the line before, so it is the role of the director that hides the
    // system tab.
    signIn('DIRECTOR');
    expect(show(key('OS_MANAGEMENT')).osInformation).toBe(false);
  });

  it.each([
    ['an access point', 13, { accessPoint: true, networkController: false }],
    ['a controller of access points', 14, { accessPoint: false, networkController: true }],
    ['neither', 0, { accessPoint: false, networkController: false }],
  ])('is %s', (_kind, internal_type, items) => {
    // Both rules are on, so the internal type alone decides. The second row makes sure that a
    // controller isn't offered as an access point too.
    signIn();
    expect(show({ internal_type })).toMatchObject(items);
  });
});

describe('the menu', () => {
  // The menu is decided at the sign-in itself, so no site is opened in these tests.
  it.each<[UserType, object]>([
    ['PARTNER', { inventoryDashboard: true, sharedAlerts: true, automationAndScripts: true }],
    ['MINION', { monitoringDashboards: true, sharedAlerts: false, automationAndScripts: false }],
    ['DIRECTOR', { inventoryDashboard: false, monitoringDashboards: false, alertsSettings: false }],
  ])('of a %s: %o', (type, items) => {
    signIn(type);
    expect(store.getState().side_menu.items).toMatchObject(items);
  });

  it('offers nothing that an account has no rules for', () => {
    signIn('PARTNER', { side_menu: null, overview: null });
    const { side_menu, overview } = store.getState();
    expect(side_menu.items.sharedAlerts).toBeFalsy();
    // This entry follows `has_software_agent`, which lies outside the `side_menu` group and so
    // survives its absence.
    expect(side_menu.items.addAnAgent).toBe(true);
    expect(overview.items.poweredByOnMap).toBeFalsy();
  });

  it.each([
    [{ gui: { logo_url: 'logo.png' } }, true],
    [{ gui: { logo_url: '' } }, false],
    [{}, false],
  ])('with the customisations %o names the maker on the map: %s', (customizations, expected) => {
    signIn('PARTNER', {}, { customizations });
    expect(store.getState().overview.items.poweredByOnMap).toBe(expected);
  });

  it('has no inventory on a phone', () => {
    const inventory = () => store.getState().side_menu.items.inventoryDashboard;
    // With this browser name alone the inventory is still offered, as the window is wide enough
    // for a tablet. Only the width of 390 below turns the device into a phone.
    vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue('TarvexTestBrowser');
    signIn();
    expect(inventory()).toBe(true);
    vi.stubGlobal('innerWidth', 390);
    // A new sign-in is needed after each change, because the menu looks at the device only while
    // it is being decided.
    signIn();
    expect(inventory()).toBe(false);
    // This takes back the browser name but not the stubbed width, so the last check covers a
    // narrow window outside the native app, which keeps its inventory.
    vi.restoreAllMocks();
    signIn();
    expect(inventory()).toBe(true);
  });
});
