import { actingUser, ownUser } from '@/api/actingUser';
import { SIGN_IN_TIMEOUT } from '@/api/transport';
import { tvxResource } from '@/api/tvxResource';
import { isInDesktopShell } from '@/platform/electronEventService';
import { inject } from '@/platform/injector';
import { withOverriddenRules } from './overriddenRules';

const user = tvxResource('user/:user_id');
const features = tvxResource('user/:user_id/feature', { defaults: actingUser });
const profile = tvxResource('user/:user_id/profile', {
  defaults: actingUser,
  actions: { get: { timeout: 15_000 } },
});
const rules = tvxResource('user/:user_id/rules/presentation', {
  defaults: actingUser,
  actions: { get: { timeout: SIGN_IN_TIMEOUT } },
});
const deletion = tvxResource('user/:user_id/deletion-request', { defaults: actingUser });
const aliases = tvxResource('user/:user_id/alias', {
  defaults: ownUser,
  actions: { query: { isList: true, timeout: 15_000 } },
});

/** Another user whom somebody may act as. */
export interface UserAlias {
  id: number;
  name: string;
  details?: { display_name?: string } | null;
}

export const userHandler = {
  getUser: <Record>(userId: number, withDetails = false) =>
    user.get<Record>({ user_id: userId, show_details: withDetails ? 1 : undefined }),
};

export const userFeatureHandler = {
  /** Feature name to value, for this version and platform of the application. */
  async getUserFeatures(lifetime?: AbortSignal): Promise<Record<string, unknown>> {
    const { getPlatform, getVersion } = inject('configService');
    const platform = isInDesktopShell() ? 'DESKTOP' : getPlatform();
    const version = getVersion().split('b')[0];
    const answer = await features.get<Record<string, { value: unknown } | null>>(
      { version, platform },
      undefined,
      lifetime,
    );
    return Object.fromEntries(
      Object.entries(answer).map(([name, feature]) => [name, feature?.value]),
    );
  },
};

export const userProfileHandler = {
  getUserProfile: () => profile.get<object>(),
};

/** The switches that show or hide parts of the application for this account. */
export const rulesPresentationHandler = {
  getPresentationRules: async () => withOverriddenRules(await rules.get<object>()),
};

export const userAliasHandler = {
  getUserAlias: () => aliases.query<UserAlias[]>(),
};

/** The service deletes the account later; until then the wish stands in the user's record. */
export const requestDeleteUser = () => deletion.post();
