import { withTexts } from '@/platform/texts';

/** Why something is off: few words, since rights travel with the first script. */
export const rightsTexts = {
  'RIGHTS.NOT_INCLUDED': 'Your account does not include this',
  'RIGHTS.OTHER_ACCOUNT': 'The site belongs to another account',
  'RIGHTS.ROLE': 'Your role does not allow this',
};

type RightsTexts = typeof rightsTexts;

declare module '@/platform/texts' {
  interface Texts extends RightsTexts {}
}

export const translate = withTexts(rightsTexts);
