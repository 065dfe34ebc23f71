import { settings } from '@/platform/settings';

/** The address of a page of the user guide, as a text that a deployment may replace. */
export const guidePage = (page: string) => () => `${settings.HELP_CENTER_URL}/user-guide/${page}`;
