/*
 * Writes the choices of two people and reads them back.
 */
import { expect, it } from 'vitest';
import { getRememberMeFromIDB, populateRememberMeIDB } from './rememberMeDatabase';

it('keeps the latest choice of each person', async () => {
  expect(await getRememberMeFromIDB()).toEqual([]);
  await populateRememberMeIDB(7, false);
  await populateRememberMeIDB(8, false);
  // The store is keyed by userId, so this replaces the first record of 7.
  await populateRememberMeIDB(7, true);
  expect(await getRememberMeFromIDB()).toEqual([
    { userId: 7, rememberMe: true },
    { userId: 8, rememberMe: false },
  ]);
});
