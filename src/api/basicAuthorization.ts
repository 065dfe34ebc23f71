import { inject } from '@/platform/injector';

/** For the few requests that bring a name and a password, or a token in its place. */
export const basicAuthorization = (username: string, credential: string) => ({
  Authorization: `Basic ${inject('tvxBase64').encode(`${username}:${credential}`)}`,
});
