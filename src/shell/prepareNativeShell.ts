/*
 * Waits for the platform, then adjusts bars, text zoom, pause and resume handling and orientation
 * through the native bridge.
 */
import { inject } from '@/platform/injector';
import { nativeBridge, platformReady } from '@/platform/nativeBridge';
import { isAndroid, isNativeApp, isSelenium } from '@/platform/platformDetector';
import { appLifecycle } from './appLifecycle';

/** Fits the phone's own surroundings to the application; plugins that a device lacks are passed over. */
export async function prepareNativeShell(): Promise<void> {
  await platformReady();
  const native = nativeBridge();
  if (isAndroid()) native?.statusBar?.setColor('#171e26');
  await inject('$localStorage').setEncrypted('tarvex.start', 'Tarvex App has started');
  native?.keyboard?.showAccessoryBar?.(true);
  native?.accessibility?.followSystemTextZoom(false);
  // Without a bridge the calls on it above are skipped; the listeners and the orientation are for
  // the native app alone, and not under Selenium.
  if (!isNativeApp() || isSelenium()) return;
  appLifecycle.addAppResumeListener();
  appLifecycle.addAppPauseListener();
  if (native?.isTablet) native.screenOrientation?.unlock();
  else await native?.screenOrientation?.lock('portrait');
}
