import { useCurrentStateAndParams, useRouter } from '@uirouter/react';
import { Activity, type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { noteOpening } from '@/kit/layers/doublePress';
import { SidePanel } from './SidePanel';
import { OpenRecordContext, type PanelDescriptor, SidePanelContext } from './sidePanelManager';

interface OpenedPanel extends PanelDescriptor {
  /** What it tells belongs to that site, if it was opened on one. */
  siteId: unknown;
  /** Tells panels apart, also while the former one slides out. */
  place: number;
}

let lastPlace = 0;

/** Whether a panel may be seen on a screen. */
function belongsOn(
  { options, siteId }: OpenedPanel,
  screen: string | undefined,
  openSiteId: unknown,
): boolean {
  if (!options?.stateNames) return true;
  const isOfOtherSite = siteId !== undefined && openSiteId !== undefined && siteId !== openSiteId;
  return options.stateNames.includes(screen ?? '') && !isOfOtherSite;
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
  const [leaving, setLeaving] = useState<OpenedPanel>();
  const [isExpanded, setExpanded] = useState(true);

  const manager = useMemo(() => {
    function replace(next: OpenedPanel | undefined) {
      const before = opened.current;
      // Whoever is told may close or open a panel in turn.
      opened.current = undefined;
      // The screen beside it gets another width. Who ticks rows goes on pressing there.
      const isOpening = (next ?? before)?.options?.menu !== 'stays';
      if (isOpening && before?.place !== next?.place) noteOpening();
      if (before && before.place !== next?.place) {
        before.onClose?.();
        if (belongsOn(before, globals.current.name, globals.params.agentId)) setLeaving(before);
      }
      opened.current = next;
      setPanel(next);
    }
    return {
      open(next: PanelDescriptor) {
        if (next.options?.forceExpand) setExpanded(true);
        const before = opened.current;
        const place = before && before.panelId === next.panelId ? before.place : ++lastPlace;
        replace({ ...next, siteId: globals.params.agentId, place });
      },
      close(panelId?: string) {
        if (panelId === undefined || panelId === opened.current?.panelId) replace(undefined);
      },
      forget(records: readonly (string | number)[]) {
        if (opened.current && records.includes(opened.current.record)) replace(undefined);
      },
    };
  }, [globals]);

  const { stateNames, menu } = panel?.options ?? {};
  const isAway = panel && !belongsOn(panel, state?.name, params.agentId);
  const isMenuShrunk = menu === 'shrinks' && !isAway && isExpanded;
  const isMenuKept = menu === 'stays' && !isAway;
  useEffect(() => {
    if (!isMenuKept) onShrinkMenu?.(isMenuShrunk);
  }, [isMenuKept, isMenuShrunk, onShrinkMenu]);
  return (
    <SidePanelContext value={manager}>
      <OpenRecordContext value={stateNames && !isAway ? panel?.record : undefined}>
        {children}
      </OpenRecordContext>
      {[leaving, panel].map(
        (one) =>
          one && (
            <Activity key={one.place} mode={one === panel && isAway ? 'hidden' : 'visible'}>
              <SidePanel
                record={one.record}
                collapsedWidth={one.options?.collapsedWidth}
                buttonPosition={one.options?.buttonPosition}
                className={one.options?.className}
                side={side}
                open={isExpanded}
                onToggleBox={setExpanded}
                onClose={() => manager.close()}
                isLeaving={one === leaving}
                onLeft={() => setLeaving((now) => (now === one ? undefined : now))}
              >
                {one.content}
              </SidePanel>
            </Activity>
          ),
      )}
    </SidePanelContext>
  );
}
