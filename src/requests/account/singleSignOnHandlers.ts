/*
 * Wraps the requests that decide how people sign in: the authentication type, the SAML
 * configuration with its test and metadata, and the settings of single members. Each handler is a
 * thin layer over resources declared once at the top, whose defaults fill in `user_id`.
 * Company-wide settings and the SAML link of a member use the acting user, while one-time codes
 * and the required type of a team member use the person's own id. Exchanging these defaults would
 * address another account.
 */
import { actingUser, ownUser } from '@/api/actingUser';
import { versionedClient } from '@/api/sessionClient';
import { tvxResource } from '@/api/tvxResource';
import { userAddress } from '@/api/userAddress';

const ofAccount = { defaults: actingUser };
const authenticationType = tvxResource('user/:user_id/authentication-type', ofAccount);
const configuration = tvxResource('user/:user_id/saml-configuration', ofAccount);
const test = tvxResource('user/:user_id/saml-configuration/test', ofAccount);
/**
 * Shared by two resources: the bare path serves to remove a member's configuration, and the longer
 * one names the configuration to assign.
 */
const member = 'user/:user_id/sso-user/:member_id/saml-configuration';
const memberConfiguration = tvxResource(member, ofAccount);
const chosenConfiguration = tvxResource(`${member}/:configuration_id`, ofAccount);
const otpKey = tvxResource('user/:user_id/team-member/:team_member_id/authentication/otp/key', {
  defaults: ownUser,
});
const requiredType = tvxResource(
  'user/:user_id/team-member/:team_member_id/required-authentication-type',
  { defaults: ownUser },
);

export const authenticationTypeHandler = {
  // The first argument holds path parameters and the second the body; the empty object leaves
  // `user_id` to the defaults.
  setAuthenticationType: (type: object) => authenticationType.put({}, type),
  deleteAuthenticationType: () => authenticationType.delete(),
};

/** The identity provider through which the company's people sign in. */
export const samlConfigurationHandler = {
  getSamlConfiguration: () => configuration.get<object>(),
  saveSamlConfiguration: (body: object) => configuration.post<object>({}, body),
  updateSamlConfiguration: (body: object) => configuration.put<object>({}, body),
  deleteSamlConfiguration: () => configuration.delete(),
};

export const samlConfigurationTestHandler = {
  testSamlConfiguration: () => test.get<object>(),
};

export const samlConfigurationMetadataHandler = {
  /** A document for the identity provider, as text. */
  getSamlConfigurationMetadata: async () => {
    const address = userAddress('saml-configuration/metadata');
    // Goes through the client directly, because the answer is wanted as raw text and not as a
    // record.
    return (await versionedClient.get<string>(address, { answer: 'raw' })).data;
  },
};

export const userSamlConfigurationHandler = {
  // Both arguments are numbers, so the compiler won't notice them swapped: the configuration comes
  // first. `enableSamlAuthentication(4, 9)` puts to `sso-user/9/saml-configuration/4`, without a
  // body.
  enableSamlAuthentication: (configuration_id: number, member_id: number) =>
    chosenConfiguration.put({ configuration_id, member_id }),
  disableSamlAuthentication: (member_id: number) => memberConfiguration.delete({ member_id }),
};

export const teamMemberAuthenticationHandler = {
  /** The member sets up the one-time codes anew. */
  reset2faAuthentication: (team_member_id: number) => otpKey.delete({ team_member_id }),
};

export const teamMemberRequiredAuthTypeHandler = {
  // The member's id goes into the path and `type` is sent unchanged as the body.
  updateRequiredAuthType: (team_member_id: number, type: object) =>
    requiredType.put({ team_member_id }, type),
  resetAuthType: (team_member_id: number) => requiredType.delete({ team_member_id }),
};
