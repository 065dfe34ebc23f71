/*
 * Draws a tile on a controller's page that opens the list of its nodes. The route is built from
 * the kind, so a kind needs a state named after it, such as app.agent.zigbee_devices.
 */
import { Card } from '@/kit/Card';
import { inject } from '@/platform/injector';
import { useDevice } from '../detail/DeviceHost';
import { DeviceTile } from '../detail/DeviceTile';
import { translate } from './controllers.labels.texts';

interface NodesTileProps {
  kind: 'zigbee' | 'cresnet';
  title: string;
}

/** Leads from a controller to what hangs on it. */
function NodesTile({ kind, title }: NodesTileProps) {
  // These are the parameters of the route: device_id is what ZigbeeList reads to bring this
  // controller's card into view.
  const controller = useDevice(({ id, agent_id }) => ({ device_id: id, agentId: agent_id }));
  return (
    <Card Component="section" flexDirection="column" py="xs">
      <DeviceTile
        tileIcon={kind}
        tileTitle={title}
        tileAccessoryIcon="chevron-right"
        clickCallback={() =>
          inject('router').stateService.go(`app.agent.${kind}_devices`, controller)
        }
      />
    </Card>
  );
}

export const ZigbeeNodes = () => (
  <NodesTile kind="zigbee" title={translate('CONTROLLERS.ZIGBEE')} />
);
export const CresnetNodes = () => (
  <NodesTile kind="cresnet" title={translate('CONTROLLERS.CRESNET')} />
);
