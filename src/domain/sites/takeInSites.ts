import { groomDto } from '@/domain/core/groomDto';
import { store } from '@/domain/core/store';
import type { Agent } from '@/domain/sites/Agent';
import { agentsActions, type SiteUpdate } from '@/domain/sites/agentsSlice';
import { inject } from '@/platform/injector';
import { liveChanged } from '@/platform/live';
import type { AgentRecord, SiteChanges, SiteSettings } from '@/requests/sites/agentRecord';
import {
  type Asked,
  beforeAsking,
  isWrittenSince,
  noteWrite,
  wasWritten,
  withoutWritten,
} from '../core/acceptedWrites';
import { isKnown } from '../core/isKnown';
import { countSites } from './countSites';

/** What the application itself knows of a site, told along with what the service says. */
type SiteNews = SiteChanges & Partial<Pick<Agent, 'echo_failed' | 'deputy_owned'>>;

/** Noted like a field of the site, though it has none of this name. */
const LEFT = '(left)';

interface Answer {
  /** What `beforeAsking` gave before the question. */
  asked: Asked;
  /** The records hold only some fields: they change sites that are there and add none. */
  isPartial?: boolean;
  /** The records are all that the user has: sites that are missing are gone. */
  isComplete?: boolean;
  /** Sites that the user has given up. */
  left?: readonly number[];
  /** Sites that are gone stay in the store until sign-out. */
  keepsStored?: boolean;
}

/**
 * The one way for what the service answers about sites. It updates the live objects and the store's
 * copy together, in one dispatch, and leaves alone what has not changed, and the fields that were
 * written since the question: nobody may ask for the others again. Settings are told in parts; every
 * other field replaces the one that was there.
 */
export function takeInSites(
  records: readonly SiteNews[],
  { asked, isPartial = false, isComplete = false, left = [], keepsStored = false }: Answer,
): void {
  const { data, cleanCurrentAgent } = inject('agentService');
  const { agents } = data;

  const updates: SiteUpdate[] = [];
  const gone = isComplete ? missingIn(records, agents, asked) : [...left];
  let isChanged = gone.length > 0;
  for (const id of gone) delete agents[id];
  if (gone.includes(data.current.id ?? 0)) cleanCurrentAgent();
  for (const record of records) {
    const known = agents[record.id];
    if (!known && isWrittenSince(asked, `site ${record.id}`, LEFT)) continue;
    const news = known ? newsOf(known.settings, record, asked) : record;
    if (known ? isKnown(known, news) : isPartial) continue;
    const site = known?.updateAgentWith(news) ?? addSite(agents, news as AgentRecord);
    isChanged = true;
    if (isUsable(site) && (!isPartial || isStored(site))) updates.push(groomDto(news));
  }
  if (!isChanged) return;

  Object.assign(data, countSites(Object.values(agents)));
  const removed = keepsStored ? [] : gone;
  if (updates.length > 0 || removed.length > 0) {
    store.dispatch(agentsActions.takenIn({ updates, gone: removed, isComplete }));
  }
  liveChanged();
}

/** The one way for what the service has accepted: tell only the fields that were written. */
export function sitesWritten(changes: readonly SiteChanges[]): void {
  for (const { id, settings, ...fields } of changes) {
    noteWrite(`site ${id}`, Object.keys(fields));
    if (settings) noteWrite(`settings of site ${id}`, Object.keys(settings));
  }
  takeInSites(changes, { asked: beforeAsking(), isPartial: true });
}

/** The one way for a site that the user has given up: no answer that is still on its way brings it back. */
export function siteLeft(id: number): void {
  noteWrite(`site ${id}`, [LEFT]);
  takeInSites([], { asked: beforeAsking(), left: [id] });
}

/** Nobody has to be told that such a site is gone. */
export const hasLeftSite = (id: number): boolean => wasWritten(`site ${id}`, LEFT);

/** What an answer still has to say about a site. */
export function newsOf(
  knownSettings: SiteSettings | undefined,
  record: SiteNews,
  asked: Asked,
): SiteNews {
  const { id, settings } = record;
  const news = withoutWritten(record, asked, `site ${id}`);
  if (!settings) return news;
  const others = withoutWritten(settings, asked, `settings of site ${id}`);
  return { ...news, settings: { ...knownSettings, ...others } };
}

function addSite(agents: Record<number, Agent>, record: AgentRecord): Agent {
  const site = inject('agentFactory').createAgent(record);
  agents[site.id] = site;
  noteWrite(`site ${site.id}`);
  return site;
}

/** Sites that were only offered, or whose time has run out, have tables of their own. */
const isUsable = ({ access_right }: Agent): boolean =>
  access_right?.status !== 'PROPOSED' && (access_right?.mode ?? 'ACTIVE') === 'ACTIVE';

/** Not any more when a write is answered after the sign-out: some fields alone make no site. */
const isStored = ({ id }: Agent): boolean => id in store.getState().agents.entities;

/** One that came after the question can't be in its answer. */
function missingIn(
  records: readonly SiteNews[],
  agents: Record<number, Agent>,
  asked: Asked,
): number[] {
  const listed = new Set(records.map(({ id }) => id));
  return Object.keys(agents)
    .map(Number)
    .filter((id) => !listed.has(id) && !isWrittenSince(asked, `site ${id}`));
}
