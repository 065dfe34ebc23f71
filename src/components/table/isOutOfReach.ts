/** What rows of sites and devices may hold, whichever search they come from. */
interface Reach {
  /** A record for a site, a word for a device. */
  status?: { value?: unknown } | string | null;
  /** The site of a device, and how it is. */
  agent_id?: number;
  agent_status?: string | null;
  /** "DUMMY" for what people have entered by hand: nothing on the network answers for it. */
  protocol?: string | null;
  isOnline?: boolean;
}

/** Whether the row is a site or a device that can't be reached now. Of an offline site, no device can. */
export function isOutOfReach(row: object): boolean {
  const { status, agent_id, agent_status, protocol, isOnline } = row as Reach;
  if (isOnline !== undefined) return isOnline === false;
  if (status && typeof status === 'object')
    return 'value' in status && String(status.value).toUpperCase() !== 'ONLINE';
  if (agent_id === undefined || protocol === 'DUMMY') return false;
  return status !== 'ONLINE' || (agent_status ?? 'ONLINE') !== 'ONLINE';
}
