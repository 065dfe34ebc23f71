import { DivIcon, type FeatureGroup, type Marker } from 'leaflet';
import { MarkerClusterGroup } from 'leaflet.markercluster';
import { figure } from '@/platform/figures';
import { type HealthColor, healthWord } from '../list/siteHealth';
import { translate } from '../sites.texts';
import { iconPlace, redIcon, yellowIcon } from './markerIcons';

/** The package's own types are those of the next major version of the map. */
interface SiteClusters extends FeatureGroup {
  addLayers(markers: Marker[]): this;
  removeLayers(markers: Marker[]): this;
  /** After changes of their icons. */
  refreshClusters(markers: Marker[]): this;
}

interface Cluster {
  getAllChildMarkers(): Marker[];
  getChildCount(): number;
}

/** How many sites of each state a cluster holds, the worst first. */
function sumUp(cluster: Cluster): [HealthColor, number][] {
  const markers = cluster.getAllChildMarkers();
  const offline = markers.filter(({ options }) => options.icon === redIcon).length;
  const issues = markers.filter(({ options }) => options.icon === yellowIcon).length;
  const states: [HealthColor, number][] = [
    ['offline', offline],
    ['favourites', issues],
    ['online', markers.length - offline - issues],
  ];
  return states.filter(([, count]) => count > 0);
}

/** The worst site gives a cluster its colour; the ring around it shows how many there are of each. */
function createIcon(cluster: Cluster): DivIcon {
  const states = sumUp(cluster);
  const count = cluster.getChildCount();
  const number = document.createElement('b');
  number.textContent = figure(count);
  number.title = describe(cluster);
  for (const [color, part] of states) {
    // One site among thousands can still be seen.
    const share = Math.max(part / count, 0.03);
    number.style.setProperty(`--${color}-share`, `${share * 100}%`);
  }
  return new DivIcon({
    ...iconPlace,
    html: number,
    className: `tvx-marker-cluster tvx-marker-cluster--${states[0]?.[0]}`,
  });
}

function describe(cluster: Cluster): string {
  const sites = translate('SITES_EXPLORER.SITES_COUNT', { count: cluster.getChildCount() });
  const states = sumUp(cluster).map(([color, count]) => `${healthWord(color)} ${figure(count)}`);
  return `${sites}: ${states.join(', ')}`;
}

/** Merges markers that are near one another into one with their number. */
export function createSiteClusters(): SiteClusters {
  const clusters: unknown = new MarkerClusterGroup({
    // Between two whole zoom levels they come closer to one another than that.
    maxClusterRadius: 90,
    spiderfyOnMaxZoom: true,
    showCoverageOnHover: false,
    zoomToBoundsOnClick: false,
    iconCreateFunction: createIcon,
    clusterLabel: describe,
  });
  return clusters as SiteClusters;
}
