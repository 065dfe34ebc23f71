/*
 * Gives the memory of a system as a fixed total in bytes and a usage in whole percent that follows
 * a measure set from 35 to 88.
 */
import { type Follow, GIB, type Readings } from './reading';

export function memory(gib: number, follow: Follow): Readings {
  const use = follow({ name: 'memory', low: 35, high: 88, rhythm: 'WORK' });
  return { total: gib * GIB, usage: (at) => Math.round(use(at)) };
}
