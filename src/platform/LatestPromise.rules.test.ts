/*
 * Pins down that a newer wrap under one uid discards the earlier ones, while another uid goes its
 * own way.
 */
import { expect, it } from 'vitest';
import { LatestPromise } from './LatestPromise';

it('lets only the answer to the latest question of a kind through', async () => {
  const { getStaticUid, wrap, ERR_DISCARDED } = LatestPromise;
  const [sites, devices] = [getStaticUid(), getStaticUid()];
  const first = wrap(Promise.resolve('old'), sites);
  // Wrapped second of three, so its own refusal does not show: the check in finally throws
  // ERR_DISCARDED, which replaces the reason.
  const failed = wrap(Promise.reject(new Error('refused')), sites);
  const last = wrap(Promise.resolve('new'), sites);
  const other = wrap(Promise.resolve('device'), devices);
  expect(await Promise.allSettled([first, failed, last, other])).toEqual([
    { status: 'rejected', reason: ERR_DISCARDED },
    { status: 'rejected', reason: ERR_DISCARDED },
    { status: 'fulfilled', value: 'new' },
    { status: 'fulfilled', value: 'device' },
  ]);
  expect(() => wrap(Promise.resolve(), {} as never)).toThrow('needs a StaticUid');
  expect(() => wrap('text' as never, sites)).toThrow('needs a promise');
});
