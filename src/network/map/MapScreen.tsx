/*
 * Joins search, folding, arrangement, selection and drawing on one screen. The folded graph goes
 * into the arrangement, and the graph that comes back with its places feeds the selection, the
 * matches, the canvas and the export. These parts thus agree on what is drawn, even while a newer
 * graph is still being arranged. The canvas fills the drawing ref, through which the search
 * matches reach the map.
 */
import { useMemo, useRef } from 'react';
import { useAddressParams } from '@/components/useAddressParams';
import { useFindKeys } from '@/components/useFindKeys';
import { LoadingBox } from '@/kit/LoadingBox';
import { NotLoaded } from '@/kit/NotLoaded';
import { SearchInput } from '@/kit/SearchInput';
import { ExportMenu } from './ExportMenu';
import { exportMap } from './exportMap';
import { MapCanvas } from './MapCanvas';
import { MapLegend } from './MapLegend';
import { MapOptions } from './MapOptions';
import { translate } from './map.texts';
import type { MapDrawing } from './mapDrawing';
import { SearchMatches } from './SearchMatches';
import { savedViewOf } from './savedViews';
import { useArrangement } from './useArrangement';
import { useFocusInGroup } from './useFocusInGroup';
import { useFolding } from './useFolding';
import { useFoundDevices } from './useMapGraph';
import { useMapSelection } from './useMapSelection';
import { useSearchMatches } from './useSearchMatches';
import './MapScreen.css';

export function MapScreen({ siteId }: { siteId: number }) {
  const [address, changeAddress] = useAddressParams();
  // The search text lives in the address, not in state; a missing parameter becomes empty text,
  // which keeps the input controlled.
  const searchText = String(address.search ?? '');
  const found = useFoundDevices(searchText);

  const { graph, options, changeOptions, isPartlyFolded, anchor, unfold } = useFolding(siteId);
  // Without an arrangement the screen shows the loading box, or the failure notice if arranging
  // has failed. A failure while an arrangement is at hand leaves that map on screen.
  const { arranged, hasFailed } = useArrangement(graph, anchor);
  const { selected, select } = useMapSelection(arranged?.graph);
  const focusIn = useFocusInGroup(arranged?.graph);
  const drawing = useRef<MapDrawing>(null);
  const searchField = useRef<HTMLInputElement>(null);
  useFindKeys(searchField);
  // Enter on the text already in the address moves to the next match; Enter on a different text
  // puts it into the address first.
  const matches = useSearchMatches(found, arranged, drawing);
  // Keeps one object while its parts are the same, because the canvas draws again whenever it is
  // given new marks.
  const marks = useMemo(() => ({ selected, found, options }), [selected, found, options]);

  // A tap on a group unfolds it and clears the selection with the empty id. A link is not found
  // among the nodes, so it is selected by its id, as a device is; a tap beside everything arrives
  // as the empty id and clears the selection too.
  function tap(id: string) {
    const node = arranged?.graph.nodes.find((one) => one.id === id);
    const isGroup = arranged && node?.type === 'CLUSTER';
    if (isGroup) {
      focusIn(node);
      unfold(node, arranged.graph);
    }
    select(isGroup ? '' : id);
  }

  return (
    <div className="tvx-map-screen">
      {hasFailed && !arranged ? (
        <NotLoaded
          iconName="network"
          title={translate('NETWORK_TOPOLOGY.NOT_DRAWN')}
          hint={translate('NETWORK_TOPOLOGY.NOT_DRAWN_HINT')}
        />
      ) : arranged ? (
        <MapCanvas
          {...arranged}
          marks={marks}
          saved={savedViewOf(siteId)}
          drawing={drawing}
          onTap={tap}
        />
      ) : (
        <LoadingBox loading center="both" width="100%" height="100%" />
      )}
      <div className="tvx-map-screen__tools">
        <div className="tvx-map-screen__search">
          <SearchInput
            ref={searchField}
            placeholder={translate('NETWORK_TOPOLOGY.SEARCH')}
            value={searchText}
            onChange={(search) => changeAddress({ search })}
            onEnterKeyPress={(search) =>
              search === searchText ? matches.showNext() : changeAddress({ search })
            }
          />
          <div role="status">
            {found && arranged && <SearchMatches found={found} {...matches} />}
          </div>
        </div>
        <MapOptions options={options} isPartlyFolded={isPartlyFolded} onChange={changeOptions} />
        <ExportMenu
          disabled={!arranged}
          onExport={async (kind) => {
            // Awaited so that the menu keeps this format disabled until the export is done. The
            // options go along with the drawn graph and its places.
            if (arranged) await exportMap(kind, { ...arranged, options });
          }}
        />
      </div>
      <MapLegend />
    </div>
  );
}
