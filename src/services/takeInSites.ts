import type { Agent } from '@/entities/Agent';
import { inject } from '@/platform/injector';
import { liveChanged } from '@/platform/live';
import type { AgentRecord, SiteChanges } from '@/requests/sites/agentRecord';
import { agentsActions, type SiteUpdate } from '@/store/agentsSlice';
import { groomDto } from '@/store/groomDto';
import { store } from '@/store/store';
import { countSites } from './agents/siteCounters';
import { isKnown } from './isKnown';

/** What the application itself knows of a site, told along with what the service says. */
type Told = SiteChanges & Partial<Pick<Agent, 'echo_failed' | 'deputy_owned'>>;

interface Options {
  /** The records hold only some fields: they change sites that are there and add none. */
  isPartial?: boolean;
  /** The records are all that the user has: sites that are missing are gone. */
  isComplete?: boolean;
  /** Sites that are gone stay in the store until sign-out. */
  keepsStored?: boolean;
}

/**
 * The one way for what the service says about sites, after a read or an accepted write. It updates
 * the live objects and the store's copy together, in one dispatch, and leaves alone what has not
 * changed. Settings are told in parts; every other field replaces the one that was there.
 */
export function takeInSites(
  records: Told[],
  { isPartial = false, isComplete = false, keepsStored = false }: Options = {},
): void {
  const { data } = inject('agentService');
  const { createAgent } = inject('agentFactory');
  const { agents } = data;

  const updates: SiteUpdate[] = [];
  const gone = isComplete ? missingIn(records, agents) : [];
  let isChanged = gone.length > 0;
  for (const id of gone) delete agents[id];
  for (const record of records) {
    const known = agents[record.id];
    if (known ? isKnown(known, record) : isPartial) continue;
    const changes = known?.settings && record.settings ? withAllSettings(record, known) : record;
    const site = known?.updateAgentWith(changes) ?? createAgent(changes as AgentRecord);
    agents[record.id] = site;
    isChanged = true;
    if (isUsable(site) && (!isPartial || isStored(site))) updates.push(groomDto(changes));
  }
  if (!isChanged) return;

  Object.assign(data, countSites(Object.values(agents)));
  const removed = keepsStored ? [] : gone;
  if (updates.length > 0 || removed.length > 0) {
    store.dispatch(agentsActions.takenIn({ updates, gone: removed, isComplete }));
  }
  liveChanged();
}

/** Sites that were only offered, or whose time has run out, have tables of their own. */
const isUsable = ({ access_right }: Agent): boolean =>
  access_right?.status !== 'PROPOSED' && (access_right?.mode ?? 'ACTIVE') === 'ACTIVE';

/** Not any more when a write is answered after the sign-out: some fields alone make no site. */
const isStored = ({ id }: Agent): boolean => id in store.getState().agents.entities;

const withAllSettings = (record: Told, { settings }: Agent): Told => ({
  ...record,
  settings: { ...settings, ...record.settings },
});

function missingIn(records: Told[], agents: Record<number, Agent>): number[] {
  const listed = new Set(records.map(({ id }) => id));
  return Object.keys(agents)
    .map(Number)
    .filter((id) => !listed.has(id));
}
