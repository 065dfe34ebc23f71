import '@/sites/site/networkRange/networkRange.texts';
import { useSelector } from 'react-redux';
import type { RootState } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { MultiBadgeCell } from '@/kit/table/cells/MultiBadgeCell';
import { NoItemsNode } from '@/kit/table/cells/NoItemsNode';
import { PanelCell } from '../cells/PanelCell';
import { translate } from '../inventory.texts';
import { networksOf } from '../sites/siteCounts';
import { SiteNetworkInterfacesPanel, type SiteWithNetworks } from './SiteNetworkInterfacesPanel';

interface SiteNetworkInterfacesCellProps {
  site: SiteWithNetworks;
  /** Nobody is to be warned any more that its network is watched only in part. */
  onSilenced: () => void;
}

/** What the collector of a site watches. Routed networks are counted at once when one comes or goes. */
export function SiteNetworkInterfacesCell({ site, onSilenced }: SiteNetworkInterfacesCellProps) {
  const subnets = useSelector((state: RootState) =>
    agentsSelectors.selectAgentSubnetsById(state, site.id),
  );
  const items = networksOf(site, subnets?.length);
  const { partially_scanned, big_networks_alert } = site.network_interfaces ?? {};
  return (
    <PanelCell
      panelId="NETWORK-INTER_PANEL"
      row={site.id}
      panel={(close) => (
        <SiteNetworkInterfacesPanel site={site} onClose={close} onSilenced={onSilenced} />
      )}
      hasValue={items.length > 0}
    >
      <MultiBadgeCell
        items={items}
        showNotice={partially_scanned === true && big_networks_alert === 'VISIBLE'}
        noticeTooltip={translate('AGENT.NETWORK_MONITORING_ISSUE.TITLE')}
        noItemsNode={<NoItemsNode customText={translate('VIEW_DETAILS')} />}
      />
    </PanelCell>
  );
}
