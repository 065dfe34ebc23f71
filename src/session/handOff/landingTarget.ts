export interface LandingTarget {
  state: string;
  params: object;
}

/** Site screens whose short name in links differs from that of their state. */
const SITE_SCREENS: Record<string, string> = {
  external_subnet: 'externalSubnet',
};

const OTHER_SCREENS: Record<string, string> = {
  shared_alerts: 'app.alerts_settings',
  'app.agent_discovery': 'app.agent_discovery',
};

const HOME: LandingTarget = { state: 'app.overview', params: {} };

/** Where the address of a hand-off leads. What a link names and nobody can open leads to its site, or home. */
export const landingTarget = (
  query: URLSearchParams,
  isOpen: (target: LandingTarget) => boolean,
): LandingTarget => namedTargets(query).find(isOpen) ?? HOME;

function namedTargets(query: URLSearchParams): LandingTarget[] {
  const { stateName, stateParams = {} } = parse(query.get('redirect'));
  if (stateName) return [{ state: stateName, params: stateParams }];

  const named = query.get('state') ?? '';
  const other = OTHER_SCREENS[named];
  if (other) return [{ state: other, params: {} }];
  const agentId = query.get('agentid');
  if (!agentId) return [];
  return [`app.agent.${SITE_SCREENS[named] ?? named}`, 'app.agent'].map((state) => ({
    state,
    params: { agentId },
  }));
}

function parse(redirect: string | null): { stateName?: string; stateParams?: object } {
  try {
    const value: unknown = JSON.parse(redirect ?? '');
    return typeof value === 'object' && value !== null ? value : {};
  } catch {
    return {};
  }
}
