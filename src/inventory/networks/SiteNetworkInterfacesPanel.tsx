/*
 * Loads the networks of a site and spreads them over one card for each section, below a warning
 * about large networks. The row of the table gives the starting state of the warning; from then on
 * the panel keeps its own. Dismissing the warning reaches both the panel and, through onSilenced,
 * whoever holds the cell.
 */
import { useState } from 'react';
import { Loaded } from '@/components/Loaded';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { AgentNetmaskWarningBox } from '@/sites/site/networkRange/AgentNetmaskWarningBox';
import type { ListedSite } from '../listedRows';
import { RowPanel } from '../panels/RowPanel';
import { SitePanelHeader } from '../panels/SitePanelHeader';
import { NetworkInterfacesSectionCard } from './NetworkInterfacesSectionCard';
import { networkInterfacesSections } from './networkInterfacesSections';
import { translate } from './networks.texts';
import { useAgentNetworkInterfaces } from './useAgentNetworkInterfaces';

export type SiteWithNetworks = ListedSite &
  Pick<SearchedSite, 'counters' | 'network_interfaces' | 'ip_address'>;

interface SiteNetworkInterfacesPanelProps {
  site: SiteWithNetworks;
  onClose: () => void;
  onSilenced: () => void;
}

/** The networks that a site watches, of each kind; routed ones are added and removed here. */
export function SiteNetworkInterfacesPanel({
  site,
  onClose,
  onSilenced,
}: SiteNetworkInterfacesPanelProps) {
  // A missing network_interfaces counts as not partial.
  const isPartial = site.network_interfaces?.partially_scanned === true;
  // The row is read just once, when the panel is mounted, so a later change of big_networks_alert
  // doesn't reach an open panel. Anything but SILENT, a missing value too, starts with the warning
  // on.
  const [isSilent, setSilent] = useState(site.network_interfaces?.big_networks_alert === 'SILENT');
  const networks = useAgentNetworkInterfaces(site.id, isPartial);
  // The warning box and the cards wait for the networks. After setSilent(true) the box is gone and
  // the cards get isWarned as false.
  return (
    <RowPanel
      title={translate('NETWORK_INTERFACES.TITLE')}
      onClose={onClose}
      header={<SitePanelHeader site={site} />}
      data-testid="networkInterfacesPanel"
    >
      <Loaded reply={networks}>
        {(entries) => (
          <>
            {!isSilent && (
              <AgentNetmaskWarningBox
                siteId={site.id}
                partiallyScanned={isPartial}
                onWarningBoxDismissNotifyCell={onSilenced}
                onWarningBoxDismissNotifyPanel={() => setSilent(true)}
              />
            )}
            {networkInterfacesSections.map((section) => (
              <NetworkInterfacesSectionCard
                key={section.id}
                agentId={site.id}
                section={section}
                networks={entries[section.id]}
                isWarned={!isSilent}
              />
            ))}
          </>
        )}
      </Loaded>
    </RowPanel>
  );
}
