import { lazy, type ReactNode, Suspense } from 'react';
import { useSelector } from 'react-redux';
import { useMediaQuery } from '@/components/useMediaQuery';
import { isNativeApp } from '@/platform/platformDetector';
import { MapVisibilityButton } from '../map/MapVisibilityButton';
import type { SitesMapProps } from '../map/SitesMap';
import { sitesExplorerSelectors } from '../map/sitesExplorerSlice';
import { useSiteOpening } from './useSiteOpening';
import './SitesLayout.css';

const SitesMap = lazy(async () => ({ default: (await import('../map/SitesMap')).SitesMap }));

interface SitesLayoutProps {
  /** What finds sites: it stays while the list below scrolls. */
  header: ReactNode;
  children: ReactNode;
  /** Absent until there is a list: the map comes after it. */
  map: SitesMapProps | undefined;
}

/** The list of sites, and the map beside it where there is room; on the phone app above it. */
export function SitesLayout({ header, children, map }: SitesLayoutProps) {
  useSiteOpening();
  const hasRoom = useMediaQuery('(min-width: 1024px)');
  const isMapWanted = useSelector(sitesExplorerSelectors.selectIsMapVisible);
  const isOnPhone = isNativeApp() && !hasRoom;
  const drawnMap = <Suspense>{map && <SitesMap {...map} />}</Suspense>;
  return (
    <div className="tvx-sites">
      <div className="tvx-sites__panel tvx-night">
        {header}
        {isOnPhone && (
          <div className="tvx-sites__map-button">
            <MapVisibilityButton />
          </div>
        )}
        {isOnPhone && isMapWanted && <div className="tvx-sites__map-above">{drawnMap}</div>}
        {children}
      </div>
      {hasRoom && <div className="tvx-sites__map">{drawnMap}</div>}
    </div>
  );
}
