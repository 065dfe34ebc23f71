import type { Device } from '@/domain/devices/Device';
import { mayMergeDevices } from '@/domain/people/userRights';
import { inject } from '@/platform/injector';

/** Made of several interfaces, for people who may take it apart. */
export const isMerged = ({ protocol }: Pick<Device, 'protocol'>): boolean =>
  protocol === 'CLUSTER' && mayMergeDevices(inject('userService').getUser()) === true;
