/*
 * Holds the English texts of the route analysis, makes a translate from them and adds their keys
 * to the shared Texts interface.
 */
import { withTexts } from '@/platform/texts';

type RouteTexts = typeof routeTexts;
declare module '@/platform/texts' {
  interface Texts extends RouteTexts {}
}

/**
 * useRouteTest passes the first key to siteCanMeasure, which looks it up with the shared translate
 * and not with the one below. {{most}} is filled with 100 from packets.ts, giving '1 to 100'; the
 * two minutes in RUNNING must still hold if that limit is raised.
 */
export const routeTexts = {
  CANNOT_PERFORM_ROUTE_ANALYSIS_OFFLINE: 'A route can be analysed once the site is back.',
  'ROUTE.TITLE': 'Route Analysis',
  'ROUTE.HINT': 'Every router between the site and a host, and where packets are lost',
  'ROUTE.TARGET': 'Target',
  'ROUTE.CUSTOM': 'Custom host',
  'ROUTE.HOST': 'Host',
  'ROUTE.PACKETS': 'Packets',
  'ROUTE.PACKETS_PROBLEM': '1 to {{most}}',
  'ROUTE.START': 'Start test',
  'ROUTE.NEW_TEST': 'New test',
  'ROUTE.RAW': 'Raw result',
  'ROUTE.RUNNING': 'The site follows the route. This takes up to two minutes.',
  'ROUTE.READY': 'Choose a target and start the test',
  'ROUTE.FAILED': 'The route was not analysed',
  'ROUTE.FAILED_HINT': 'The site may be running another test. Try again in a moment.',
  'ROUTE.NO_HOPS': 'The site found no route to this host',
  'ROUTE.HOP': 'Hop',
  'ROUTE.LOST': 'Lost',
  'ROUTE.AVERAGE': 'Average, ms',
  'ROUTE.BEST': 'Best',
  'ROUTE.WORST': 'Worst',
  'ROUTE.NO_ANSWER': 'No answer',
  'ROUTE.TO': '{{host}} answers after {{delay}} ms',
  'ROUTE.SLOW': 'Slow',
  'ROUTE.FAIR': 'Fair',
  'ROUTE.GOOD': 'Good',
  'ROUTE.FAST': 'Fast',
};

export const translate = withTexts(routeTexts);
