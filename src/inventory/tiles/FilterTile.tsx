import { track } from '@/platform/track';
import { translate } from '../inventory.texts';
import type { Choice } from '../storedView';
import type { Tile } from '../tile';
import { FilterMark, HeaderTile } from './HeaderTile';

interface FilterTileProps {
  tile: Tile;
  title: string;
  /** Absent until it is known; a text when it can't be counted. */
  count: number | string | undefined;
  /** What it counts needs nobody. */
  isFine?: boolean;
  /** What the table is filtered by. */
  chosen: Tile | undefined;
  onChoose: (choice?: Choice) => void;
  /** Counted by analytics. */
  event: string;
}

/** Shows only what it counts, and everything again at the second press. */
export function FilterTile({
  tile,
  title,
  count,
  isFine = false,
  chosen,
  onChoose,
  event,
}: FilterTileProps) {
  const isActive = chosen === tile;
  function press() {
    if (isActive) return onChoose();
    // Analytics know the tab by the event: "sites-offline" is "offline" there.
    const name = tile.trackedAs ?? tile.keyId.slice(tile.keyId.indexOf('-') + 1);
    track(event, { tile: name, field: tile.filters.map(({ id }) => id).join() });
    onChoose({ tile: tile.keyId });
  }
  return (
    <HeaderTile
      value={count}
      title={title}
      isLoading={count === undefined}
      isBad={!isFine && typeof count === 'number' && count > 0}
      isActive={isActive}
      aria-pressed={isActive}
      aria-description={translate(
        isActive
          ? 'INVENTORY_DASHBOARD.HEADER.FILTERED_BY_THIS_VALUE'
          : 'INVENTORY_DASHBOARD.HEADER.FILTER_FOR_THIS_VALUE',
      )}
      onClick={press}
    >
      <FilterMark />
    </HeaderTile>
  );
}
