/**
 * Holds the banner texts and merges their keys into the platform's Texts interface, so a new key
 * is typed without further work.
 */
type BannerTexts = typeof bannerTexts;
declare module '@/platform/texts' {
  interface Texts extends BannerTexts {}
}

export const bannerTexts = {
  'BANNER.CONTACT_SUPPORT': 'Write to our support',
};
