/*
 * Tries changeRecord, which reads, changes and stores one record, and writeAll, which runs one
 * write for many things and sums up the refusals in a notice. The services registered here are
 * stubs, and pushMessage records what a person would be told. The tests share that mock and
 * sessionLifetime, so what one leaves behind can reach the next.
 */
import '@/kit/kit.texts';
import { afterEach, expect, it, vi } from 'vitest';
import { registerServices } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import { changeRecord } from './changeRecord';
import { cutOffWork } from './cutOffWork';
import { ApiFailure } from './failure';
import { currentAnswers } from './sessionAnswers';
import { writeAll } from './writeAll';

const pushMessage = vi.fn(() => () => {});
registerServices({
  tvxPopup: () => ({ popups: {} }) as never,
  messageBannerListService: () => ({ pushMessage }) as never,
});
// Forgets the calls but keeps the implementation, so the exactly-once checks count from zero in
// each test.
afterEach(() => pushMessage.mockClear());

/**
 * The same text serves as code and as words: 'HOT' has no underscore, so it still passes for words
 * and can stand in a notice.
 */
const refusal = (description: string, status = 409) =>
  new ApiFailure('PUT', 'http://a.test/lamp', status, {
    error: { code: description, description },
  });

it('changes to one record join those of colleagues and of the press before', async () => {
  let stored = ['offline'];
  const tick = (event: string) =>
    changeRecord(
      'alert 7',
      async () => stored,
      (events) => [...events, event],
      async (events) => {
        // The pause leaves time for a second change to read the old list, which would lose
        // 'online' if the two did not take turns.
        await Promise.resolve();
        stored = events;
      },
    );
  const first = tick('online');
  const second = tick('slow');
  // Both reads must come after this line: a list read earlier would be stored without 'a
  // colleague'.
  stored = ['offline', 'a colleague'];
  await Promise.all([first, second]);
  expect(stored).toEqual(['offline', 'a colleague', 'online', 'slow']);
});

it('a change that failed does not hold up the next one', async () => {
  const fail = changeRecord(
    'lamp',
    () => Promise.reject(refusal('gone')),
    String,
    async () => {},
  );
  const next = changeRecord(
    'lamp',
    async () => 'on',
    String,
    async () => {},
  );
  await expect(fail).rejects.toThrow('gone');
  await expect(next).resolves.toBe('on');
});

// The first row counts as stored because the name read back is Mill, though no key comes with it;
// a key alone leaves nothing to compare.
it.each([
  ['a change that is stored', { name: 'Mill', key: 'k' }, () => ({ name: 'Mill' }), true],
  ['one that is not', { name: 'Mill' }, () => ({ name: 'Barn' }), false],
  ['a password, which nobody is told', { key: 'k' }, () => ({ name: 'Barn' }), false],
  ['what nobody can read', { name: 'Mill' }, () => Promise.reject(refusal('busy', 503)), false],
  ['what nobody hears of in time', { name: 'Mill' }, () => new Promise<never>(() => {}), false],
])('after a lost answer the record tells of %s', async (_, changes, readAgain, isSaved) => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockReturnValue();
  const read = vi.fn<() => Promise<object>>(async () => readAgain());
  read.mockResolvedValueOnce({ name: 'Barn' });
  const change = changeRecord(
    'house',
    read,
    (house) => ({ ...house, ...changes }),
    async () => {
      throw new ApiFailure('PUT', 'http://a.test/house', 504);
    },
  );
  // False stands for the 504 itself coming through. Another error, such as the 503 of reading
  // again, would give true and fail its row.
  const outcome = change.then(
    () => true,
    ({ status }) => status !== 504,
  );
  // A reading that never settles can only be left by a timer, so the fake clock runs on before the
  // outcome is awaited.
  await vi.runAllTimersAsync();
  vi.useRealTimers();
  expect(await outcome).toBe(isSaved);
});

it('work on many names what was refused, once, and sends no more at a time than it may', async () => {
  let underWay = 0;
  let most = 0;
  const outcome = await writeAll(
    [1, 2, 3, 4, 5],
    async (lamp) => {
      most = Math.max(most, ++underWay);
      // Keeps the write open for a moment; otherwise each would end before the next began, and
      // most would stay at 1.
      await Promise.resolve();
      underWay--;
      if (lamp % 2 === 0) throw refusal('Bulb is hot');
    },
    {
      failed: 'SOMETHING_WENT_WRONG',
      nameOf: () => 'Lamp',
      siteOf: (lamp) => `House ${lamp}`,
      atOnce: 2,
    },
  );
  expect(most).toBe(2);
  expect(outcome.done).toEqual([1, 3, 5]);
  expect(pushMessage).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ message: 'Lamp (House 2), Lamp (House 4): Bulb is hot' }),
  );
});

it('what a colleague has changed already is looked up again, also when nothing else was done', async () => {
  const renewed = vi.spyOn(currentAnswers().client, 'invalidateQueries');
  const lamps = { key: ['lamps'] };
  const options = { failed: 'SOMETHING_WENT_WRONG', nameOf: String, renews: [lamps] } as const;
  await writeAll([1], () => Promise.reject(refusal('broken', 500)), options);
  expect(renewed).not.toHaveBeenCalled();
  await writeAll([1], () => Promise.reject(refusal('gone', 404)), options);
  expect(renewed).toHaveBeenCalledWith({ queryKey: lamps.key });
});

it('work ends with the session, and what it did not reach is told without names', async () => {
  const sent: number[] = [];
  const outcome = await writeAll(
    [1, 2, 3],
    async (lamp) => {
      sent.push(lamp);
      if (lamp === 1) return;
      sessionLifetime.end();
      throw refusal('Unauthorized', 401);
    },
    { failed: 'KIT.AND_MORE', nameOf: (lamp) => `Lamp ${lamp}`, atOnce: 1 },
  );
  expect(outcome.done).toEqual([1]);
  expect(sent).toEqual([1, 2]);
  expect(pushMessage).not.toHaveBeenCalled();
  // Lamp 2 was refused after the end and lamp 3 was never sent, which makes 2.
  expect(cutOffWork()).toEqual([expect.stringContaining('and 2 more')]);
  // Another end replaces the signal that the note was kept under, so it is told no longer.
  sessionLifetime.end();
  expect(cutOffWork()).toEqual([]);
});

it('a notice names a few of hundreds', async () => {
  await writeAll(
    Array.from({ length: 197 })
      .fill(0)
      .map((_, lamp) => lamp),
    () => Promise.reject(refusal('HOT')),
    {
      failed: 'SOMETHING_WENT_WRONG',
      nameOf: String,
    },
  );
  // Six names, then the rest as a number: 197 - 6 = 191.
  expect(pushMessage).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ message: '0, 1, 2, 3, 4, 5 and 191 more: HOT' }),
  );
});

it('refusals of one kind may explain themselves, once for all', async () => {
  const explains = vi.fn((error: unknown) => (error as ApiFailure).code === 'FULL');
  await writeAll([1, 2, 3], (lamp) => Promise.reject(refusal(lamp < 3 ? 'FULL' : 'HOT')), {
    failed: 'SOMETHING_WENT_WRONG',
    nameOf: String,
    explains,
  });
  // Once for FULL, which 1 and 2 share, and once for HOT; only the kind that is answered with
  // false goes into the notice.
  expect(explains).toHaveBeenCalledTimes(2);
  expect(pushMessage).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ message: '3: HOT' }),
  );
});
