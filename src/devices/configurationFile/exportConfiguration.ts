/*
 * Asks the service for one device, writes it as a configuration file and saves it under the
 * device's name and the current time.
 */
import { DeletedMeanwhile } from '@/api/meanwhile';
import { formatInTimezone, now } from '@/platform/dates';
import { saveFile } from '@/platform/files';
import { inject } from '@/platform/injector';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { writeConfiguration } from './configurationFile';
import { translate } from './configurationFile.texts';

/** Saves what other devices can take over from this one. */
export async function exportConfiguration(id: number): Promise<void> {
  const { data } = await graphqlHandler.getDevicesInformationToBeExported(id);
  const [record] = data.devices.data;
  // An empty answer means that the device is gone, so no file is written.
  if (!record) throw new DeletedMeanwhile();
  // Dashes instead of colons, which some systems forbid in file names.
  const stamp = formatInTimezone(now(), undefined, 'YYYY-MM-DD_HH-mm-ss');
  await saveFile(
    writeConfiguration(record),
    `${record.name}_${stamp}.json`,
    'application/json',
    tellFailure,
  );
}

function tellFailure(): void {
  // Not awaited, as the callback returns nothing.
  void inject('tvxPopup').alert({
    forceOpening: true,
    type: 'negative',
    iconClass: 'notice2',
    title: translate('MANAGE.NOT_EXPORTED'),
  });
}
