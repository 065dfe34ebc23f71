/*
 * Holds the English texts of the delay views and of the hint about custom alert profiles, and
 * binds a translate function to them. The same object feeds the manifest at run time and the
 * shared Texts interface at compile time, so a key is written only once.
 */
import { withTexts } from '@/platform/texts';

/**
 * Taken from the object itself: a new key joins the type without further work, and a renamed one
 * leaves it.
 */
type DelayTexts = typeof delayTexts;
/**
 * Declaration merging adds these keys to the interface the platform declares; it changes types
 * only and registers nothing at run time.
 */
declare module '@/platform/texts' {
  interface Texts extends DelayTexts {}
}

/**
 * Names in double braces are placeholders, so a translation has to keep them exactly as they are.
 */
export const delayTexts = {
  'DEVICE.DELAY.TITLE': 'Delay',
  'DEVICE.DELAY.NOT_SCANNED': 'This site does not measure the delay of its devices now.',
  'DEVICE.DELAY.CHART': 'Delay of {{name}} over time',
  'DEVICE.DELAY.MEDIAN': 'Median',
  'DEVICE.DELAY.WORST': 'Worst',
  'DEVICE.DELAY.BEST': 'Best',
  'DEVICE.DELAY.LOST': 'Packets lost',
  'DEVICE.DELAY.OFFLINE': 'Offline {{span}}',
  'DEVICE.DELAY.FORMER': 'This period could not be read. The chart shows the one before.',
  'DEVICE.DELAY.OUTDATED': 'The latest values could not be read.',
  'DEVICE.DELAY.PERIOD': 'Period',
  'DEVICE.DELAY.UNTIL': 'Until',
  'DEVICE.DELAY.SORRY': 'Sorry',
  'DEVICE.DELAY.NOT_READ':
    'Something went wrong fetching ping RTD history, please try again later.',
  'DEVICE.DELAY.HISTORY': 'History',
  'DEVICE.DELAY.IN_PERIOD': '{{count}} in this period',
  'DEVICE.DELAY.EARLIER': 'Earlier',
  'DEVICE.DELAY.MORE_EVENTS': 'Choose a shorter period to see the others.',
  'DEVICE.DELAY.ALERT': 'Alert when it gets worse',
  'DEVICE.DELAY.USUAL': 'Usually it answers in {{usual}} ms.',
  'DEVICE.DELAY.ALERT_ABOVE': 'Alert above {{value}} ms',
  'DEVICE.DELAY.ALERT_LOST': 'Alert above {{value}}% lost',
  'DEVICE.DELAY.ABOVE': 'Delay above',
  'DEVICE.DELAY.LOST_ABOVE': 'Packets lost above',
  'DEVICE.DELAY.EMAIL': 'E-mail',
  'DEVICE.DELAY.MOBILE': 'App',
  'DEVICE.DELAY.NOT_SAVED': 'The threshold was not saved',
  'DEVICE.DELAY.OUT_OF_RANGE': 'A whole number from 1 to {{most}}',
  'ALERT.RTD_PERFORMANCE.CUSTOM_PROFILE_NEEDED.TITLE': 'This device needs alerts of its own',
  'ALERT.RTD_PERFORMANCE.CUSTOM_PROFILE_NEEDED.DESCRIPTION':
    'You are told of slow devices only where they have a custom profile. Choose it among the alerts of this device first.',
};

export const translate = withTexts(delayTexts);
