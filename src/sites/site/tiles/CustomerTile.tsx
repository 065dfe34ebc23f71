/*
 * Draws the tile with the customer, contract and keeper of the open site. One live read gathers
 * these along with `isListed`, which decides whether the tile leads to the organizations or to the
 * details of the site.
 */
import { isSharedByAnother } from '@/domain/core/presentation/openedSite';
import { maySeeOrganizations } from '@/domain/people/userRights';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../site.texts';
import { DashboardNavTile } from './DashboardNavTile';

const ORGANIZATIONS = {
  navigationState: 'app.inventoryDashboard',
  navigationParams: { tab: 'organizations' },
};

/** Whose site it is, and who looks after it. */
export function CustomerTile() {
  const { customer, contract, keeper, isListed } = useLive(() => {
    const site = inject('agentService').getCurrentAgent();
    // The empty object lets the destructuring succeed without an open site or without installation
    // info.
    const { customer_id, contract_id } = site?.installation_info ?? {};
    // `customer_id` stands in only when the organization has no name to give. For `isListed`, any
    // answer of `maySeeOrganizations` other than true counts as a no.
    return {
      // The organizations of another account stand in that account's inventory.
      isListed:
        Boolean(site?.organization) &&
        !isSharedByAnother(site) &&
        maySeeOrganizations(inject('userService').getUser()) === true,
      customer: site?.organization?.name ?? customer_id,
      contract: contract_id,
      keeper: site?.keeper?.name,
    };
  });
  // `ORGANIZATIONS` brings the screen and its tab together, so the details are never opened with a
  // leftover tab parameter.
  return (
    <DashboardNavTile
      icon="customer"
      tileTitle={translate('SITE.CUSTOMER')}
      tileInfo={customer}
      tileSubtitle={contract && translate('SITE.CONTRACT', { contract })}
      tileSubInfo={keeper && translate('SITE.KEPT_BY', { keeper })}
      {...(isListed ? ORGANIZATIONS : { navigationState: 'app.agent.details' })}
    />
  );
}
