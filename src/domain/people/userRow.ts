import type { User } from '@/domain/people/User';
import { inject } from '@/platform/injector';
import { isNativeApp } from '@/platform/platformDetector';
import { createAction } from '../core/createAction';
import { groomDto } from '../core/groomDto';
import type { Groomed } from '../core/groomed';

/** The signed-in user as screens read it from the store. */
export interface UserRow
  extends Pick<User, 'name' | 'type' | 'membership' | 'communicationChannels'> {
  id: number;
  partnerId?: number | null;
  /** Where requests of this user go; it ends with a slash. */
  cellUrl: string;
  keeperList: ReturnType<User['getRoleCandidates']>;
  presentationRules: Groomed<User['presentationRules']>;
  features: Groomed<User['features']>;
  /** The user is to be led to a first agent. */
  shouldSeeInstallAgentModal: boolean;
  installAgentModalIsOpen?: boolean;
}

/** Creates the user's row, or changes the given fields of it. */
export const CREATE_OR_UPDATE_USER = createAction<Partial<UserRow> & { id: number }>(
  'orm/User/CREATE_OR_UPDATE',
);

export const userRowOf = (user: User & { id: number }): UserRow => ({
  id: user.id,
  name: user.name,
  type: user.type,
  partnerId: user.partner_id,
  cellUrl: inject('configService').getUrl(),
  membership: user.membership,
  keeperList: user.getRoleCandidates('keeper'),
  presentationRules: groomDto(user.presentationRules),
  communicationChannels: user.communicationChannels,
  features: groomDto(user.features),
  // The phone app looks for a collector nearby, which the dialog would cover.
  shouldSeeInstallAgentModal:
    !isNativeApp() &&
    user.presentationRules.has_software_agent &&
    (user.isPartner() || user.isStandard()) &&
    !user.hasActivatedAgents(),
});
