/*
 * Puts the heading, the path back and a notice about old data around the screens of nodes. The
 * kind picks the route and title of the list, and also whose reading is checked for being
 * outdated. The imported label files supply texts that are translated here but are not in
 * controllers.texts.
 */
import type { ReactNode } from 'react';
import { PathHeader } from '@/components/header/PathHeader';
import { ScreenStrip } from '@/components/ScreenStrip';
import { useIsStateUnknown } from '@/components/useIsStateUnknown';
import { translate } from './controllers.texts';
import { type NodeKind, useNodesOutdated } from './siteControllers';
import './controllers.labels.texts';
import '../devices.labels.texts';
import './NodeScreen.css';

interface NodeScreenProps {
  kind: NodeKind;
  /** Of the node; without one it is the screen of them all. */
  name?: string;
  children: ReactNode;
}

const lists = {
  zigbee: { to: 'app.agent.zigbee_devices', title: 'CONTROLLERS.ZIGBEE' },
  cresnet: { to: 'app.agent.cresnet_devices', title: 'CONTROLLERS.CRESNET' },
} as const;

/** The frame of the lists of nodes and of a single one. */
export function NodeScreen({ kind, name, children }: NodeScreenProps) {
  const isOutdated = useNodesOutdated(kind);
  // While the state of the whole site is unknown, the notice about nodes is held back.
  const isSiteUnknown = useIsStateUnknown();
  // The list's route is needed when a node is named: the path then has a second step back to the
  // list. Without a name the list's title is the heading itself.
  const { to, title } = lists[kind];
  return (
    <div className="tvx-nodes">
      {isOutdated && !isSiteUnknown && (
        <ScreenStrip
          variant="notice"
          firstRow={translate('CONTROLLERS.OUTDATED')}
          secondRow={translate('CONTROLLERS.OUTDATED_HINT')}
        />
      )}
      <PathHeader
        path={[
          { to: 'app.agent.devices', label: translate('DEVICES') },
          ...(name ? [{ to, label: translate(title) }] : []),
        ]}
        title={name ?? translate(title)}
      />
      {children}
    </div>
  );
}
