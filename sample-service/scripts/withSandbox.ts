import type { MiddlewareHandler } from 'hono';
import type { World } from '../core/records';

/** It takes a moment to load, so it comes with the first question about scripts. */
export const withSandbox =
  ({ sandbox }: World): MiddlewareHandler =>
  async (_c, next) => {
    await sandbox.ready();
    await next();
  };
