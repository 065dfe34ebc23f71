/*
 * Checks that a job still gives its result where no worker takes it, and that its own errors reach
 * the caller.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { workerService } from './workerService';

const double = ({ data }: { data: number }) => data * 2;

afterEach(() => {
  vi.unstubAllGlobals();
});

it('runs a job here where no worker can be had', async () => {
  expect(await workerService.run(double, 21)).toBe(42);

  const terminate = vi.fn();
  // This one can be made but refuses its input, so it has to be terminated before the job runs
  // here.
  class FullWorker {
    terminate = terminate;
    postMessage() {
      throw new Error('This can not be copied');
    }
  }
  vi.stubGlobal('Worker', FullWorker);
  expect(await workerService.run(double, 21)).toBe(42);
  expect(terminate).toHaveBeenCalledOnce();
});

it('takes nothing but a function, and hides no mistake of a job', () => {
  expect(() => workerService.run('double' as never, 21)).toThrow(
    'WebWorker: First parameter must be a function',
  );
  const broken = () => {
    throw new Error('No such number');
  };
  // The job runs before there is a promise, so its error is thrown at once.
  expect(() => workerService.run(broken, 21)).toThrow('No such number');
});
