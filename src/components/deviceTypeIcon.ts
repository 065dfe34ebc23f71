import type { IconName } from '@/kit/SvgIcon';
import { icons } from './deviceTypes.icons';

/** The icon that a device names, or the generic one: the service may know newer types. */
export const deviceTypeIcon = (icon: string): IconName =>
  icon.replace(/^icon-/, '') in icons ? (icon as IconName) : 'generic';
