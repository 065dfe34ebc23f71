/*
 * Picks the one message that explains the list by testing conditions in a fixed order. The result
 * is undefined when none applies, and SitesOverview then falls back to noMatchingAgents if its
 * list is empty.
 */
import type { StatusCounters, StatusId } from '../list/statusOptions';

export type OverviewStatus =
  | 'noAgents'
  | 'noFilters'
  | 'noProblems'
  | 'noDown'
  | 'noIssues'
  | 'someProblems'
  | 'noMatchingAgents';

interface Overview {
  /** Before search and filters. */
  agentNumber: number;
  counters: StatusCounters;
  filters: readonly StatusId[];
  searchText: string;
  /** Sites that are listed in the end. */
  listed: number;
}

/** What the list has to say for itself, if anything; the first that applies. */
export function calculateOverviewStatus({
  agentNumber,
  counters: { Healthy, Issues, Down },
  filters,
  searchText,
  listed,
}: Overview): OverviewStatus | undefined {
  // True for exactly these statuses in any order; comparing lengths is enough as long as filters
  // holds no status twice.
  const shows = (...ids: StatusId[]) =>
    filters.length === ids.length && ids.every((id) => filters.includes(id));
  if (agentNumber === 0) return 'noAgents';
  if (filters.length === 0) return 'noFilters';
  // Comes before noDown and noIssues, so those two are reached only when the other kind of problem
  // exists.
  if (!filters.includes('Healthy') && Issues + Down === 0) return 'noProblems';
  if (shows('Down') && Down === 0) return 'noDown';
  if (shows('Issues') && Issues === 0) return 'noIssues';
  if (shows('Healthy') && Healthy === 0 && Issues + Down > 0) return 'someProblems';
  if (shows('Healthy', 'Issues') && Healthy + Issues === 0 && Down > 0) return 'someProblems';
  if (searchText && listed === 0 && Healthy + Issues + Down === 0) return 'noMatchingAgents';
  return undefined;
}
