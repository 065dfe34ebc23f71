/*
 * Sums up the connections of the open site in one card. Meraki and UniFi are asked separately,
 * their answers are joined into one list, and the hint is made from two counts of it. The link
 * leads to the page where the connections are managed.
 */
import { useAnswer } from '@/api/useAnswer';
import { StateLink } from '@/components/StateLink';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { TitledCard } from '@/kit/cards/TitledCard';
import { failingStatuses } from './cloudConnection';
import { translate as translateLabel } from './cloudControllers.labels.texts';
import { translate } from './cloudControllers.texts';
import { merakiConnection, unifiConnections } from './connectionQuestions';

/** Among the settings of the open site: how its connections are, and the way to them. */
export function ControllersCard() {
  const agentId = useOpenSiteId();
  const meraki = useAnswer(merakiConnection(agentId));
  const unifi = useAnswer(unifiConnections(agentId));
  // Meraki answers with one record or null and UniFi with a list, so flat() brings both to one
  // level. One Meraki connection and two UniFi ones, one of them INCOMPLETE, leave two here.
  const connections = [meraki.answer ?? [], unifi.answer ?? []]
    .flat()
    .filter(({ status }) => status !== 'INCOMPLETE');
  const failing = connections.filter(({ status }) => failingStatuses.includes(status)).length;
  return (
    <TitledCard
      title={translateLabel('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.TITLE')}
      hint={translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.CARD_HINT', {
        failing,
        connected: connections.length,
      })}
      actions={
        <StateLink to="app.agent.deviceExternalServices">
          {translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.MANAGE')}
        </StateLink>
      }
    />
  );
}
