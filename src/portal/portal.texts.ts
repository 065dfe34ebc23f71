/*
 * Adds the portal's texts to the shared `Texts` type and makes the `translate` with which
 * `utilsService` words its messages.
 */
import { withTexts } from '@/platform/texts';

type PortalTexts = typeof portalTexts;
declare module '@/platform/texts' {
  interface Texts extends PortalTexts {}
}

export const portalTexts = {
  'PORTAL.DEMO': 'In a real scenario, this link redirects you to the Tarvex portal.',
  'FILES.NOT_COPIED': 'Your browser does not let us copy. Select the text and copy it yourself:',
};

export const translate = withTexts(portalTexts);
