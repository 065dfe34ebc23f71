import type { Records } from '../core/records';
import type { Board } from './boards.records';

/** Where the tickets of a site are opened, by the ticket systems that its company is connected to. */
export function boardsOfSite(
  { boards, channels }: Records,
  companyId: number,
  siteId: number,
): Record<string, Board[]> {
  const systems = [...channels.get(companyId).values()].flatMap(({ type, endpoint }) => {
    if (type !== 'TICKETING_SYSTEM') return [];
    const own = boards
      .get(companyId)
      .get(endpoint)
      .filter(({ agents }) => agents.includes(siteId));
    return own.length > 0 ? [[endpoint, own]] : [];
  });
  return Object.fromEntries(systems);
}
