import type { HealthColor } from './siteHealth';

/** Used as the texts on the filter buttons, too. */
export type StatusId = 'Healthy' | 'Issues' | 'Down';

export type StatusCounters = Record<StatusId, number>;

export const statusOptions: readonly { id: StatusId; color: HealthColor }[] = [
  { id: 'Healthy', color: 'online' },
  { id: 'Issues', color: 'favourites' },
  { id: 'Down', color: 'offline' },
];

export const allStatuses: readonly StatusId[] = statusOptions.map(({ id }) => id);

/** After a press: the first one narrows the list to what was pressed, others add and take away. */
export function toggled(shown: readonly StatusId[], status: StatusId): readonly StatusId[] {
  if (shown.length === allStatuses.length) return [status];
  const isChosen = (one: StatusId) => shown.includes(one) !== (one === status);
  return allStatuses.filter(isChosen);
}
