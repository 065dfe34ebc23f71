import type { CardSection } from '@/components/CardSections';
import { slot } from '@/platform/feature';

declare module '@/platform/feature' {
  interface Parts {
    /** Cards about the people of the open site: what they did, and beside it who may come in. */
    sitePeopleSections?: SitePeopleSection[];
  }
}

interface SitePeopleSection extends CardSection {
  isShown(): boolean | undefined;
}

export const shownPeopleSections = (): SitePeopleSection[] =>
  slot('sitePeopleSections').filter(({ isShown }) => isShown());
