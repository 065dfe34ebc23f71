/*
 * Builds a workbook from the given devices and saves it under the site's name and a time stamp.
 * The links of the site are read first where none are there yet, while a loader stays up for a
 * minimum time. A failure on the way is logged, and told as long as the session lasts.
 */
import { logFailure } from '@/api/failure';
import type { Device } from '@/domain/devices/Device';
import { formatInTimezone, now } from '@/platform/dates';
import { saveFile } from '@/platform/files';
import { inject } from '@/platform/injector';
import { pause, sessionLifetime } from '@/platform/lifetime';
import { buildDeviceWorkbook } from './buildDeviceWorkbook';
import { translate } from './workbook.texts';

const WORKBOOK = 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet';
/** So that people see what is done for them. */
const SHOWN = 2000;

/** Saves devices of the open site, in their order, as a workbook that the import reads back. */
export async function exportDeviceList(devices: readonly Device[]): Promise<void> {
  const { showLoader, hideLoader } = inject('globalLoaderService');
  // Taken before the first await, so the file keeps this site's name even if another is opened
  // meanwhile.
  const site = inject('agentService').getCurrentAgent()?.display_name ?? '';
  showLoader(translate('GENERATING_FILE'));
  try {
    await Promise.all([pause(SHOWN, sessionLifetime.signal), knowSwitches()]);
    const file = await buildDeviceWorkbook(devices);
    hideLoader();
    // The script could not be had, and people have been told, so a second message is not needed.
    if (!file) return;
    const stamp = formatInTimezone(now(), undefined, 'YYYY-MM-DD_HH-mm-ss');
    await saveFile(file, `${site}_${stamp}.xlsx`, WORKBOOK, tellFailure);
  } catch (error) {
    hideLoader();
    logFailure('The device list could not be exported', error);
    if (!sessionLifetime.signal.aborted) tellFailure();
  }
}

/** Only the network map reads the links of a site otherwise. */
async function knowSwitches(): Promise<void> {
  const { data, getNetworkTopology } = inject('deviceService');
  const siteId = inject('agentService').getCurrentAgentID();
  // Links that are there already are not read again. A failed read is only logged, so the export
  // goes on without them.
  if (data.network_topology.length > 0 || siteId === undefined) return;
  await getNetworkTopology(siteId).catch((error) => logFailure('The links were not read', error));
}

function tellFailure(): void {
  void inject('tvxPopup').alert({
    type: 'negative',
    iconClass: 'notice2',
    title: translate('IMPORT_EXPORT.NOT_WRITTEN'),
    subTitle: translate('SOMETHING_WENT_WRONG'),
  });
}
