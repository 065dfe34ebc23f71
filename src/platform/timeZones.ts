/** An IANA name such as "Europe/Rome"; without one, this device's own zone. */
export type Zone = string | null | undefined;

/** Milliseconds that the clocks of a zone are ahead of UTC at a time. */
export function zoneOffset(time: number, zone: Zone): number {
  // Whoever travels with the page open has another zone by now, of which `Date` knows at once.
  if (!zone) return -60_000 * new Date(time).getTimezoneOffset();
  const name = zoneName(time, zone, 'en-US', 'longOffset');
  const [, sign, hours, minutes] = /([+-])(\d\d):(\d\d)/.exec(name) ?? [];
  const ahead = Number(hours ?? 0) * 3_600_000 + Number(minutes ?? 0) * 60_000;
  return sign === '-' ? -ahead : ahead;
}

/** When the clocks of a zone show a time such as "2026-12-24T07:00"; NaN for what is none. */
export function instantOnClocks(clockTime: string, zone: Zone): number {
  const asUtc = Date.parse(`${clockTime}Z`);
  if (Number.isNaN(asUtc)) return asUtc;
  // The clocks may have been changed between the first guess and the time itself.
  const guess = asUtc - zoneOffset(asUtc, zone);
  return asUtc - zoneOffset(guess, zone);
}

/** A time that tells no offset is what the clocks of its zone showed. */
export function withOffset(text: string, zone: Zone): string {
  const hasOffset = /(Z|[+-]\d\d:?\d\d)$/i.test(text);
  const time = hasOffset ? Number.NaN : instantOnClocks(text, zone);
  return Number.isNaN(time) ? text : new Date(time).toISOString();
}

/** Each knows the abbreviations of its own part of the world only. */
const locales = 'en-US en-GB en-AU en-IN en-ZA en-HK en-SG ja id pt-BR es-AR es-CO'.split(' ');

/** "CET" or "JST"; where no abbreviation is known, "GMT+3". */
export function zoneAbbreviation(time: number, zone: Zone): string {
  const names = locales.map((locale) => zoneName(time, zone, locale, 'short'));
  return names.find((name) => /^[A-Z]+$/.test(name)) ?? names[0] ?? '';
}

const formatters = new Map<string, Intl.DateTimeFormat>();

function zoneName(
  time: number,
  zone: Zone,
  locale: string,
  timeZoneName: 'short' | 'longOffset',
): string {
  const key = `${zone || new Date(time).getTimezoneOffset()} ${locale} ${timeZoneName}`;
  const formatter = formatters.get(key) ?? createFormatter(zone, locale, { timeZoneName });
  formatters.set(key, formatter);
  return formatter.formatToParts(time).find(({ type }) => type === 'timeZoneName')?.value ?? '';
}

function createFormatter(zone: Zone, locale: string, options: Intl.DateTimeFormatOptions) {
  try {
    return new Intl.DateTimeFormat(locale, { ...options, timeZone: zone || undefined });
  } catch {
    // A zone that this browser has never heard of: better its own time than none.
    return new Intl.DateTimeFormat(locale, options);
  }
}
