/*
 * Reads which services are connected and shows the boxes of the integrationBoxes slot in groups,
 * followed by the services that the settings name. Until there is an answer or a failure, only the
 * loading box stands. A failed read does not hide the services: a strip offers another try, and
 * the boxes are drawn with an empty set, as if none were connected.
 */
import type { ReactNode } from 'react';
import { isSilence } from '@/api/failure';
import { type Reply, useAnswer } from '@/api/useAnswer';
import { ScreenStrip } from '@/components/ScreenStrip';
import { ServiceSilent } from '@/components/ServiceSilent';
import { connectedServices } from '@/domain/people/externalIntegrationsInit';
import { Button } from '@/kit/Button';
import { LoadingBox } from '@/kit/LoadingBox';
import { slot } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import { BaseBox } from './BaseBox';
import { IntegrationBoxes } from './IntegrationBoxes';
import { INTEGRATION_KINDS, type IntegrationKind } from './integrationBox';
import { translate } from './integrations.texts';
import './ConnectableServices.css';

/** Every outside service, grouped by what it does. */
export function ConnectableServices() {
  // An answer and an error can be there together: an earlier answer then stays in use, and the
  // notice about the silent service stands above it.
  const reply = useAnswer(connectedServices());
  const { answer: connected, hasFailed } = reply;
  if (!connected && !hasFailed) return <LoadingBox loading center="both" width="100%" />;
  return (
    <>
      {!connected && <ConnectedUnknown reply={reply} />}
      {connected && isSilence(reply.error) && <ServiceSilent askAgain={reply.askAgain} />}
      <div className="tvx-connectable-services">
        <OfferedServices connected={new Set(connected?.map(({ serviceName }) => serviceName))} />
        <OtherServices />
      </div>
    </>
  );
}

/** Each service can be opened all the same, and then says itself whether it is connected. */
const ConnectedUnknown = ({ reply }: { reply: Reply<unknown> }) => (
  <ScreenStrip
    variant="notice"
    firstRow={translate('INTEGRATIONS.NOT_READ')}
    secondRow={translate('INTEGRATIONS.NOT_READ_HINT')}
  >
    <Button type="navigation" height="small" loading={reply.isLoading} onClick={reply.askAgain}>
      {translate('TRY_AGAIN')}
    </Button>
  </ScreenStrip>
);

function OfferedServices({ connected }: { connected: ReadonlySet<string> }) {
  // Boxes whose state the user may not open go first, so a kind that loses all of them gets no
  // heading either.
  const boxes = slot('integrationBoxes').filter(({ state }) => inject('canOpen')(state));
  // The groups come in the order of the keys of INTEGRATION_KINDS, not in that of the slot.
  return (Object.keys(INTEGRATION_KINDS) as IntegrationKind[]).map((kind) => {
    const ofKind = boxes.filter((box) => box.kind === kind);
    if (ofKind.length === 0) return null;
    const { title, hint } = INTEGRATION_KINDS[kind];
    return (
      <ServiceGroup key={kind} title={translate(title)} hint={translate(hint)} size={ofKind.length}>
        <IntegrationBoxes boxes={ofKind} connected={connected} />
      </ServiceGroup>
    );
  });
}

/** What the deployment names; there is nothing to connect. */
function OtherServices() {
  // The name serves as the React key too, so it has to be unique among these entries.
  const others = settings.OTHER_SERVICES;
  if (others.length === 0) return null;
  return (
    <ServiceGroup
      title={translate('INTEGRATIONS.OTHERS')}
      hint={translate('INTEGRATIONS.OTHERS_HINT')}
      size={others.length}
    >
      {others.map(({ name, words, address }) => (
        <BaseBox
          key={name}
          boxTitle={name}
          description={words}
          leadsOutside
          onClick={() => inject('externalBrowser').openUrl(address)}
        />
      ))}
    </ServiceGroup>
  );
}

interface ServiceGroupProps {
  title: string;
  hint: string;
  /** Two small groups stand beside one another. */
  size: number;
  children: ReactNode;
}

function ServiceGroup({ title, hint, size, children }: ServiceGroupProps) {
  // One or two boxes get the class for few; from three on the section has no class.
  return (
    <section aria-label={title} className={size > 2 ? undefined : 'tvx-connectable-services__few'}>
      <header>
        <h2>{title}</h2>
        <small>{hint}</small>
      </header>
      {children}
    </section>
  );
}
