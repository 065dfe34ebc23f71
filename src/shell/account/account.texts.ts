/*
 * Holds the wording of the account screen, its popups and the deletion notice, and makes it known
 * to the shared texts. The type of the object is merged into the interface of all texts, so the
 * keys are checked where they are used, and the translate function made from the same object is
 * what the rows and the notice call.
 */
import { figure } from '@/platform/figures';
import { type Dictionary, withTexts } from '@/platform/texts';

/**
 * Taken from the object itself, so a key added below is known to the types without a second list.
 * A type may refer to the constant ahead of its declaration.
 */
type AccountTexts = typeof accountTexts;
/**
 * Interfaces of the same name merge, which adds these keys to those other files declare. A key
 * therefore has to be unique among all texts, or carry the same type.
 */
declare module '@/platform/texts' {
  interface Texts extends AccountTexts {}
}

/**
 * Checked with satisfies because an annotation would widen the type and lose the single keys.
 * Several keys are put together where they are used, such as those under ACCOUNT_PAGE.PORTAL,
 * ACCOUNT_PAGE.DEMO and DELETE_ACCOUNT_POPUP, so a search for the whole key may find no use. Texts
 * with a count are functions with a wording of their own for one: 1 gives "Remove your site
 * first", 3 "Remove your 3 sites first". The rows ask for them only with a count above zero.
 */
export const accountTexts = {
  'ACCOUNT_PAGE.TITLE': 'Account',
  'ACCOUNT_PAGE.LOGOUT': 'Logout',
  'ACCOUNT_PAGE.PORTAL.TITLE': 'On the portal',
  'ACCOUNT_PAGE.PORTAL.INFO': 'Account info',
  'ACCOUNT_PAGE.PORTAL.INFO_HINT': 'Name, address, password',
  'ACCOUNT_PAGE.PORTAL.SUBSCRIPTIONS': 'Subscriptions',
  'ACCOUNT_PAGE.PORTAL.SUBSCRIPTIONS_HINT': 'Plan, invoices, payment',
  'ACCOUNT_PAGE.PORTAL.TEAM': 'Team',
  'ACCOUNT_PAGE.PORTAL.TEAM_HINT': 'Who works on your sites',
  'ACCOUNT_PAGE.PORTAL.SERVICES': 'Services',
  'ACCOUNT_PAGE.PORTAL.SERVICES_HINT': 'Connected systems, keys',
  'ACCOUNT_PAGE.OPEN': 'Open',
  'ACCOUNT_PAGE.AGREEMENTS': 'Agreements',
  'ACCOUNT_PAGE.READ': 'Read',
  'ACCOUNT_PAGE.OWN': 'This account',
  'ACCOUNT_PAGE.IMPERSONATE.ROW': 'Act as another user',
  'ACCOUNT_PAGE.IMPERSONATE.CHOOSE': 'Choose',
  'ACCOUNT_PAGE.IMPERSONATE.TITLE': 'Act as another user',
  'ACCOUNT_PAGE.IMPERSONATE.DESCRIPTION': 'You see and do what that user may.',
  'ACCOUNT_PAGE.DELETE_ROW': 'Delete account',
  'ACCOUNT_PAGE.USERS': ({ count }) => (count === 1 ? '1 user' : `${figure(count)} users`),
  'ACCOUNT_PAGE.USERS_NOT_LOADED': 'The users could not be loaded',
  'ACCOUNT_PAGE.SITES_FIRST': ({ count }) =>
    count === 1 ? 'Remove your site first' : `Remove your ${figure(count)} sites first`,
  'ACCOUNT_PAGE.REQUESTED': 'You have asked for it already',
  DELETE_ACCOUNT: 'Delete',
  ACCOUNT_DELETION_BANNER: 'This account is going to be deleted, as you asked.',
  'DELETE_ACCOUNT_POPUP.TEAM_MEMBER.TITLE': 'Ask the owner of your company account',
  'DELETE_ACCOUNT_POPUP.TEAM_MEMBER.MESSAGE':
    'Accounts of team members are deleted by whoever manages the team.',
  'DELETE_ACCOUNT_POPUP.COMPANY.TITLE': 'This account belongs to your company',
  'DELETE_ACCOUNT_POPUP.COMPANY.MESSAGE':
    "It can't be deleted here while the company has sites. Ask whoever looks after its accounts.",
  'DELETE_ACCOUNT_POPUP.AGENTS.TITLE': 'There are still sites',
  'DELETE_ACCOUNT_POPUP.AGENTS.MESSAGE':
    'Remove the sites that you own first: nobody could reach them any more.',
  'DELETE_ACCOUNT_POPUP.CONFIRM.TITLE': 'Delete this account for good?',
  'DELETE_ACCOUNT_POPUP.CONFIRM.OK': 'Yes, delete it',
  'DELETE_ACCOUNT_POPUP.CONFIRMED.TITLE': 'Your request is on its way',
  'DELETE_ACCOUNT_POPUP.CONFIRMED.MESSAGE':
    'We delete the account and everything in it within a few days. Until then it works as before.',
  'DELETE_ACCOUNT_POPUP.REFUSED': "The account can't be deleted now",
  'ACCOUNT_PAGE.DEMO.INFO':
    'In a real scenario, this link redirects you to your Account Info page on the Tarvex portal.',
  'ACCOUNT_PAGE.DEMO.SUBSCRIPTIONS':
    'In a real scenario, this link redirects you to your Tarvex Portal Subscription page.',
  'ACCOUNT_PAGE.DEMO.TEAM':
    'In a real scenario, this link redirects you to the Team Management page on the Tarvex portal.',
  'ACCOUNT_PAGE.DEMO.SERVICES':
    'In a real scenario, this link redirects you to the Services page on the Tarvex portal.',
} satisfies Dictionary;

/**
 * Also used for texts from elsewhere: ActAsRow asks it for CLOSE, which isn't in the object above.
 */
export const translate = withTexts(accountTexts);
