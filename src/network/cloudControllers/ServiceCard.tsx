/*
 * Draws the frame that a service's connections are shown in: its name, a sentence on its use, a
 * link to its guide, and then whatever the caller puts inside. The words are found through
 * externalServices, so a caller gives only the service name and its own buttons and content.
 */
import type { ReactNode } from 'react';
import { LearnMore } from '@/components/LearnMore';
import { TitledCard } from '@/kit/cards/TitledCard';
import type { ServiceName } from './cloudConnection';
import { translate } from './cloudControllers.texts';
import { externalServices } from './externalServices';

interface ServiceCardProps {
  serviceName: ServiceName;
  actions?: ReactNode;
  children?: ReactNode;
}

/** What a cloud controller is good for, and the connections to it. */
export function ServiceCard({ serviceName, actions, children }: ServiceCardProps) {
  const { name, guide } = externalServices[serviceName];
  return (
    <TitledCard
      title={<span data-testid="externalServiceName">{translate(name)}</span>}
      actions={actions}
      className="tvx-cloud-service"
    >
      <p>
        {translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.GET_MORE', {
          serviceName: translate(name),
        })}{' '}
        <LearnMore address={guide} />
      </p>
      {children}
    </TitledCard>
  );
}
