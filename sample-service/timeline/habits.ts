/*
 * Tables of how often and how long things are away, from which a list is picked by type number;
 * absences() turns each habit into spans. The length of a stretch also goes into the seed of its
 * rolls, so habits in one list need different lengths, or they would roll alike. The longest
 * absence has to stay below the stretch.
 */
import { DAY, HOUR, MINUTE } from '../core/time';
import type { Habit } from './absences';

/**
 * As a fault, the chance is multiplied by three times a squared roll: a roll of 0.9 makes 0.5
 * about 1.2, an absence in every stretch, and 0.2 makes it 0.06.
 */
const FAILS: Habit = {
  every: 4 * DAY,
  chance: 0.5,
  shortest: 4 * MINUTE,
  longest: 2 * HOUR,
  isFault: true,
};
const DROPS_OUT: Habit = {
  every: 12 * HOUR,
  chance: 0.5,
  shortest: 2 * MINUTE,
  longest: 30 * MINUTE,
  isFault: true,
};
const BREAKS: Habit = {
  every: 60 * DAY,
  chance: 0.15,
  shortest: DAY,
  longest: 8 * DAY,
  isFault: true,
};
const IS_GIVEN_UP: Habit = {
  every: 400 * DAY,
  chance: 0.15,
  shortest: 20 * DAY,
  longest: 200 * DAY,
};

/** The line of a site, or the provider behind it. */
export const LINE: readonly Habit[] = [
  { every: 2 * DAY, chance: 0.35, shortest: 3 * MINUTE, longest: 90 * MINUTE, isFault: true },
  { every: 20 * DAY, chance: 0.25, shortest: 3 * HOUR, longest: 4 * DAY, isFault: true },
  { every: 200 * DAY, chance: 0.05, shortest: 5 * DAY, longest: 60 * DAY },
];

const EQUIPMENT: readonly Habit[] = [FAILS, BREAKS];
const ACCESS_POINT: readonly Habit[] = [DROPS_OUT, BREAKS];
const THING: readonly Habit[] = [FAILS, BREAKS, IS_GIVEN_UP];
const CARRIED: readonly Habit[] = [
  { every: 3 * HOUR, chance: 0.85, shortest: 10 * MINUTE, longest: 2.5 * HOUR },
  IS_GIVEN_UP,
];
const SWITCHED_OFF: readonly Habit[] = [
  { every: DAY, chance: 0.8, shortest: 4 * HOUR, longest: 12 * HOUR },
  IS_GIVEN_UP,
];
/**
 * Four flaps cut an absence into seven equal parts, away in every other one: 35 minutes become
 * four absences of 5 minutes.
 */
const CAMERA: readonly Habit[] = [
  { every: DAY, chance: 0.5, shortest: 10 * MINUTE, longest: 50 * MINUTE, flaps: 4, isFault: true },
  BREAKS,
];

/** By the type that people see: notebooks come and go, screens are switched off, cameras flap. */
const OF_TYPE: Record<number, readonly Habit[]> = {
  5: ACCESS_POINT,
  20: SWITCHED_OFF,
  21: CARRIED,
  22: SWITCHED_OFF,
  30: CARRIED,
  31: CARRIED,
  32: CARRIED,
  40: SWITCHED_OFF,
  50: CAMERA,
};

export const habitsOf = (type: number, isImportant: boolean): readonly Habit[] =>
  OF_TYPE[type] ?? (isImportant ? EQUIPMENT : THING);
