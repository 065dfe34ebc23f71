/*
 * Checks which screen a hand-off query leads to, given a short list of screens and a rule for
 * which of them can be opened.
 */
import { expect, test } from 'vitest';
import { landingTarget } from './landingTarget';

/**
 * app.agent_discovery is absent, so a link to it ends on app.overview although landingTarget knows
 * the name.
 */
const SCREENS = [
  'app.overview',
  'app.alerts_settings',
  'app.agent',
  'app.agent.devices',
  'app.agent.externalSubnet',
];
const json = (value: object) => `redirect=${encodeURIComponent(JSON.stringify(value))}`;

// A readable redirect wins over the other parameters: the first row leads to site 12, not 5. Ids
// from agentid stay strings, those from the redirect keep their JSON type.
test.each([
  [
    `state=devices&agentid=5&${json({ stateName: 'app.agent', stateParams: { agentId: 12 } })}`,
    'app.agent',
    { agentId: 12 },
  ],
  ['state=devices&agentid=5', 'app.agent.devices', { agentId: '5' }],
  ['state=external_subnet&agentid=5', 'app.agent.externalSubnet', { agentId: '5' }],
  ['state=external_subnet', 'app.overview', {}],
  ['state=shared_alerts&agentid=5', 'app.alerts_settings', {}],
  ['agentid=5', 'app.agent', { agentId: '5' }],
  ['redirect=%7Bbroken&agentid=5', 'app.agent', { agentId: '5' }],
  ['', 'app.overview', {}],
  // What nobody knows must not end on a blank page, nor what lacks its site.
  ['state=nowhere&agentid=5', 'app.agent', { agentId: '5' }],
  ['state=app.agent_discovery', 'app.overview', {}],
  [json({ stateName: 'app.nowhere' }), 'app.overview', {}],
  [json({ stateName: 'app.agent' }), 'app.overview', {}],
  ['state=devices&agentid=', 'app.overview', {}],
])('"%s" leads to %s', (query, state, params) => {
  // A site screen without agentId counts as closed, as app.agent with empty params does.
  const isOpen = (target: { state: string; params: object }) =>
    SCREENS.includes(target.state) &&
    (!target.state.startsWith('app.agent') || 'agentId' in target.params);
  expect(landingTarget(new URLSearchParams(query), isOpen)).toEqual({ state, params });
});
