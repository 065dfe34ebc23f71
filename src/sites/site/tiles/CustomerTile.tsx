import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../site.texts';
import { DashboardNavTile } from './DashboardNavTile';

/** Whose site it is, and who looks after it. */
export function CustomerTile() {
  const { customer, contract, keeper } = useLive(() => {
    const site = inject('agentService').getCurrentAgent();
    const { customer_id, contract_id } = site?.installation_info ?? {};
    return {
      customer: site?.organization?.name ?? customer_id,
      contract: contract_id,
      keeper: site?.keeper?.name,
    };
  });
  return (
    <DashboardNavTile
      icon="customer"
      tileTitle={translate('SITE.CUSTOMER')}
      tileInfo={customer}
      tileSubtitle={contract && translate('SITE.CONTRACT', { contract })}
      tileSubInfo={keeper && translate('SITE.KEPT_BY', { keeper })}
      navigationState="app.agent.details"
    />
  );
}
