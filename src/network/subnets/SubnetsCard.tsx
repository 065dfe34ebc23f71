/*
 * Reads the subnets of the open site and shows their number on a card that links to the page where
 * they are managed. The title comes from the small labels dictionary, the other texts from the
 * full one.
 */
import { useAnswer } from '@/api/useAnswer';
import { StateLink } from '@/components/StateLink';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { TitledCard } from '@/kit/cards/TitledCard';
import { siteSubnets } from './siteSubnets';
import { translate as translateLabel } from './subnets.labels.texts';
import { translate } from './subnets.texts';

/** Among the settings of the open site: leads to its external subnets. */
export function SubnetsCard() {
  const agentId = useOpenSiteId();
  const subnets = useAnswer(siteSubnets(agentId));
  // Before there is an answer the count is undefined, not 0, so that the card does not claim an
  // empty list.
  return (
    <TitledCard
      title={translateLabel('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.NAME')}
      count={subnets.answer?.length}
      hint={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.MANAGE_SUBNETS')}
      actions={
        <StateLink to="app.agent.externalSubnet">
          {translate('DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.MANAGE')}
        </StateLink>
      }
    />
  );
}
