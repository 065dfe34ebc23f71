import { Suspense, useState } from 'react';
import { useSelector } from 'react-redux';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import type { ListView } from '@/components/table/useServedList';
import type { RootState } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { lazyPart } from '@/kit/lazyPart';
import type { Rule } from '@/requests/search/rule';
import { colorOfSite } from '@/sites/list/siteHealth';
import { MapMissing } from '@/sites/map/MapMissing';
import { useSitesMap } from '@/sites/map/useSitesMap';
import { mappedSites } from './siteQueries';

const SitesMap = lazyPart(async () => (await import('@/sites/map/SitesMap')).SitesMap, MapMissing);

interface SitesHeaderMapProps {
  view: ListView;
  rule: Rule | undefined;
  since: unknown;
}

/** Where the sites are that the table finds, on all its pages. */
export function SitesHeaderMap({ view, rule, since }: SitesHeaderMapProps) {
  const { text, filters } = view;
  const sites = useAnswer(mappedSites({ text, filters, sortBy: [], page: 0 }, rule), {
    since,
    keepsFormer: true,
  });
  return (
    <div className="tvx-inventory-header__map">
      <Loaded reply={sites}>{(ids) => <MapOf ids={ids} />}</Loaded>
    </div>
  );
}

function MapOf({ ids }: { ids: readonly number[] }) {
  const sites = useSelector((state: RootState) =>
    agentsSelectors.selectAllNotNullByIds(state, ids),
  );
  const [position, setPosition] = useState<string>();
  const map = useSitesMap(sites, colorOfSite, position, setPosition);
  return <Suspense>{map && <SitesMap {...map} />}</Suspense>;
}
