/*
 * Shows fixed advice for a site without subnets: an introduction, four cases in which one helps, a
 * condition and a link to the guide. It takes no props and keeps no state, so whoever renders it
 * decides when it appears.
 */
import { LearnMore } from '@/components/LearnMore';
import picture from './subnets.svg';
import { translate } from './subnets.texts';

/** Explains what the first subnet is good for. */
export function NoSubnetsView() {
  // The introduction breaks off after "Add one when" and the list items finish that sentence, so
  // reword them together.
  return (
    <div className="tvx-subnets__none">
      <div>
        <p>{translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.PLACEHOLDER.DESCRIPTION')}</p>
        <ul>
          <li>{translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.PLACEHOLDER.LIST.LINE_1')}</li>
          <li>{translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.PLACEHOLDER.LIST.LINE_2')}</li>
          <li>{translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.PLACEHOLDER.LIST.LINE_3')}</li>
          <li>{translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.PLACEHOLDER.LIST.LINE_4')}</li>
        </ul>
        <p>
          {translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.PLACEHOLDER.DESCRIPTION_2')}{' '}
          <LearnMore address="NETWORK_INTERFACES.ROUTED_NETWORKS.GUIDE_LINK" />
        </p>
      </div>
      <img src={picture} alt="" width={160} />
    </div>
  );
}
