import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import { askForLatest } from '@/domain/core/acceptedWrites';
import { store } from '@/domain/core/store';
import {
  customDriversApi,
  driverParametersApi,
  fetchTemplateScripts,
} from '@/requests/scripts/driverRequests';
import type { CustomDriver } from '@/requests/scripts/scriptRecords';
import { driverAssociationsActions } from './associations/driverAssociationsActions';

/** All scripts, last saved first. The store learns on which devices they run. */
export const scripts = question('scripts', async (lifetime): Promise<CustomDriver[]> => {
  const { data } = await askForLatest('scripts on devices', () =>
    customDriversApi.getCustomDriversList(lifetime),
  );
  const sound = soundRecords(data, 'The list of scripts', ['id', 'name'], {
    name: 'text',
    description: 'text',
    last_saved_time: 'time',
    associations: 'list',
  });
  store.dispatch(driverAssociationsActions.linkDrivers(sound));
  return sound
    .map(({ associations: _, ...driver }) => driver)
    .sort((one, other) => (other.last_saved_time ?? '').localeCompare(one.last_saved_time ?? ''));
});

/** As the service has it now: a colleague may have changed it a moment ago. */
export const scriptDetails = question('scriptDetails', (lifetime, driverId: number) =>
  customDriversApi.getDriverDetails({ driverId }, lifetime),
);

/** On which devices it runs; the store keeps the answer. */
export const devicesOfScript = question('devicesOfScript', (lifetime, driverId: number) =>
  store.dispatch(
    driverAssociationsActions.fetchAssociationsForCustomDriver({ driverId }, lifetime),
  ),
);

export const scriptParameters = question('scriptParameters', async (lifetime, driverId: number) => {
  const { data } = await driverParametersApi.getDriverParameters(driverId, lifetime);
  return soundRecords(data.parameters, 'The parameters of a script', ['id', 'name'], {
    name: 'text',
  });
});

/** Ready-made scripts: all of them, by category and name, or those that a text is found in. */
export const scriptTemplates = question('scriptTemplates', async (lifetime, search?: string) => {
  const { data } = await fetchTemplateScripts(search, lifetime);
  const sound = soundRecords(data, 'The ready-made scripts', ['id', 'name', 'category'], {
    name: 'text',
    category: 'text',
    description: 'text',
  });
  if (search) return sound;
  return sound.sort(
    (one, other) =>
      one.category.localeCompare(other.category) || one.name.localeCompare(other.name),
  );
});
