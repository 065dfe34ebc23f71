import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime.js';
import utc from 'dayjs/plugin/utc.js';
import { isDemo } from './demo';
import { serviceTime } from './serviceClock';
import { instantOnClocks, type Zone, zoneAbbreviation, zoneOffset } from './timeZones';

dayjs.extend(relativeTime);
dayjs.extend(utc);

/** What the service and the screens call a time: milliseconds since 1970, a text or a date. */
export type Instant = number | string | Date | null | undefined;

export const ONE_MINUTE = 60_000;
export const ONE_DAY = 24 * 60 * ONE_MINUTE;

/** Every visit of the demo begins at the same moment, so that it finds the same story. */
const DEMO_START = Date.UTC(2019, 8, 12, 9, 52, 35);

export function now(): number {
  return isDemo() ? DEMO_START + Math.floor(performance.now()) : serviceTime();
}

/** How a span of time reads; "%d" stands for the number, "%s" for the span. */
interface RelativeTexts {
  s: string;
  m: string;
  mm: string;
  h: string;
  hh: string;
  d: string;
  dd: string;
  M: string;
  MM: string;
  y: string;
  yy: string;
  future: string | ((span: string) => string);
  past: string | ((span: string) => string);
}

const JUST_NOW = 'just now';

export const relativeTexts: RelativeTexts = {
  s: JUST_NOW,
  m: '1 min',
  mm: '%d mins',
  h: '1 hr',
  hh: '%d hrs',
  d: '1 day',
  dd: '%d days',
  M: '1 mo',
  MM: '%d mo',
  y: '1 yr',
  yy: '%d yrs',
  future: (span) => (span === JUST_NOW ? span : `in ${span}`),
  past: (span) => (span === JUST_NOW ? span : `${span} ago`),
};

interface RelativeOptions {
  /** "3 hrs" instead of "3 hrs ago". */
  withoutSuffix?: boolean;
  texts?: RelativeTexts;
}

/** How long ago something was, in words; empty without a valid date. */
export function fromNow(
  instant: Instant,
  { withoutSuffix = false, texts = relativeTexts }: RelativeOptions = {},
): string {
  const date = dayjs(instant ?? null);
  // A locale of its own, so that nobody else's wording changes.
  const locale = { ...dayjs.Ls.en, name: 'relative', relativeTime: texts } as ILocale;
  return date.isValid() ? date.locale(locale).from(now(), withoutSuffix) : '';
}

/**
 * A time as the clocks of a zone show it, such as "2024 Mar 05 02:07:09 PM (CET)". Empty without a
 * valid date.
 */
export function formatInTimezone(
  instant: Instant,
  zone?: Zone,
  format = 'YYYY MMM DD hh:mm:ss A (z)',
): string {
  const time = dayjs(instant ?? null).valueOf();
  if (Number.isNaN(time)) return '';
  const offset = zoneOffset(time, zone);
  const pattern = format
    .replace('Z', () => `[${offsetText(offset)}]`)
    .replace('z', () => `[${zoneAbbreviation(time, zone)}]`);
  return dayjs.utc(time + offset).format(pattern);
}

const offsetText = (offset: number): string =>
  `${offset < 0 ? '-' : '+'}${dayjs.utc(Math.abs(offset)).format('HH:mm')}`;

/** A time as screens write it, on the clock of the site that it is about: "2024 Mar 05 02:07 PM (CET)". */
export const momentText = (instant: Instant, zone?: Zone): string =>
  formatInTimezone(instant, zone, 'YYYY MMM DD hh:mm A (z)');

/** Its day alone: "2024 Mar 05". */
export const dateText = (instant: Instant, zone?: Zone): string =>
  formatInTimezone(instant, zone, 'YYYY MMM DD');

let moment: Intl.DateTimeFormat | undefined;

/** On the clocks of this device, as its language writes it; empty without a valid date. */
export function formatHere(instant: Instant): string {
  const time = dayjs(instant ?? null);
  if (!time.isValid()) return '';
  // Made at the first need: a phone stands still for it, which nobody wants while they sign in.
  moment ??= new Intl.DateTimeFormat(undefined, {
    year: 'numeric',
    month: 'short',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
    hour12: true,
    timeZoneName: 'short',
  });
  return moment.format(time.valueOf());
}

/** Which day it is for the clocks of a zone, as calendars take it: they show the days of this device. */
export const calendarDay = (instant: Instant, zone: Zone): Date =>
  new Date(`${formatInTimezone(instant, zone, 'YYYY-MM-DD')}T12:00`);

/** The last minute that the clocks of a zone show on a day that was chosen in a calendar. */
export const endOfDay = (day: Date, zone: Zone): number =>
  instantOnClocks(`${formatInTimezone(day, undefined, 'YYYY-MM-DD')}T23:59`, zone);
