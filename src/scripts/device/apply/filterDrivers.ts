import type { CustomDriver } from '@/requests/scripts/scriptRecords';

export const allDrivers = { text: '', isOnDevices: false, isValid: false };

export type WantedDrivers = typeof allDrivers;

export function filterDrivers(
  drivers: readonly CustomDriver[],
  { text, isOnDevices, isValid }: WantedDrivers,
  runsSomewhere: (driver: CustomDriver) => boolean,
): CustomDriver[] {
  const sought = text.toLowerCase();
  return drivers.filter(
    (driver) =>
      (!isValid || driver.code_is_valid) &&
      (!isOnDevices || runsSomewhere(driver)) &&
      `${driver.name}\n${driver.description ?? ''}`.toLowerCase().includes(sought),
  );
}
