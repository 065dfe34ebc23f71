import { tvxResource } from '@/api/tvxResource';
import { inject } from '@/platform/injector';

const credentials = tvxResource('user/:username/credentials', {
  base: () => inject('configService').getPivotUrl(),
  actions: { put: { method: 'PUT', timeout: 15_000 } },
});

/** The service mails a link; an empty password is how it is asked to. */
export const requestPasswordReset = (email: string) =>
  credentials.put({ username: email.toLowerCase() }, { password: '' });
