/*
 * Works out the tickets anew from the sent alerts at each call. An end looks only among tickets
 * opened so far, so alerts have to come in the order they happened.
 */
import type { Records } from '../core/records';

interface Ticket {
  system: string;
  site_id: number;
  device_id?: number;
  opened: number;
  closed?: number;
}

/** An alert opens a ticket; when it is over, the ticket closes if its channel wants that. */
export function ticketsOf({ sentAlerts, channels, sites, accounts }: Records): Ticket[] {
  const tickets: Ticket[] = [];
  for (const { by, to: system, event, site_id, device_id, at } of sentAlerts()) {
    if (by !== 'TICKETING_SYSTEM') continue;
    if (event !== 'agent_online' && event !== 'device_online') {
      tickets.push({ system, site_id, ...(device_id && { device_id }), opened: at });
      continue;
    }
    const owner = accounts.get(sites.get(site_id)?.access_right.target_user_id ?? 0);
    const channel = [...channels.get(owner?.employer_id ?? 0).values()].find(
      ({ endpoint }) => endpoint === system,
    );
    // For an alert about the site itself device_id is undefined on both sides, so it does not
    // match a device's ticket.
    const open = tickets.findLast(
      (one) => one.system === system && one.site_id === site_id && one.device_id === device_id,
    );
    // A ticket that has closed keeps its first closing time.
    if (open && channel?.connection?.close_ticket_automatically) open.closed ??= at;
  }
  return tickets;
}
