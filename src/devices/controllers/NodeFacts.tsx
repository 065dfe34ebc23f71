/*
 * Draws the facts of one node as a description list that ends with a link to its controller. The
 * children go directly into the dl, so they must be elements that may stand there.
 */
import type { ReactNode } from 'react';
import { StateLink } from '@/components/StateLink';
import { Fact } from '@/devices/detail/Fact';
import { Card } from '@/kit/Card';
import type { ControllerLink } from './ControllerCard';
import { translate } from './controllers.texts';

interface NodeFactsProps {
  controller: ControllerLink;
  /** `Fact`s. */
  children: ReactNode;
  /**
   * Left out for Zigbee nodes; the row below the list is then not drawn at all.
   */
  actions?: ReactNode;
}

/** What is known of a node, and the way to its controller. */
export const NodeFacts = ({ controller, children, actions }: NodeFactsProps) => (
  <Card Component="section" flexDirection="column" p={5} className="tvx-nodes__card">
    <dl>
      {children}
      <Fact name={translate('CONTROLLERS.CONTROLLER')}>
        <StateLink {...controller.link}>{controller.name}</StateLink>
      </Fact>
    </dl>
    {actions && <div className="tvx-nodes__actions">{actions}</div>}
  </Card>
);
