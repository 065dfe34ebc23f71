/*
 * Shows the networks of one kind as a card of badges, with actions that depend on the section's
 * settings and on the user's rights. Routed networks are added and removed in popups right here,
 * through useRoutedNetworks. For the other kinds the same buttons lead to the section's own page.
 * The question mark in the corner opens an explanation of the kind.
 */
import { useRouter } from '@uirouter/react';
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { ActionBadge } from '@/kit/cards/ActionBadge';
import { TitledCard } from '@/kit/cards/TitledCard';
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { useRoutedNetworks } from '@/network/subnets/useRoutedNetworks';
import { inject } from '@/platform/injector';
import { PanelAction } from '../panels/PanelAction';
import { NetworkKindPopup } from './NetworkKindPopup';
import { NetworkNotice } from './NetworkNotice';
import type { NetworkSection } from './networkInterfacesSections';
import { translate } from './networks.texts';
import type { NetworkEntry } from './watchedNetworks';
import '../panels/PanelBadges.css';

interface NetworkInterfacesSectionCardProps {
  agentId: number;
  section: NetworkSection;
  networks: readonly NetworkEntry[];
  /** People have not yet taken away the warning about large networks. */
  isWarned: boolean;
}

/**
 * The card's count still tells the full number: of 12 networks it shows 10 badges, the count 12
 * and, if the page may be opened, the button for the rest.
 */
const SHOWN = 10;

/** The networks of one kind; what can't be changed here is looked after on a screen of the site. */
export function NetworkInterfacesSectionCard({
  agentId,
  section,
  networks,
  isWarned,
}: NetworkInterfacesSectionCardProps) {
  const { stateService } = useRouter();
  // The hook runs in each card, since hooks can't depend on a condition, but its results serve the
  // routed networks and the removal of entries with an id.
  const { openAddSubnetPopup, openRemoveSubnetPopup, mayAdd } = useRoutedNetworks(agentId);
  const { canRemove, addButtonLabel, addButtonIcon } = section;
  const { to, params } = section.page(agentId);
  // One answer rules the removable badges, the button for the rest and the add action. Without it
  // people see plain badges, even where the popups would not need the page.
  const canLeave = inject('canOpen')(to);
  const openPage = () => void stateService.go(to, params);
  // Routed networks alone ask mayAdd before they offer to add; for the others it is enough that
  // the page may be opened.
  const isRouted = section.id === 'routed_networks';

  // Removal needs an id. An entry without one opens the page instead, and the comparison with
  // undefined lets an id of 0 through to the popup.
  return (
    <TitledCard
      title={section.title}
      count={networks.length}
      hint={section.description}
      data-testid={section.id}
      actions={
        <Button
          type="navigation"
          height="small"
          aria-label={translate('NETWORK_INTERFACES.ABOUT', { title: section.title })}
          onClick={() => openLayer(NetworkKindPopup, { section })}
        >
          <SvgIcon iconName="unknown-border" />
        </Button>
      }
    >
      {networks.length > 0 && (
        <div className="tvx-panel-badges">
          {networks.slice(0, SHOWN).map(({ id, name, alert }) =>
            canRemove && canLeave ? (
              <ActionBadge
                key={`${id} ${name}`}
                icon={<SvgIcon iconName="close" color="offline" />}
                onClick={id === undefined ? openPage : () => void openRemoveSubnetPopup(id)}
              >
                {alert && <NetworkNotice isWarned />}
                {name}
              </ActionBadge>
            ) : (
              <Badge
                key={name}
                ellipsis
                title={name}
                icon={alert && <NetworkNotice isWarned={isWarned} />}
              >
                {name}
              </Badge>
            ),
          )}
          {networks.length > SHOWN && canLeave && (
            <Button type="option" height="small" variant="positive" onClick={openPage}>
              {translate('SEE_ALL')}
            </Button>
          )}
        </div>
      )}
      {addButtonLabel && addButtonIcon && canLeave && (
        <ul>
          <PanelAction
            name={addButtonLabel}
            iconName={addButtonIcon}
            right={isRouted ? mayAdd : true}
            onClick={isRouted ? openAddSubnetPopup : openPage}
          />
        </ul>
      )}
    </TitledCard>
  );
}
