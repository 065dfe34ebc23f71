/*
 * Keeps the selection in the address and lets the side panel follow it. A tap changes the address,
 * the effect opens or closes the panel accordingly, and closing the panel clears the address
 * again. On compact screens a tap leads to another screen instead.
 */
import { useRouter } from '@uirouter/react';
import { useEffect, useEffectEvent } from 'react';
import { useSidePanelManager } from '@/components/sidePanel/sidePanelManager';
import { useAddressParams } from '@/components/useAddressParams';
import { useMediaQuery } from '@/components/useMediaQuery';
import { MapPanel } from './MapPanel';
import { INTERNET, type MapGraph } from './mapRecords';
import { openFromMap } from './openFromMap';

const PANEL = 'network-map';
const STATE = 'app.agent.network_topology';

/** What was tapped stands in a panel beside the map; where there is no room for one, on its own screen. */
export function useMapSelection(graph: MapGraph | undefined) {
  const router = useRouter();
  const panel = useSidePanelManager();
  const [address, changeAddress] = useAddressParams();
  const isCompact = useMediaQuery('(width < 1200px)');
  // Empty on a narrow screen even if the address names something, so the effect closes the panel
  // when the window shrinks.
  const selected = isCompact ? '' : String(address.selected ?? '');

  const close = useEffectEvent(() => changeAddress({ selected: '' }));
  useEffect(() => {
    if (!selected) return panel.close(PANEL);
    panel.open({
      panelId: PANEL,
      record: selected,
      content: <MapPanel selected={selected} onClose={() => panel.close(PANEL)} />,
      onClose: close,
      options: { stateNames: [STATE], menu: 'shrinks' },
    });
  }, [selected, panel]);

  function select(id: string) {
    const edge = graph?.edges.find((one) => one.id === id);
    // A link that starts at the internet node selects that node, not the link.
    const shown = edge?.source === INTERNET ? INTERNET : id;
    if (isCompact) openFromMap(router.stateService, shown);
    else changeAddress({ selected: shown });
  }
  return { selected, select };
}
