import { tvxResource } from '@/api/tvxResource';
import { ownUser } from '@/handlers/actingUser';
import { inject } from '@/platform/injector';

const credentials = tvxResource('user/:username/credentials', {
  base: () => inject('configService').getPivotUrl(),
  actions: { put: { method: 'PUT', timeout: 15_000 } },
});
const alertLevel = tvxResource('user/:user_id/alert/level', {
  defaults: ownUser,
  actions: { put: { method: 'PUT', timeout: 20_000 } },
});

export type AccountAlertLevel = 'ALL' | 'NONE';

/** The service mails a link; an empty password is how it is asked to. */
export const requestPasswordReset = (email: string) =>
  credentials.put({ username: email.toLowerCase() }, { password: '' });

export const setAccountAlertLevel = (level: AccountAlertLevel) => alertLevel.put({}, { level });
