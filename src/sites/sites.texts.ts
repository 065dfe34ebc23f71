type SiteTexts = typeof siteTexts;
declare module '@/platform/texts' {
  interface Texts extends SiteTexts {}
}

export const siteTexts = {
  'SITES.TITLE': 'Sites',
  'SITES.SITE': 'Site',
  'SITES.COUNT': ({ count }: { count?: unknown }) => (count === 1 ? '1 site' : `${count} sites`),
  'SITES.EMPTY': 'No sites yet',
  'SITES.EMPTY_HINT': 'A site appears here as soon as its collector is installed.',
  'SITES.NO_ORGANIZATION': 'No organization',
  'SITES.ONLINE': 'Online',
  'SITES.OFFLINE': 'Offline',
};
