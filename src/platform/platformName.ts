/*
 * Puts the platform into words: the desktop shell is asked first, and the phone systems only once
 * the application is known to be native.
 */
import { isInDesktopShell } from './electronEventService';
import { isAndroid, isIOS, isNativeApp } from './platformDetector';

/** Where the application runs, in words. */
export function getPlatformName(): string {
  if (isInDesktopShell()) return 'Desktop application';
  if (!isNativeApp()) return 'Web browser';
  if (isAndroid()) return 'Android application';
  return isIOS() ? 'iOS application' : 'Mobile application';
}
