import { settings } from './settings';

/** A page of another web site that the deployment names; empty where it names none. */
export const pageOf = (site: string, path: string): string =>
  URL.canParse(path, site) ? new URL(path, site).href : '';

/** The address of a page of the user guide, as a text; empty while there is no guide. */
export const guidePage = (page: string) => () =>
  pageOf(settings.HELP_CENTER_URL, `/user-guide/${page}`);
