/*
 * Keeps the labels in one object, from which both the translate function and the declared keys
 * follow.
 */
import { withTexts } from '@/platform/texts';

type PeopleLabels = typeof peopleLabels;
declare module '@/platform/texts' {
  interface Texts extends PeopleLabels {}
}

export const peopleLabels = {
  'SITE.PEOPLE': 'People',
  'SITE.PEOPLE.ACTIVITY': 'Activity',
  'SITE.PEOPLE.SHARING': 'Sharing',
};

export const translate = withTexts(peopleLabels);
