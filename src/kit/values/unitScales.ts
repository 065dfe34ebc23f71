/** The units that one value can be given in, the smallest first. */
export const BYTES = ['B', 'KiB', 'MiB', 'GiB', 'TiB'];
export const BITS = ['b', 'Kb', 'Mb', 'Gb', 'Tb'];

const perSecond = (units: string[]) => units.map((unit) => `${unit}/s`);
const BYTES_PER_SECOND = perSecond(BYTES);
const BITS_PER_SECOND = perSecond(BITS);

/** By the unit that the service gives a value in; it spells some in several ways. */
const scales = new Map([
  ...['B', 'byte', 'Byte', 'Bytes'].map((unit) => [unit, BYTES] as const),
  ...['b/s', 'bit/s'].map((unit) => [unit, BITS_PER_SECOND] as const),
  ...['B/s', 'byte/s'].map((unit) => [unit, BYTES_PER_SECOND] as const),
]);

/** The units to choose from for a value; nothing when its unit has no larger ones. */
export function getUnitScale(
  unit: string | undefined,
): { label: string; value: string }[] | undefined {
  return scales.get(unit ?? '')?.map((value) => ({ label: value, value }));
}

const units = [BYTES, BITS_PER_SECOND, BYTES_PER_SECOND].flat();

/** Only units of a scale may be stored with a value. */
export function sanitizeScalableUnit(unit: string | null | undefined): string | null {
  return units.find((known) => known === unit) ?? null;
}
