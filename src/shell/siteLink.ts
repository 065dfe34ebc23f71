import type { Redirect } from './checkTarget';

/** "?agentid=42&state=devices" behind the route opens a site, at the screen it names if that may come first. */
export function readSiteLink(
  query: Record<string, unknown>,
  isEntry: (state: string) => boolean,
): Redirect | undefined {
  const { agentid, state } = query;
  if (!agentid) return undefined;
  const named = `app.agent.${state}`;
  return {
    to: state && isEntry(named) ? named : 'app.agent',
    params: { agentId: String(agentid) },
  };
}
