/*
 * Ties a map that lives outside React to props and state. One effect creates the map and puts its
 * handle into state; the other effects wait for that handle, then show the sites or open a popup.
 * A chosen marker comes back as chosenId, and moves go out through onMove.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../sites.texts';
import { createSitesMap, type SitesMapHandle } from './createSitesMap';
import { MapBrand } from './MapBrand';
import type { MapPosition } from './mapPosition';
import { SitePopup } from './SitePopup';
import type { MapSite } from './siteMarkers';
import './SitesMap.css';

export interface SitesMapProps {
  sites: readonly MapSite[];
  /** Absent: the map shows all sites. */
  position: MapPosition | undefined;
  onMove: (position: MapPosition) => void;
}

/** Where the sites are, and which parts of the world need attention. */
export function SitesMap({ sites, position, onMove }: SitesMapProps) {
  const area = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<SitesMapHandle>();
  const [chosenId, setChosenId] = useState<number>();
  // Made once and kept for the life of the component. The map places this element and React fills
  // it through the portal below, so both must be given the same one.
  const [popup] = useState(() => document.createElement('div'));
  // The map is created only once, yet its callback has to reach the onMove of the latest render.
  // With onMove as a dependency, the map would be built anew whenever that function changed.
  const reportMove = useEffectEvent(onMove);

  useEffect(() => {
    if (!area.current) return;
    const created = createSitesMap(area.current, {
      onMove: (moved) => reportMove(moved),
      onChoose: setChosenId,
    });
    const observer = new ResizeObserver(created.resize);
    observer.observe(area.current);
    setMap(created);
    // The observer stops first, so that no resize reaches a map that has been removed.
    return () => {
      observer.disconnect();
      created.remove();
    };
  }, []);
  // Does nothing until the handle is there; setting it runs this effect again.
  useEffect(() => map?.show(sites, position), [map, sites, position]);
  useEffect(() => {
    if (chosenId === undefined) return;
    // Choosing another site closes the bubble of the one before.
    const forget = () => setChosenId((id) => (id === chosenId ? undefined : id));
    // The closing callback clears the choice only if it is still its own. With 5 open and 7
    // chosen, closing 5 finds 7 and leaves it; closing 7 sets undefined, so that the same marker
    // can be chosen again.
    map?.openPopup(chosenId, popup, forget);
  }, [map, chosenId, popup]);
  // The chosen site may have left the list, for instance through a filter; then no content is
  // drawn.
  const chosen = sites.find(({ id }) => id === chosenId);

  return (
    <section className="tvx-sites-map tvx-day" aria-label={translate('SITES.MAP')}>
      <div ref={area} className="tvx-sites-map__area" />
      <MapBrand />
      <div className="tvx-sites-map__controls">
        <MapButton icon="zoom-in" label="SITES.ZOOM_IN" onClick={() => map?.zoomBy(1)} />
        <MapButton icon="zoom-out" label="SITES.ZOOM_OUT" onClick={() => map?.zoomBy(-1)} />
        <MapButton icon="fit-map" label="SITES.ZOOM_ALL" onClick={map?.showAll} />
      </div>
      {chosen && createPortal(<SitePopup siteId={chosen.id} color={chosen.color} />, popup)}
    </section>
  );
}

interface MapButtonProps {
  icon: 'zoom-in' | 'zoom-out' | 'fit-map';
  label: 'SITES.ZOOM_IN' | 'SITES.ZOOM_OUT' | 'SITES.ZOOM_ALL';
  onClick: (() => void) | undefined;
}

function MapButton({ icon, label, onClick }: MapButtonProps) {
  return (
    <button type="button" aria-label={translate(label)} title={translate(label)} onClick={onClick}>
      <SvgIcon iconName={icon} />
    </button>
  );
}
