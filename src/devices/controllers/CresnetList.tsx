/*
 * Lists the Cresnet nodes of the open site, grouped in a card for each controller. ControllerList
 * asks and frames, ControllerCard shows the controller, and the rows made here lead to the detail
 * screen. The address of a node is at once the key of its row and the parameter by which
 * CresnetDetail finds it again, so it must be unique within its controller. Across controllers it
 * may repeat, because the link carries the controller's id too.
 */
import { StateLink } from '@/components/StateLink';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { CardRow } from '@/kit/cards/CardRow';
import { ControllerCard } from './ControllerCard';
import { ControllerList } from './ControllerList';
import { ControllerState } from './ControllerState';
import { translate } from './controllers.texts';
import { NodeStatus } from './NodeStatus';
import { cresnetControllers } from './siteControllers';

/** What hangs on the wires of the open site's controllers. */
export function CresnetList() {
  const siteId = useOpenSiteId();
  return (
    <ControllerList kind="cresnet" question={cresnetControllers(siteId)}>
      {(controller) => (
        <ControllerCard
          key={controller.id}
          controller={controller}
          state={<ControllerState {...controller} />}
        >
          {controller.nodes.map(({ model, address, status }) => (
            <CardRow
              key={address}
              name={
                <StateLink
                  to="app.agent.cresnet_detail"
                  params={{ controller_id: controller.id, cresnet_device: address }}
                >
                  {model}
                </StateLink>
              }
              hint={translate('CONTROLLERS.ADDRESS_IS', { address })}
            >
              <NodeStatus kind="cresnet" controllerId={controller.id} status={status} />
            </CardRow>
          ))}
        </ControllerCard>
      )}
    </ControllerList>
  );
}
