/*
 * Shows the sites that the table's search finds on a map, from all pages. The view and rule of the
 * table are taken over once its rows have settled, and become a question for the ids of the sites;
 * `MapOf` then picks these sites from the store. The position of the map is held here, beside the
 * search that it belongs to.
 */
import { Suspense, useState } from 'react';
import { useSelector } from 'react-redux';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import type { ListView, ServedList } from '@/components/table/useServedList';
import type { RootState } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { lazyPart } from '@/kit/lazyPart';
import type { Rule } from '@/requests/search/rule';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { colorOfSite } from '@/sites/list/siteHealth';
import { MapMissing } from '@/sites/map/MapMissing';
import { useSitesMap } from '@/sites/map/useSitesMap';
import { mappedSites } from './siteQueries';

/**
 * Loaded on demand, so the code of the map is fetched only when a map is to be drawn; `MapMissing`
 * is handed over as the substitute.
 */
const SitesMap = lazyPart(async () => (await import('@/sites/map/SitesMap')).SitesMap, MapMissing);

interface SitesHeaderMapProps {
  list: ServedList<SearchedSite>;
  rule: Rule | undefined;
}

/** Where the sites are that the table finds, on all its pages. */
export function SitesHeaderMap({ list, rule }: SitesHeaderMapProps) {
  const { view, rows, isBusy, hasFailed } = list;
  // A failure that leaves earlier rows in place is not counted here: the map can go on with those.
  const isUnknown = hasFailed && !rows;
  const [found, setFound] = useState<{ view: ListView; rule: Rule | undefined }>();
  // Asked for together with new rows: earlier it would be asked again once they come.
  if (!isBusy && !isUnknown && (found?.view !== view || found.rule !== rule)) {
    // Set while rendering, so React starts over at once with the new value. The condition no
    // longer holds then, which ends the repetition.
    setFound({ view, rule });
  }
  // Order and page make no difference to a map. With both reset, turning to page 3 asks the same
  // question as page 0.
  const question = found && mappedSites({ ...found.view, sortBy: [], page: 0 }, found.rule);
  const sites = useAnswer(question, { since: rows, keepsFormer: true });

  // The question is a new object in each render, so its key is compared as text.
  const search = JSON.stringify(question?.key);
  const [place, setPlace] = useState<{ search: string | undefined; position?: string }>({ search });
  // Where a person has moved the map to, there may be none of the sites of another search.
  if (place.search !== search && !sites.isFormer) setPlace({ search });
  // When the table has nothing to show, its own failure is passed on without an answer, so that
  // the map reports it, too.
  return (
    <div className="tvx-inventory-header__map">
      <Loaded reply={isUnknown ? { ...list, answer: undefined } : sites}>
        {(ids) => (
          <MapOf
            ids={ids}
            position={place.position}
            onMove={(position) => setPlace({ ...place, position })}
          />
        )}
      </Loaded>
    </div>
  );
}

interface MapOfProps {
  ids: readonly number[];
  position: string | undefined;
  onMove: (position: string) => void;
}

/**
 * A component of its own, because its hooks need the ids, which are there only once `Loaded` has
 * an answer.
 */
function MapOf({ ids, position, onMove }: MapOfProps) {
  const sites = useSelector((state: RootState) =>
    agentsSelectors.selectAllNotNullByIds(state, ids),
  );
  const map = useSitesMap(sites, colorOfSite, position, onMove);
  // Without a fallback nothing is drawn while the code of the map loads.
  return <Suspense>{map && <SitesMap {...map} />}</Suspense>;
}
