/*
 * Holds the two page titles that sharing.module.ts refers to by key, apart from the larger
 * sharing.texts.ts.
 */
import { withTexts } from '@/platform/texts';

type SharingLabels = typeof sharingLabels;
declare module '@/platform/texts' {
  interface Texts extends SharingLabels {}
}

export const sharingLabels = {
  'SHARING.REQUESTS': 'Sites offered to you',
  'SHARING.YOUR_ACCESS': 'Your access',
};

export const translate = withTexts(sharingLabels);
