/*
 * Shows the same prime count run on a worker and on the page, and a job that throws. `entry` can
 * name `calls` before it is defined because the example reads it only when drawn.
 */
import { inject } from '@/platform/injector';
import { type Call, Calls } from '../../gallery/Calls';
import type { GalleryEntry } from '../../gallery/galleryEntry';

export const entry: GalleryEntry = {
  name: 'Services: heavy work',
  use: 'A job on a worker of its own, so that the screens stay alive. It sees nothing but its message.',
  examples: { 'Counting primes': () => <Calls calls={calls} /> },
  isDrawnOnce: true,
};

/**
 * A sieve that uses nothing outside itself, as a job for the worker must. Below 10, 2 strikes out
 * 4, 6 and 8, and 3 strikes out 9, which leaves four primes.
 */
function countPrimes({ data: { below } }: { data: { below: number } }): { primes: number } {
  const isDivided = new Uint8Array(below);
  let primes = 0;
  for (let number = 2; number < below; number += 1) {
    if (isDivided[number]) continue;
    primes += 1;
    // Smaller multiples already have a smaller prime factor, so striking starts at the square.
    for (let multiple = number ** 2; multiple < below; multiple += number) isDivided[multiple] = 1;
  }
  return { primes };
}

const calls: Record<string, Call> = {
  'On a worker': () => inject('workerService').run(countPrimes, { below: 20_000_000 }),
  'On this page': async () => countPrimes({ data: { below: 20_000_000 } }),
  async 'A job that fails'() {
    // Reading `length` of null throws inside the job; the cast only quiets the compiler.
    const failing = ({ data }: { data: null }) => (data as unknown as string).length;
    const failure = await inject('workerService')
      .run(failing, null)
      .catch((event: ErrorEvent) => event);
    return failure instanceof ErrorEvent ? failure.message : 'It did not fail';
  },
};
