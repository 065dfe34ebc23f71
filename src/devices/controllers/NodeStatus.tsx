/*
 * Turns the raw status of a node into a badge, with words that depend on the kind.
 */
import { Badge } from '@/kit/Badge';
import { translate } from './controllers.texts';
import { type NodeKind, useNodesPast } from './siteControllers';

interface NodeStatusProps {
  kind: NodeKind;
  controllerId: number;
  status: string;
}

const words = {
  zigbee: { up: 'KIT.ONLINE', wasUp: 'KIT.WAS_ONLINE', down: 'KIT.OFFLINE' },
  cresnet: {
    up: 'CONTROLLERS.CONNECTED',
    wasUp: 'CONTROLLERS.WAS_CONNECTED',
    down: 'CONTROLLERS.NOT_CONNECTED',
  },
} as const;

/** How a node is; while nobody knows, none of them shows green. */
export function NodeStatus({ kind, controllerId, status }: NodeStatusProps) {
  const isPast = useNodesPast(kind, controllerId);
  // The two kinds are judged from opposite sides: a Zigbee node is up unless it says OFFLINE, a
  // Cresnet node is up just when it says CONNECTED.
  const isUp = kind === 'zigbee' ? status !== 'OFFLINE' : status === 'CONNECTED';
  const { up, wasUp, down } = words[kind];
  // Checked before isPast, so a node last known to be down stays red even when the news is old.
  if (!isUp) {
    return (
      <Badge variant="negative" iconName="offline">
        {translate(down)}
      </Badge>
    );
  }
  return (
    <Badge variant={isPast ? 'neutral' : 'success'} iconName="online">
      {translate(isPast ? wasUp : up)}
    </Badge>
  );
}
