import { type ReactNode, Suspense } from 'react';
import { useSelector } from 'react-redux';
import { lazyPart } from '@/components/lazyPart';
import { MapMissing } from '../map/MapMissing';
import type { SitesMapProps } from '../map/SitesMap';
import { sitesExplorerSelectors } from '../map/sitesExplorerSlice';
import { useMapPlace } from '../map/useMapPlace';
import { useSiteOpening } from './useSiteOpening';
import './SitesLayout.css';

const SitesMap = lazyPart(async () => (await import('../map/SitesMap')).SitesMap, MapMissing);

interface SitesLayoutProps {
  /** What finds sites: it stays while the list below scrolls. */
  header: ReactNode;
  children: ReactNode;
  /** Absent until there is a list: the map comes after it. */
  map: SitesMapProps | undefined;
}

/** The list of sites, and the map where there is a place for it. */
export function SitesLayout({ header, children, map }: SitesLayoutProps) {
  useSiteOpening();
  const place = useMapPlace();
  const isWanted = useSelector(sitesExplorerSelectors.selectIsMapVisible) || place === 'beside';
  const drawnMap = place && isWanted && (
    <div className={`tvx-sites__map tvx-sites__map--${place}`}>
      <Suspense>{map && <SitesMap {...map} />}</Suspense>
    </div>
  );
  return (
    <div className="tvx-sites">
      <div className="tvx-sites__panel tvx-night">
        {header}
        {place === 'above' && drawnMap}
        {children}
      </div>
      {place === 'beside' && drawnMap}
    </div>
  );
}
