/*
 * Shows one Zigbee node with the facts that are known of it. The route names a controller and a
 * place in its list of nodes, and both are looked up during render in the answer the list uses
 * too. Battery level and channel are left out when undefined, so a level of 0 is still shown. If
 * the controller or the place does not exist, NodeGone takes the place of the facts.
 */
import { useCurrentStateAndParams } from '@uirouter/react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { Fact } from '@/devices/detail/Fact';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { Battery } from './Battery';
import { translate } from './controllers.texts';
import { NodeFacts } from './NodeFacts';
import { NodeGone } from './NodeGone';
import { NodeScreen } from './NodeScreen';
import { NodeStatus } from './NodeStatus';
import { zigbeeControllers } from './siteControllers';
import { simplifiedProductCode } from './zigbeeNode';

/** One of the battery-driven devices, found by its place on its controller. */
export function ZigbeeDetail() {
  const siteId = useOpenSiteId();
  const { params } = useCurrentStateAndParams();
  const reply = useAnswer(zigbeeControllers(siteId));
  const controller = reply.answer?.find(({ id }) => id === Number(params.controller_id));
  // The parameter is an index: "0" is the first node. A link thus means a place on the controller,
  // and it follows the order in which the nodes are given.
  const node = controller?.nodes[params.zigbee_device];
  // A missing code comes back as an empty string, which ?? would let through; hence ||. The
  // heading reads control4_kp6 for c4:control4_kp6, while the fact below shows the full code.
  const code = simplifiedProductCode(node?.product_code) || translate('CONTROLLERS.UNNAMED');
  return (
    <NodeScreen kind="zigbee" name={code}>
      <Loaded reply={reply}>
        {() =>
          controller && node ? (
            <NodeFacts controller={controller}>
              <Fact name={translate('CONTROLLERS.STATUS')}>
                <NodeStatus kind="zigbee" controllerId={controller.id} status={node.status} />
              </Fact>
              {node.battery_level !== undefined && (
                <Fact name={translate('CONTROLLERS.BATTERY')}>
                  <Battery level={node.battery_level} />
                </Fact>
              )}
              {node.product_code && (
                <Fact name={translate('CONTROLLERS.PRODUCT_CODE')}>{node.product_code}</Fact>
              )}
              {node.channel !== undefined && (
                <Fact name={translate('CONTROLLERS.CHANNEL')}>{node.channel}</Fact>
              )}
            </NodeFacts>
          ) : (
            <NodeGone />
          )
        }
      </Loaded>
    </NodeScreen>
  );
}
