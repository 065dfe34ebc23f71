import { inject } from '@/platform/injector';
import type { Parameters } from './address';

/** The user in the path: a deputy works on its partner's resources, by the rule for the site asked for. */
export const actingUser = {
  user_id: ({ agent_id }: Parameters) =>
    inject('userService').getRequestId(agent_id as number | undefined),
};

/** For resources that belong to the person who signed in, whoever they act for. */
export const ownUser = { user_id: () => inject('userService').getUserId() };
