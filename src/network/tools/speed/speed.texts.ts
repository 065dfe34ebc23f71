/*
 * Holds the English texts of the speed test, its automatic runs and its history, and makes the
 * function that looks them up. Importing the module matters by itself: useHistory does so without
 * taking anything from it, and translates one of these keys through the function of another
 * module.
 */
import { withTexts } from '@/platform/texts';

/**
 * An interface can't extend a typeof expression directly, so the type needs a name first.
 */
type SpeedTexts = typeof speedTexts;
/**
 * Declaration merging adds these keys to the shared Texts interface. The members are inherited, so
 * the interface needs no body, and a key added to the object below is known to the types without a
 * second entry.
 */
declare module '@/platform/texts' {
  interface Texts extends SpeedTexts {}
}

/**
 * Names in double braces are filled in by the caller and must match what it passes: serverPlace
 * gives a place, SpeedResult a limit. The values are typed as plain strings, so rewording one
 * breaks no type, while renaming a key also means changing the code that asks for it.
 */
export const speedTexts = {
  DOWNLOAD: 'Download',
  UPLOAD: 'Upload',
  'SPEED_TEST.TEST_NOW': 'Test now',
  'SPEED_TEST.TESTING': 'Testing',
  'SPEED_TEST.TESTING_NOW': 'Testing now',
  'SPEED_TEST.FINDING_SERVER': 'Looking for a test server',
  'SPEED_TEST.DOWNLOAD_SPEED': 'Download speed',
  'SPEED_TEST.UPLOAD_SPEED': 'Upload speed',
  'SPEED_TEST.PERFORMING_DOWNLOAD_SPEED': 'Testing download',
  'SPEED_TEST.PERFORMING_UPLOAD_SPEED': 'Testing upload',
  'SPEED_TEST.LAST_TEST': 'Last test',
  'SPEED_TEST.NOTHING': 'N/A',
  'SPEED_TEST.NO_TEST': 'Not tested yet',
  'SPEED_TEST.READING': 'Reading the last test',
  'SPEED_TEST.UNREAD': 'The last test could not be read',
  'SPEED_TEST.NOT_MEASURED': 'It measured nothing',
  'SPEED_TEST.ON': 'on {{place}}',
  'SPEED_TEST.BELOW_LIMIT': 'Below the limit at {{limit}}',
  'SPEED_TEST.LIMIT': 'Limit at {{limit}}',

  'SPEED_TEST.ERROR.CANNOT_FIND_AVAILABLE_SERVER': 'No test server was found',
  'SPEED_TEST.ERROR.CANNOT_FIND_AVAILABLE_SERVER_TRY_AGAIN': 'Try again in a few minutes.',
  'SPEED_TEST.ERROR.SPEED_TEST_COULD_NOT_PERFORMED': 'The speed was not measured',
  'SPEED_TEST.ERROR.ANOTHER_SPEED_TEST_IS_RUNNING':
    'The site is running another test. Try again once that has ended.',
  'SPEED_TEST.ERROR.SITE_OFFLINE': 'The speed can be measured once the site is back.',
  'SPEED_TEST.ERROR.PLEASE_TRY_AGAIN': 'Try again in a moment.',

  'SPEED_TEST.AUTOMATIC_SPEED_TEST': 'Automatic speed test',
  'SPEED_TEST.AUTOMATIC_DO_YOU_WANT_ENABLE_IT':
    'The site measures its speed several times a day. Turn it on?',
  'SPEED_TEST.AUTOMATIC_DO_YOU_WANT_DISABLED_IT':
    'The history then grows only by the tests that you start. Turn it off?',
  'SPEED_TEST.ERROR.AGENT_NOT_COMPATIBLE':
    'The collector of this site is too old for automatic speed tests. Update it first.',
  'SPEED_TEST.ERROR.ERROR_UPDATING_SETTINGS': 'The automatic speed test was not switched',

  'SPEED_TEST.HISTORY': 'Speed',
  'SPEED_TEST.CHART': 'Speed of the Internet connection over time',
  'SPEED_TEST.PING_CHART': 'Ping to the Internet over time',
  'SPEED_TEST.PERIOD': 'Period',
  'SPEED_TEST.DAYS': 'Days',
  'SPEED_TEST.DOWNLOAD_AVERAGE': 'Download, average',
  'SPEED_TEST.UPLOAD_AVERAGE': 'Upload, average',
  'SPEED_TEST.PING_AVERAGE': 'Ping, average',
  'SPEED_TEST.PING': 'Ping',
  'SPEED_TEST.SERVER': 'Server: {{name}}',
  'SPEED_TEST.DOWNLOAD_LIMIT': 'Download limit at {{limit}} Mbps',
  'SPEED_TEST.UPLOAD_LIMIT': 'Upload limit at {{limit}} Mbps',
  'SPEED_TEST.NO_PAST_DATA_AVAILABLE': 'Nothing was measured in this period',
  'SPEED_TEST.YOU_HAVENT_SELECTED_ANY_FILTER': 'Choose above what you want to see',
  'SPEED_TEST.SOMETHING_WENT_WRONG_HISTORY':
    'The history could not be read. Try again in a moment.',
};

/**
 * Bound to the texts above; the components of this folder import it from here.
 */
export const translate = withTexts(speedTexts);
