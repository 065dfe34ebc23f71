import type { Device } from '@/entities/Device';
import { mayMergeDevices } from '@/entities/userRights';
import { inject } from '@/platform/injector';

/** Made of several interfaces, for people who may take it apart. */
export const isMerged = ({ protocol }: Pick<Device, 'protocol'>): boolean =>
  protocol === 'CLUSTER' && mayMergeDevices(inject('userService').getUser()) === true;
