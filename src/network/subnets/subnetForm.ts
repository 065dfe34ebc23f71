import type { RoutedSubnet } from '@/domain/sites/agentState';
import { ipAddressProblem } from '@/kit/form/networkProblems';
import { calculateMask } from '@/requests/sites/subnetRequests';

/** What people type. */
export interface SubnetForm {
  name: string;
  address: string;
  mask: string;
  isAdvanced: boolean;
}

/** What the service takes. */
export type SubnetDetails = Omit<RoutedSubnet, 'id' | 'netmask'>;

/** A collector looks into small networks only. */
const MASKS = [0, 128, 192, 224, 240, 248, 252, 254, 255].map((last) => `255.255.255.${last}`);

export const maskGroups = [
  { items: MASKS.map((mask) => ({ value: mask, title: `${mask} (/${calculateMask(mask)})` })) },
];

export const toForm = (subnet?: SubnetDetails): SubnetForm => ({
  name: subnet?.name ?? '',
  address: subnet?.address ?? '',
  mask: subnet?.subnet_mask ?? '255.255.255.0',
  isAdvanced: subnet?.advanced_discovery ?? false,
});

/** People type any address of a network; it is known by its first one. */
function firstAddress(address: string, mask: string): string {
  const kept = mask.split('.');
  return address
    .trim()
    .split('.')
    .map((part, place) => Number(part) & Number(kept[place]))
    .join('.');
}

export const toSubnet = ({ name, address, mask, isAdvanced }: SubnetForm): SubnetDetails => ({
  name: name.trim(),
  address: firstAddress(address, mask),
  subnet_mask: mask,
  advanced_discovery: isAdvanced,
});

export const addressProblem = ({ address }: SubnetForm) => ipAddressProblem(address);
