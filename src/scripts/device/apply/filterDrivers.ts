/*
 * Narrows scripts by text and two ticks; a script has to pass all of them, and their order is
 * kept.
 */
import { isFoundIn } from '@/platform/pastedText';
import type { CustomDriver } from '@/requests/scripts/scriptRecords';

/**
 * A tick that is off lets everything through.
 */
export const allDrivers = { text: '', isOnDevices: false, isValid: false };

export type WantedDrivers = typeof allDrivers;

export function filterDrivers(
  drivers: readonly CustomDriver[],
  { text, isOnDevices, isValid }: WantedDrivers,
  runsSomewhere: (driver: CustomDriver) => boolean,
): CustomDriver[] {
  // The line break keeps name and description apart, so 'Port' and 'Scan' do not read as
  // 'PortScan'.
  return drivers.filter(
    (driver) =>
      (!isValid || driver.code_is_valid) &&
      (!isOnDevices || runsSomewhere(driver)) &&
      isFoundIn(`${driver.name}\n${driver.description ?? ''}`, text),
  );
}
