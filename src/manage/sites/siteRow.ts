import type { Agent } from '@/domain/sites/Agent';
import type { IconName } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { platformLabel } from '@/sites/platformLabel';

/** All that a row shows of a site, and what the rows are sorted and grouped by. */
export interface SiteRow {
  id: number;
  display_name: string;
  icon: IconName;
  platform: string;
  isOnline: boolean;
  last_change: string;
  ip_address: string;
  hw_address: string;
  organization: string;
  keeper: string;
  customer: string;
  customerTag: string;
  isShared: boolean;
}

export function readSiteRow(site: Agent): SiteRow {
  const { id, display_name, platform, status, ip_address, installation_info: customer } = site;
  // Searches don't tell it; the list of sites may have.
  const isTarvexBox = Boolean(inject('agentService').getAgent(id)?.isTarvexBox());
  return {
    id,
    display_name,
    icon: site.getPlatformIcon() as IconName,
    platform: platformLabel(platform, isTarvexBox),
    isOnline: site.isOnline(),
    last_change: status.last_change ?? '',
    ip_address: ip_address ?? '',
    hw_address: site.hw_address ?? '',
    organization: site.organization?.name ?? '',
    keeper: site.keeper?.name ?? '',
    customer: customer?.email ?? '',
    customerTag: customer?.customer_id ?? '',
    isShared: site.access_right?.status === 'GRANTED',
  };
}
