import type { HealthColor } from './siteHealth';

/** Also the texts on the filter buttons. */
export type StatusId = 'Healthy' | 'Issues' | 'Down';

export type StatusCounters = Record<StatusId, number>;

export const statusOptions: readonly { id: StatusId; color: HealthColor }[] = [
  { id: 'Healthy', color: 'online' },
  { id: 'Issues', color: 'favourites' },
  { id: 'Down', color: 'offline' },
];

export const allStatuses: readonly StatusId[] = statusOptions.map(({ id }) => id);

export const toggled = (filter: readonly StatusId[], status: StatusId): StatusId[] =>
  filter.includes(status) ? filter.filter((one) => one !== status) : [...filter, status];
