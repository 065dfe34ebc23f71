import { type ReactNode, Suspense, useRef } from 'react';
import { useSelector } from 'react-redux';
import { StripPlace } from '@/components/ScreenStrip';
import { lazyPart } from '@/kit/lazyPart';
import { MapMissing } from '../map/MapMissing';
import type { SitesMapProps } from '../map/SitesMap';
import { sitesExplorerSelectors } from '../map/sitesExplorerSlice';
import { useMapPlace } from '../map/useMapPlace';
import { translate } from '../sites.texts';
import { useSiteOpening } from './useSiteOpening';
import './SitesLayout.css';

const SitesMap = lazyPart(async () => (await import('../map/SitesMap')).SitesMap, MapMissing);

interface SitesLayoutProps {
  /** What finds sites: it stays while the list below scrolls. */
  header: ReactNode;
  children: ReactNode;
  /** Undefined until there is a list, since the map is loaded after it. */
  map: SitesMapProps | undefined;
}

/** The list of sites, and the map where there is a place for it. */
export function SitesLayout({ header, children, map }: SitesLayoutProps) {
  useSiteOpening();
  const place = useMapPlace();
  const isWanted = useSelector(sitesExplorerSelectors.selectIsMapVisible) || place === 'beside';
  const mapArea = useRef<HTMLDivElement>(null);
  const drawnMap = place && isWanted && (
    <div ref={mapArea} tabIndex={-1} className={`tvx-sites__map tvx-sites__map--${place}`}>
      <Suspense>{map && <SitesMap {...map} />}</Suspense>
    </div>
  );
  return (
    <div className="tvx-sites">
      <div className="tvx-sites__strips">
        <StripPlace />
      </div>
      <div className="tvx-sites__panel tvx-night">
        {header}
        {place === 'above' && drawnMap}
        {place === 'beside' && map && (
          // Otherwise the keyboard gets there only through all rows of the list.
          <button
            type="button"
            className="tvx-only-read tvx-sites__to-map"
            onClick={() => mapArea.current?.focus()}
          >
            {translate('SITES.TO_MAP')}
          </button>
        )}
        {children}
      </div>
      {place === 'beside' && drawnMap}
    </div>
  );
}
