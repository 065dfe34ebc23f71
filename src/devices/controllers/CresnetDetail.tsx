/*
 * Shows one Cresnet node with its status, its address and a button that restarts it. Controller
 * and node are looked up during render in the answer to the same question that the list asks, so
 * no copy of the node is kept in state. If either is not found, the body is NodeGone. A restart
 * first asks the person and then goes through rebootCresnetNode.
 */
import { useCurrentStateAndParams } from '@uirouter/react';
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { Fact } from '@/devices/detail/Fact';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import type { CresnetNode } from '@/requests/devices/linkRecord';
import { translate } from './controllers.texts';
import { NodeFacts } from './NodeFacts';
import { NodeGone } from './NodeGone';
import { NodeScreen } from './NodeScreen';
import { NodeStatus } from './NodeStatus';
import { isSureToReboot, rebootCresnetNode } from './rebootCresnetNode';
import { cresnetControllers } from './siteControllers';

/** A device on the wire of a controller, found by its address there. */
export function CresnetDetail() {
  const siteId = useOpenSiteId();
  const { params } = useCurrentStateAndParams();
  const [isRebootingDevice, setRebooting] = useState(false);
  const reply = useAnswer(cresnetControllers(siteId));
  // The parameter may be text from the address while ids are numbers, so it is converted before
  // the strict comparison. "12" finds controller 12; text that is no number becomes NaN, which
  // equals nothing and leaves the controller undefined.
  const controller = reply.answer?.find(({ id }) => id === Number(params.controller_id));
  const node = controller?.nodes.find(({ address }) => address === params.cresnet_device);

  async function reboot(controllerId: number, node: CresnetNode) {
    if (!(await isSureToReboot(node))) return;
    // Set after the person has agreed, so a declined question never makes the button look busy.
    setRebooting(true);
    await rebootCresnetNode(controllerId, node);
    setRebooting(false);
  }

  return (
    <NodeScreen kind="cresnet" name={node?.model ?? params.cresnet_device}>
      <Loaded reply={reply}>
        {() =>
          controller && node ? (
            <NodeFacts
              controller={controller}
              actions={
                <Button
                  leftIcon={<SvgIcon iconName="alert-reboot" />}
                  loading={isRebootingDevice}
                  onClick={() => void reboot(controller.id, node)}
                >
                  {translate('CRESNET.REBOOT')}
                </Button>
              }
            >
              <Fact name={translate('CONTROLLERS.STATUS')}>
                <NodeStatus kind="cresnet" controllerId={controller.id} status={node.status} />
              </Fact>
              <Fact name={translate('CONTROLLERS.ADDRESS')}>{node.address}</Fact>
            </NodeFacts>
          ) : (
            <NodeGone />
          )
        }
      </Loaded>
    </NodeScreen>
  );
}
