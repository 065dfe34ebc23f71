import { useCurrentStateAndParams, useRouter } from '@uirouter/react';
import { Activity, type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { SidePanel } from './SidePanel';
import { OpenRecordContext, type PanelDescriptor, SidePanelContext } from './sidePanelManager';

interface OpenedPanel extends PanelDescriptor {
  /** What it tells belongs to that site. */
  siteId: unknown;
}

interface SidePanelProviderProps {
  children: ReactNode;
  side?: 'left' | 'right';
  /** Told whether the panel asks for the room of the menu. */
  onShrinkMenu?: (isShrunk: boolean) => void;
}

/** A place for one panel with details, beside the screens that it holds. */
export function SidePanelProvider({
  children,
  side = 'right',
  onShrinkMenu,
}: SidePanelProviderProps) {
  const { globals } = useRouter();
  const { state, params } = useCurrentStateAndParams();
  const opened = useRef<OpenedPanel>(undefined);
  const [panel, setPanel] = useState<OpenedPanel>();
  const [isExpanded, setExpanded] = useState(true);

  const manager = useMemo(() => {
    function replace(next: OpenedPanel | undefined) {
      const before = opened.current;
      // Whoever is told may close or open a panel in turn.
      opened.current = undefined;
      if (before && (!next || before.panelId !== next.panelId)) before.onClose?.();
      opened.current = next;
      setPanel(next);
    }
    return {
      open(next: PanelDescriptor) {
        if (next.options?.forceExpand) setExpanded(true);
        replace({ ...next, siteId: globals.params.agentId });
      },
      close(panelId?: string) {
        if (panelId === undefined || panelId === opened.current?.panelId) replace(undefined);
      },
      forget(records: readonly (string | number)[]) {
        if (opened.current && records.includes(opened.current.record)) replace(undefined);
      },
    };
  }, [globals]);

  const { stateNames, collapsedWidth, className, shrinksMenu = false } = panel?.options ?? {};
  const isAway =
    stateNames && !(stateNames.includes(state?.name ?? '') && params.agentId === panel?.siteId);
  const isMenuShrunk = shrinksMenu && !isAway && isExpanded;
  useEffect(() => onShrinkMenu?.(isMenuShrunk), [isMenuShrunk, onShrinkMenu]);
  return (
    <SidePanelContext value={manager}>
      <OpenRecordContext value={stateNames && !isAway ? panel?.record : undefined}>
        {children}
      </OpenRecordContext>
      {panel && (
        <Activity mode={isAway ? 'hidden' : 'visible'}>
          <SidePanel
            key={panel.panelId}
            record={panel.record}
            collapsedWidth={collapsedWidth}
            className={className}
            side={side}
            open={isExpanded}
            onToggleBox={setExpanded}
            onClose={() => manager.close()}
          >
            {panel.content}
          </SidePanel>
        </Activity>
      )}
    </SidePanelContext>
  );
}
