/*
 * Holds the texts of the screens and popups for offered and shared sites, and makes the translate
 * function that these import. The type of the object is merged into the platform's Texts, so keys
 * and type come from one place.
 */
import { withTexts } from '@/platform/texts';

/**
 * Taken from the object itself, so a key added below is known to the type without a second entry.
 */
type GuestTexts = typeof guestTexts;
declare module '@/platform/texts' {
  interface Texts extends GuestTexts {}
}

/**
 * Names in double braces must match what callers hand over: {{owner}} is filled from { owner } and
 * {{site}} from { site }. Renaming one here means changing its callers as well.
 */
export const guestTexts = {
  'SHARING.UNANSWERED': 'Waiting for your answer',
  'SHARING.OFFERED_BY': 'Offered by {{owner}}',
  'SHARING.ANSWER': 'Answer',
  'SHARING.ANSWER_ABOUT': 'Answer about {{site}}',
  'SHARING.NO_REQUESTS': 'No site is offered to you',
  'SHARING.NO_REQUESTS_HINT': 'Sites that you accepted stand among your sites.',
  'SHARING.UNABLE': 'Unable to complete the request',
  'COLLABORATION.POPUP.TITLE': 'A site is offered to you',
  'COLLABORATION.POPUP.REQUEST': '{{agentOwnerName}} wants to share {{agentName}} with you.',
  'COLLABORATION.POPUP.ACCEPT': 'Accept',
  'COLLABORATION.POPUP.DECLINE': 'Decline',
  'COLLABORATION.ACCEPTED': 'The site is among yours now',
  'COLLABORATION.DECLINED': 'You have declined the site',
  'COLLABORATION.ACCEPT.ERROR.LIMIT_REACHED_POPUP.TITLE':
    'You have all the sites that you may have',
  'COLLABORATION.ACCEPT.ERROR.LIMIT_REACHED_POPUP.MESSAGE':
    'Your account takes no further shared site',
  'COLLABORATION.ACCEPT.ERROR.LIMIT_REACHED_POPUP.CONTENT':
    'Leave a site that you no longer look after, or ask our support for more. The offer stays.',

  'SHARING.OWN_SITE': 'This site belongs to your own account',
  'SHARING.SHARED_BY': 'This site is shared with you by {{owner}}.',
  'SHARING.AS_GUEST': 'You work on it as a guest until you leave it, or the owner takes it back.',
  'SHARING.LEAVE': 'Leave this site',
  'SHARING.REMOVE_AGENT': 'Do you want to remove\nthis agent?',
  'SHARING.YES_LEAVE': 'Yes, Remove',
  'SHARING.NOT_LEFT': 'You still have the site',
  'SHARING.LEFT': 'You have left the site',
};

/**
 * Importing translate from here runs this module first, so these texts have been handed to
 * withTexts before a screen can ask for one.
 */
export const translate = withTexts(guestTexts);
