import type { Device } from '@/domain/devices/Device';
import type { Outlet } from '@/domain/devices/outlets/outlets';

const MAIN_ZONE = 'Main Zone';
/** The main zone comes first, the others by their name. */
const sortKeyOf = ({ name = '' }: Outlet) => (name === MAIN_ZONE ? '0000000' : name);

/** The zones of a receiver that can be switched on and off. */
export function switchableZones({ outlet }: Pick<Device, 'outlet'>): Outlet[] {
  return Object.values(outlet)
    .filter(({ type, capabilities }) => type === 'AV_ZONE' && capabilities?.includes('TOGGLE'))
    .sort((a, b) => (sortKeyOf(a) < sortKeyOf(b) ? -1 : 1));
}

export const playedBy = ({ details }: Outlet): string | undefined =>
  details?.possible_inputs?.find(({ id }) => id === details.input_id)?.name;
