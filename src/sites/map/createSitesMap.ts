import { map as createMap, type FitBoundsOptions, latLngBounds } from 'leaflet';
import { drawGround, zoomLevels } from './drawGround';
import { type MapPosition, writePosition } from './mapPosition';
import { createSiteMarkers, isPress, type MapSite } from './siteMarkers';
import { sitesBounds } from './sitesBounds';
import 'leaflet/dist/leaflet.css';

interface MapEvents {
  /** A person has moved the map. */
  onMove: (position: MapPosition) => void;
  onChoose: (siteId: number) => void;
}

export type SitesMapHandle = ReturnType<typeof createSitesMap>;

/** Markers stay clear of the edges and of the buttons. */
const room: FitBoundsOptions = { paddingTopLeft: [32, 40], paddingBottomRight: [72, 32] };

/** A map in an element of the page, with a marker for each site. */
export function createSitesMap(element: HTMLElement, { onMove, onChoose }: MapEvents) {
  const map = createMap(element, {
    zoomControl: false,
    attributionControl: false,
    trackResize: false,
    ...zoomLevels,
    maxBounds: latLngBounds([-65, -180], [84, 192]),
  }).setView([30, 10], 2);
  const lifetime = new AbortController();
  drawGround(map, lifetime.signal);

  const markers = createSiteMarkers(map, onChoose);
  let shown: readonly MapSite[] = [];
  /** Where a person wants it to be; without that it shows the sites. */
  let wanted: MapPosition | undefined;
  let isMovedByPerson = true;

  function place(): void {
    isMovedByPerson = false;
    if (wanted) {
      map.setView([wanted.latitude, wanted.longitude], wanted.zoom, { animate: false });
    } else if (shown.length > 0) {
      map.fitBounds(sitesBounds(shown), { ...room, maxZoom: 6, animate: false });
    }
    isMovedByPerson = true;
  }

  map.on('moveend', () => {
    if (!isMovedByPerson) return;
    const { lat, lng } = map.getCenter();
    wanted = { latitude: lat, longitude: lng, zoom: map.getZoom() };
    onMove(wanted);
  });
  markers.clusters.on('clusterclick clusterkeypress', (event) => {
    if (isPress(event)) event.propagatedFrom.zoomToBounds(room);
  });

  return {
    /** Moves only to another position, or when other sites are there than before. */
    show(sites: readonly MapSite[], position: MapPosition | undefined): void {
      const isWhereItWas = writePosition(wanted) === writePosition(position);
      wanted = position;
      shown = sites;
      if (!isWhereItWas || (!wanted && !markers.hasExactly(sites))) place();
      markers.show(sites);
    },

    /** Opens a bubble at the site's marker. */
    openPopup(siteId: number, content: HTMLElement, onClose: () => void): void {
      const marker = markers.markerOf(siteId);
      if (!marker) return;
      marker.bindPopup(content, { closeButton: false }).openPopup();
      marker.once('popupclose', () => {
        if (content.contains(document.activeElement)) marker.getElement()?.focus();
        marker.unbindPopup();
        onClose();
      });
      // Opened by the keyboard, the bubble gets the focus; the map does not hear Escape from there.
      content.onkeydown = ({ key }) => void (key === 'Escape' && marker.closePopup());
      if (marker.getElement()?.matches(':focus-visible')) content.querySelector('a')?.focus();
    },

    zoomBy: (steps: number) => void map.setZoom(map.getZoom() + steps),
    showAll(): void {
      if (shown.length > 0) map.fitBounds(markers.clusters.getBounds(), room);
    },
    resize(): void {
      isMovedByPerson = false;
      map.invalidateSize({ pan: false });
      isMovedByPerson = true;
      if (!wanted) place();
    },
    remove(): void {
      lifetime.abort();
      map.remove();
    },
  };
}
