/*
 * Holds the wording for guests, support teams and team members, together with the popups that
 * belong to them. The object is the single source: its keys are merged into the shared Texts
 * interface, and translate() is made from it. Popups such as the one of manageTeam() look their
 * texts up here by key.
 */
import { settings } from '@/platform/settings';
import { type Dictionary, withTexts } from '@/platform/texts';

/**
 * Named first because an interface can't extend a typeof expression directly. A key added to the
 * object is known to the types without a second list.
 */
type SharingTexts = typeof sharingTexts;
declare module '@/platform/texts' {
  interface Texts extends SharingTexts {}
}

/**
 * Names in double braces are filled in by the caller, so they have to stay as they are when a text
 * is reworded. Some entries are only parts of a sentence, such as "has already been invited" or
 * "They can create one on", and must still read well next to what surrounds them. The tests in
 * sharing.test.ts find buttons and messages by these very words.
 */
export const sharingTexts = {
  'SHARING.NOT_CHANGED': 'The access was not changed',
  'SHARING.NOT_SHARED': 'Not shared',

  'SHARING.GUESTS': 'Guests',
  'SHARING.INVITE': 'Invite',
  'SHARING.NO_GUESTS': 'Nobody of another account was invited.',
  'SHARING.REMOVE_GUEST': 'Remove {{name}}',
  'SHARING.GUEST_NOT_REMOVED': 'The guest was not removed',
  'SHARING.REMOVE_FROM_AGENT': 'Do you want to remove\nthis guest from your agent?',
  'SHARING.YES_REMOVE': 'Yes, remove',
  'SHARING.NOT_INVITED': 'The invitation was not sent',
  'SHARING.ALREADY_INVITED': 'has already been invited',
  'SHARING.TRY_AGAIN': 'Something went wrong.\nPlease try again.',
  'SHARING.NOT_IN_DEMO': 'The Demo app cannot request a Collaboration',
  TRY_DIFFERENT_EMAIL: 'Try a different e-mail',
  USER_EMAIL_ADDRESS: 'E-mail address',
  // A function, so the setting is read when the text is needed and not when this module loads.
  PORTAL_URL: () => settings.PORTAL_URL,
  'COLLABORATION.INVITATION.INVITE_USER': 'Invite a guest',
  'COLLABORATION.INVITATION.INVITE': 'Invite',
  'COLLABORATION.INVITE_GUEST.ERROR.CANNOT_INVITE_YOURSELF':
    'You work on this site already. Enter the address of somebody else.',
  'COLLABORATION.INVITE_GUEST.ERROR.CANNOT_INVITE_THIS_USER': "can't be invited.",
  'COLLABORATION.INVITE_GUEST.ERROR.PLEASE_SPECIFY_GUEST':
    'Only people who have an account can be guests.',
  'COLLABORATION.INVITE_GUEST.ERROR.CHECK_ON_PORTAL': 'They can create one on',
  'COLLABORATION.INVITE_GUEST.ERROR.CONTACT_SUPPORT':
    'Their kind of account takes no invitations. If they need one, write to',
  'COLLABORATION.CANNOT_INVITE.TITLE': 'You may not invite guests',
  'COLLABORATION.CANNOT_INVITE.SUBTITLE': 'The account that you act for has not allowed it',
  'COLLABORATION.CANNOT_INVITE.MESSAGE':
    'Ask its owner to invite the guest, or to let you invite people.',

  'SHARING.SUPPORT_TEAMS': 'Support teams',
  'SHARING.NO_SUPPORT_TEAMS': 'No support team is offered for your account.',
  'COLLABORATION.INVITATION_SUBTITLE':
    'Our support can then look at the devices and change settings, as you can.',
  'COLLABORATION.SUPPORT_TEAMS.INVITE_TITLE': 'Share {{agent_name}} with {{team_name}}?',
  'COLLABORATION.SUPPORT_TEAMS.SHARE_AGENT_WITH': 'Share with {{team_name}}',
  'COLLABORATION.SUPPORT_TEAMS.REVOKE_TITLE': 'Stop sharing with {{team_name}}?',
  'COLLABORATION.SUPPORT_TEAMS.REVOKE_SUBTITLE':
    'The team can no longer open this site. You can share it again at any time.',
  'COLLABORATION.SUPPORT_TEAMS.REVOKE_AGENT_TO': 'Stop sharing with {{team_name}}',
  'COLLABORATION.SUPPORT_TEAMS.DEMO_MODE.SUBTITLE':
    'On a site of your own, the support team could now work on it.',

  'SHARING.TEAM_MEMBERS': 'Team members',
  'SHARING.NO_TEAM_MEMBERS': 'Nobody of a team was given this site.',
  'SHARING.MANAGE': 'Change team',
  'COLLABORATION.TEAM_MEMBERS.MANAGE_TEAM.TITLE': 'Team members',
  'COLLABORATION.TEAM_MEMBERS.MANAGE_TEAM.MESSAGE':
    'Who belongs to your team, and on which sites they work, is set up in the web portal.',
  'COLLABORATION.TEAM_MEMBERS.MANAGE_TEAM.BUTTON': 'Open the portal',
  'COLLABORATION.TEAM_MEMBERS.MANAGE_TEAM.DEPUTY.SUBTITLE': 'The owner manages the team',
  'COLLABORATION.TEAM_MEMBERS.MANAGE_TEAM.DEPUTY.MESSAGE':
    'You act for another account. Ask its owner to add people or to give them sites.',
} satisfies Dictionary;

/**
 * Takes keys of other dictionaries, too: manageTeam() asks it for CANCEL, which isn't listed
 * above.
 */
export const translate = withTexts(sharingTexts);
