/*
 * Interrupts `seal` while it fetches its key, then checks that sealing works again.
 */
import { expect, it, vi } from 'vitest';
import { seal, unseal } from './sealedText';

it('a page that is left in the middle lets go of the key, and the next one has it', async () => {
  const { transaction } = IDBDatabase.prototype;
  vi.spyOn(IDBDatabase.prototype, 'transaction').mockImplementationOnce(function (
    this: IDBDatabase,
    ...asked
  ) {
    // Runs only after `sealingKey` has synchronously registered its listener for the new
    // transaction, so the event aborts that one.
    queueMicrotask(() => dispatchEvent(new Event('pagehide')));
    return transaction.apply(this, asked);
  });
  await expect(seal('key')).rejects.toThrow();
  expect(await unseal(await seal('key'))).toBe('key');
  // Nothing is under way any more.
  dispatchEvent(new Event('pagehide'));
});
