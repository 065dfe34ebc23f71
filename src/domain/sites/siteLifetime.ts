import { renewable, sessionLifetime } from '@/platform/lifetime';

/** From the opening of a site to its leaving. */
export const siteLifetime = renewable(sessionLifetime);
