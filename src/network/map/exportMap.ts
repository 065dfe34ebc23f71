/*
 * Saves the map as a sheet or a picture. The sheet is requested for the current site, while both
 * pictures are made on this device from the graph and arrangement on hand. Either way yields
 * content and a type, which exportMap hands to saveFile with a file name; errors are logged and
 * shown in a popup, and the loader goes away in the end.
 */
import { logFailure } from '@/api/failure';
import { now } from '@/platform/dates';
import { saveFile } from '@/platform/files';
import { inject } from '@/platform/injector';
import { exportNetworkTopologyHandler } from '@/requests/sites/siteNetworkHandlers';
import type { Arrangement } from './arrangement';
import { translate } from './export.texts';
import { type ExportKind, exportFileName } from './exportFileName';
import { iconPicture } from './iconAddress';
import { mapPicture } from './mapPicture';
import type { MapFilterOptions, MapGraph } from './mapRecords';
import { toPng } from './toPng';

/**
 * Needed for the pictures alone; the sheet is requested by site id and uses none of it.
 */
interface DrawnMap {
  graph: MapGraph;
  arrangement: Arrangement;
  options: MapFilterOptions;
}

/** Saves the open site's network as a file. */
export async function exportMap(kind: ExportKind, map: DrawnMap): Promise<void> {
  const { showLoader, hideLoader } = inject('globalLoaderService');
  const site = inject('agentService').getCurrentAgent()?.display_name ?? '';
  showLoader(translate('NETWORK_TOPOLOGY.DOWNLOAD_MAP.GENERATING'));
  try {
    // Awaited inside the try, so that a failed request and a failed drawing both end in the catch
    // below.
    const { content, type } = await (kind === 'excel' ? readSheet() : drawPicture(kind, map));
    await saveFile(content, exportFileName(kind, site, new Date(now())), type, tellFailure);
  } catch (error) {
    logFailure('The network map could not be exported', error);
    tellFailure();
  } finally {
    hideLoader();
  }
}

async function readSheet() {
  const siteId = inject('agentService').getCurrentAgentID() ?? 0;
  const { data, headers } = await exportNetworkTopologyHandler.exportNetworkTopology(siteId);
  return { content: data, type: headers['content-type'] ?? '' };
}

/**
 * Both kinds start from the same SVG picture; a PNG is that picture converted by toPng, so the two
 * show the same map.
 */
async function drawPicture(kind: 'png' | 'svg', { graph, arrangement, options }: DrawnMap) {
  const picture = mapPicture(graph, arrangement, options, iconPicture);
  return kind === 'png'
    ? { content: await toPng(picture), type: 'image/png' }
    : { content: picture.svg, type: 'image/svg+xml' };
}

/**
 * Hides the loader itself because saveFile gets this function as a callback too, apart from the
 * finally in exportMap. After a caught error the loader is therefore told to hide twice.
 */
function tellFailure(): void {
  inject('globalLoaderService').hideLoader();
  void inject('tvxPopup').alert({
    type: 'negative',
    iconClass: 'alert',
    title: translate('NETWORK_TOPOLOGY.DOWNLOAD_MAP.CANT_DOWNLOAD_MAP'),
    okType: 'tvx-positive',
  });
}
