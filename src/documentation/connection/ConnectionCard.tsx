/*
 * Shows what a documentation system is connected with, and ends that connection on request.
 * `remove` asks first and then runs `removal`, which loads the connections anew, compares the
 * stored one with the one on this card, and only then disconnects. The store loses the connection
 * last, so a failure on the way leaves it standing there.
 */
import { refuseUnseen } from '@/api/changeRecord';
import { goneAnyway } from '@/api/goneAnyway';
import { useWrite } from '@/api/useWrite';
import { Fact } from '@/devices/detail/Fact';
import { store } from '@/domain/core/store';
import {
  type ExternalIntegration,
  ExternalIntegrationsDisconnectByName,
  selectIsServiceConnected,
} from '@/domain/people/externalIntegrations';
import { ExternalIntegrationsInit } from '@/domain/people/externalIntegrationsInit';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { inject } from '@/platform/injector';
import { externalIntegrationHandler } from '@/requests/integrations/externalIntegrationHandler';
import { translate } from '../documentation.texts';
import { assetBindings, matchedCount, siteLinks } from '../documentationQuestions';
import type { DocumentationSystem } from '../documentationSystems';
import './ConnectForm.css';

/** The service never sends a secret back. */
const MASK = '*'.repeat(17);

/**
 * `connection` is more than what is drawn: it is also the state that the user has seen, against
 * which a removal is checked.
 */
interface ConnectionCardProps {
  system: DocumentationSystem;
  connection: ExternalIntegration;
}

/** With what a system is connected, and the end of that. */
export function ConnectionCard({ system, connection }: ConnectionCardProps) {
  const names = { documentationName: system.name };
  const removal = useWrite(
    async () => {
      // A colleague may have connected another account: its links would end, too.
      await store.dispatch(ExternalIntegrationsInit());
      // Read after the reload has been awaited; an earlier read would compare the card with the
      // same old state.
      const stored = selectIsServiceConnected(store.getState(), system.id);
      // Two states may be ended: the one on this card, or none at all. The same id with another
      // address counts as unseen.
      refuseUnseen(`The connection with ${system.id}`, stored, [connection, undefined]);
      await goneAnyway(externalIntegrationHandler.disconnectService(system.id));
      // The store knows the service by its upper-case name, the handler by the plain id.
      store.dispatch(ExternalIntegrationsDisconnectByName(system.id.toUpperCase()));
    },
    { failed: 'DOCUMENTATION.NOT_REMOVED', renews: [siteLinks, matchedCount, assetBindings] },
  );

  async function remove() {
    // Nothing is sent before the answer, and a refusal ends it here.
    const isSure = await inject('tvxPopup').confirm({
      type: 'negative',
      title: translate(
        'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.REMOVE_INTEGRATION.TITLE',
        names,
      ),
      subTitle: translate(
        'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.REMOVE_INTEGRATION.DESCRIPTION',
        names,
      ),
      okText: translate('DOCUMENTATION.YES_REMOVE'),
      okType: 'tvx-destructive',
      okTestId: 'confirm-delete-conf',
    });
    if (isSure) await removal.run();
  }

  // A field with a `stored` name shows its value, such as the address, and a dash if that is null
  // or undefined. One without shows 17 asterisks, whatever the length of the secret.
  return (
    <TitledCard
      className="tvx-documentation-connection"
      title={translate('DOCUMENTATION.CONNECTED', names)}
      actions={
        <Button variant="negative" loading={removal.isBusy} onClick={() => void remove()}>
          {translate('DOCUMENTATION.REMOVE')}
        </Button>
      }
    >
      <dl>
        {system.fields.map(({ name, label, testId, stored }) => (
          <Fact key={name} name={label}>
            <span data-testid={testId}>{(stored ? connection[stored] : MASK) ?? '–'}</span>
          </Fact>
        ))}
      </dl>
    </TitledCard>
  );
}
