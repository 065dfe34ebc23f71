import './merged.texts';
import type { Device } from '@/domain/devices/Device';
import type { Right } from '@/platform/right';

type Mergeable = Pick<Device, 'agent_id' | 'protocol' | 'isExternalIPDevice'>;

/** One machine has several interfaces in one network; a merged device stays as it is. */
export function canMerge(devices: readonly Mergeable[]): Right {
  const [first, ...others] = devices;
  const areOfOneSite = others.every(({ agent_id }) => agent_id === first?.agent_id);
  const arePlain = devices.every(
    ({ protocol, isExternalIPDevice }) => protocol !== 'CLUSTER' && !isExternalIPDevice,
  );
  return (others.length > 0 && areOfOneSite && arePlain) || 'MERGE_DEVICES.YOU_CANNOT_PERFORM';
}
