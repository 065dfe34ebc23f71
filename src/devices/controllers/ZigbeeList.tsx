/*
 * Lists the Zigbee nodes of the open site, grouped in a card for each controller. A device_id in
 * the address picks the card that scrolls into view, which is how the tile on a controller's page
 * leads to the right one. A row is known by its index in the controller's nodes, both as its key
 * and in its link. ZigbeeDetail uses that index on the same array, so sorting or filtering the
 * rows here would make links open other nodes unless the original index is kept.
 */
import { useCurrentStateAndParams } from '@uirouter/react';
import { StateLink } from '@/components/StateLink';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { CardRow } from '@/kit/cards/CardRow';
import { SvgIcon } from '@/kit/SvgIcon';
import { Battery } from './Battery';
import { ControllerCard } from './ControllerCard';
import { ControllerList } from './ControllerList';
import { ControllerState } from './ControllerState';
import { translate } from './controllers.texts';
import { NodeStatus } from './NodeStatus';
import { zigbeeControllers } from './siteControllers';
import { simplifiedProductCode, zigbeeIcon } from './zigbeeNode';

/** The battery-driven devices of the open site, by the controller that speaks with them. */
export function ZigbeeList() {
  const siteId = useOpenSiteId();
  const { params } = useCurrentStateAndParams();
  // An undefined parameter becomes NaN, which equals no id, so no card is asked for. With
  // device_id=42 the card of controller 42 gets isAskedFor.
  const asked = Number(params.device_id);
  return (
    <ControllerList kind="zigbee" question={zigbeeControllers(siteId)}>
      {(controller) => (
        <ControllerCard
          key={controller.id}
          controller={controller}
          isAskedFor={controller.id === asked}
          hint={
            controller.channel !== undefined &&
            translate('CONTROLLERS.CHANNEL_IS', { channel: controller.channel })
          }
          state={<ControllerState {...controller} />}
        >
          {controller.nodes.map(({ product_code, battery_level, status }, place) => (
            <CardRow
              // biome-ignore lint/suspicious/noArrayIndexKey: they have nothing else of their own
              key={place}
              mark={<SvgIcon iconName={zigbeeIcon(product_code)} size={2} />}
              name={
                <StateLink
                  to="app.agent.zigbee_detail"
                  params={{ controller_id: controller.id, zigbee_device: place }}
                >
                  {simplifiedProductCode(product_code) || translate('CONTROLLERS.UNNAMED')}
                </StateLink>
              }
            >
              <Battery level={battery_level} />
              <NodeStatus kind="zigbee" controllerId={controller.id} status={status} />
            </CardRow>
          ))}
        </ControllerCard>
      )}
    </ControllerList>
  );
}
