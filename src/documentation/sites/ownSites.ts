import { store } from '@/domain/core/store';
import { selectSiteLabels } from '@/domain/sites/siteLabels';
import { inject } from '@/platform/injector';

export interface OwnSite {
  id: number;
  name: string;
  isOnline: boolean;
  timezone: string | undefined;
  importantDevices: number;
  /** All that people search it by, in small letters. */
  searched: string;
}

/** Sites that are shared with us, or whose access has ended, are linked by their owners. */
export function ownSites(): OwnSite[] {
  const labels = selectSiteLabels(store.getState());
  return Object.values(inject('agentService').data.agents)
    .flatMap((site) => {
      const { mode, status } = site?.access_right ?? {};
      if (!site || mode === 'EXPIRED' || status !== 'OWNED') return [];
      const { customer_tag, contract_id, email } = site.installation_info ?? {};
      const name = labels[site.id] ?? site.display_name ?? '';
      return {
        id: site.id,
        name,
        isOnline: site.isOnline(),
        timezone: site.timezone,
        importantDevices: site.importantDevicesCount,
        searched: [name, customer_tag, contract_id, email, site.licence?.bound_mac_address]
          .filter(Boolean)
          .join('\n'),
      };
    })
    .sort((a, b) => a.name.localeCompare(b.name));
}
