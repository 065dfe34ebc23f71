import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';

type Known = Pick<Device, 'id' | 'agent_id'>;

const keyOf = ({ id, agent_id }: Known) =>
  `tarvex.agent${agent_id}.device${id}.unlock_notification`;

/** Whoever was offered to unlock a device, or has locked it, is not asked about it again. */
export const wasUnlockOffered = (device: Known): boolean =>
  inject('$localStorage').get(keyOf(device)) === 'true';

export const noteUnlockOffer = (device: Known): void =>
  inject('$localStorage').set(keyOf(device), true);
