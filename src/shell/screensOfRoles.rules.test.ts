/*
 * Checks which screens are closed to each user type, and which ones close when a single
 * presentation rule is off. The states come from the feature modules themselves; closedTo builds a
 * user and puts each state's access to isForbidden. The comparison is exact, so a screen that
 * becomes closed or open to a type needs its row changed too.
 */
import { expect, it } from 'vitest';
import { presentationRulesFrom } from '@/domain/core/presentationRules';
import { User } from '@/domain/people/User';
import type { Feature } from '@/platform/feature';
import type { UserType } from '@/requests/account/userRecord';
import { isForbidden } from './checkTarget';

/**
 * Modules are found by file name, so a new one takes part without being listed here.
 */
const modules = import.meta.glob<Feature>('../**/*.module.ts', { eager: true, import: 'feature' });
const states = Object.values(modules).flatMap((feature) => feature.states ?? []);

/** The screens that stay closed, also to who knows their address. */
function closedTo(type: UserType, side_menu: object = {}): string[] {
  const user = new User({
    id: 7,
    type,
    features: { sites_explorer: { visible: true }, endpoint_module: { visible: true } },
    presentation_rules: presentationRulesFrom({ side_menu }),
  });
  // A state that declares no access is judged by an empty one. Names lose their prefix:
  // 'app.agent.alerts' is listed as 'agent.alerts'.
  return states
    .filter(({ access = {} }) => isForbidden(access, user))
    .map(({ name }) => name.replace('app.', ''))
    .filter((name) => name !== 'overview')
    .sort();
}

/**
 * Gives six names, two for each system, such as 'itGlue' and 'itGlue.deviceMatcher'.
 */
const documentation = ['connectwiseDoc', 'itGlue', 'syncroMSPDoc'].flatMap((system) => [
  system,
  `${system}.deviceMatcher`,
]);
const integrations = ['external_integrations.dTools', ...documentation];
const codeOfScripts = 'external_integrations.custom_driver_detail';
/**
 * The order is free, as both sides are sorted before they are compared. Duplicates do count:
 * codeOfScripts is also in scripts, so a row that spreads both lists would expect it twice and
 * fail.
 */
const toOverseers = [
  ...['agent.alerts', 'alerts_settings', 'endpoint', 'external_integrations', codeOfScripts],
  ...['inventoryDashboard', 'manage', 'monitoringDashboard', ...integrations],
];
const scripts = ['agent.custom_driver_device_consumption', codeOfScripts];

it.each<[who: UserType, closed: string[]]>([
  ['STANDARD', []],
  ['PARTNER', []],
  ['TEAM_LEADER', []],
  ['DEPUTY', []],
  [
    'MINION',
    ['agent.collaboration_guest_manage', 'agent.collaboration_owner', 'endpoint', ...scripts],
  ],
  ['DIRECTOR', ['agent.collaboration_guest_manage', ...toOverseers]],
  ['MANAGER', ['agent.collaboration_guest_manage', ...toOverseers]],
  ['AREA_MEMBER', toOverseers],
])('%s', (type, closed) => {
  expect(closedTo(type)).toEqual(closed.toSorted());
});

// The table above shows that nothing is closed to a PARTNER, so whatever closes here is due to the
// one rule.
it.each<[rule: string, closed: string[]]>([
  ['can_see_inventory_dashboard', ['inventoryDashboard']],
  ['can_see_monitoring_dashboards', ['monitoringDashboard']],
  ['can_see_automation_and_scripts', scripts],
  ['can_see_external_integrations', integrations],
])('an account without %s', (rule, closed) => {
  expect(closedTo('PARTNER', { [rule]: false })).toEqual(closed.toSorted());
});
