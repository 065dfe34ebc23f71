interface LandingTarget {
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

/** Where the address of a hand-off leads. What a link names and nobody knows leads to its site, or home. */
export function landingTarget(
  query: URLSearchParams,
  exists: (state: string) => boolean,
): LandingTarget {
  const { stateName, stateParams = {} } = parse(query.get('redirect'));
  if (stateName) return exists(stateName) ? { state: stateName, params: stateParams } : HOME;

  const named = query.get('state') ?? '';
  const agentId = query.get('agentid');
  const other = OTHER_SCREENS[named];
  if (other) return exists(other) ? { state: other, params: {} } : HOME;
  if (!agentId) return HOME;
  const screen = `app.agent.${SITE_SCREENS[named] ?? named}`;
  return { state: named && exists(screen) ? screen : 'app.agent', params: { agentId } };
}

function parse(redirect: string | null): { stateName?: string; stateParams?: object } {
  try {
    const value: unknown = JSON.parse(redirect ?? '');
    return typeof value === 'object' && value !== null ? value : {};
  } catch {
    return {};
  }
}
