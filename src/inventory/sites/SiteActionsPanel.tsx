/*
 * Draws a side panel with three cards of links and actions for one site. The links lead to screens
 * of the site, while the actions open a popup or a guide above the table. What the person may do
 * is worked out from the user and the agent that the services hold, and goes to the entries as
 * their `right`.
 */
import { mayWatchBeyondSite } from '@/domain/people/userRights';
import { canManageAccess } from '@/domain/sites/siteRights';
import { TitledCard } from '@/kit/cards/TitledCard';
import { openLayer } from '@/kit/layers/openLayer';
import { VlanGuide } from '@/network/extendedMonitoring/vlan/VlanGuide';
import { useRoutedNetworks } from '@/network/subnets/useRoutedNetworks';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { translate } from '../inventory.texts';
import { PanelAction, PanelLink } from '../panels/PanelAction';
import { RowPanel } from '../panels/RowPanel';
import { SitePanelHeader } from '../panels/SitePanelHeader';

interface SiteActionsPanelProps {
  site: SearchedSite;
  onClose: () => void;
}

/** What can be done for a site without leaving the table. */
export function SiteActionsPanel({ site, onClose }: SiteActionsPanelProps) {
  const agentId = site.id;
  // Popup and permission come from the same hook, bound to this site. `mayAdd` has a say only once
  // the user's own right is given.
  const { openAddSubnetPopup, mayAdd } = useRoutedNetworks(agentId);
  // Both rights are worked out here from one user. The agent is looked up by id, since the row of
  // the search is not what `canManageAccess` is asked about.
  const rights = useLive(() => {
    const user = inject('userService').getUser();
    // `routed` can be something other than `true`, and then it goes to the action as it is, in
    // place of `mayAdd`. So the user's right is decided first, and the limits of the site second.
    return {
      routed: mayWatchBeyondSite(user, 'can_see_private_subnet_scan'),
      access: canManageAccess(inject('agentService').getAgent(agentId), user),
    };
  });
  // The entries for the speed test, the security scan and the VLAN guide are given no `right`;
  // adding a network and managing access are.
  return (
    <RowPanel
      title={translate('SITE_ACTIONS.TITLE')}
      onClose={onClose}
      header={<SitePanelHeader site={site} />}
      data-testid="agentActionsPanel"
    >
      <TitledCard
        title={translate('SITE_ACTIONS.CHECK')}
        hint={translate('SITE_ACTIONS.CHECK_HINT')}
      >
        <ul>
          <PanelLink
            name={translate('SITE_ACTIONS.SPEED_TEST')}
            iconName="speed-test"
            to="app.agent.nettools"
            params={{ agentId, tab: 'speed_test' }}
          />
          <PanelLink
            name={translate('SITE_ACTIONS.SECURITY_SCAN')}
            iconName="security-scan"
            to="app.agent.security"
            params={{ agentId }}
          />
        </ul>
      </TitledCard>
      <TitledCard
        title={translate('SITE_ACTIONS.EXTEND')}
        hint={translate('SITE_ACTIONS.EXTEND_HINT')}
      >
        <ul>
          <PanelAction
            name={translate('SITE_ACTIONS.ADD_ROUTED')}
            iconName="routed-network"
            right={rights.routed === true ? mayAdd : rights.routed}
            onClick={openAddSubnetPopup}
          />
          <PanelAction
            name={translate('SITE_ACTIONS.SET_UP_VLAN')}
            iconName="vlan"
            onClick={() => openLayer(VlanGuide, {})}
          />
        </ul>
      </TitledCard>
      <TitledCard
        title={translate('SITE_ACTIONS.PEOPLE')}
        hint={translate('SITE_ACTIONS.PEOPLE_HINT')}
      >
        <ul>
          <PanelLink
            name={translate('SITE_ACTIONS.MANAGE_ACCESS')}
            iconName="team"
            right={rights.access}
            to="app.agent.collaboration_owner"
            params={{ agentId }}
          />
        </ul>
      </TitledCard>
    </RowPanel>
  );
}
