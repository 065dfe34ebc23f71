/*
 * Takes a snapshot and keeps it as an object URL in the state of the component. A press runs
 * through the checks of cameraGate, then the loader, then the request. A failure leaves the former
 * picture in place and sets hasFailed beside it, whereas onBroken drops a picture that can't be
 * used.
 */
import { useEffect, useState } from 'react';
import { logFailure } from '@/api/failure';
import { tellDemo } from '@/components/tellDemo';
import type { Device } from '@/domain/devices/Device';
import { now } from '@/platform/dates';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { useLifetime } from '@/platform/lifetime';
import { translate } from './camera.texts';
import { isCameraThere, mayLook } from './cameraGate';
import { showProgress } from './showProgress';

/** The last picture that was taken here; it goes with the screen. */
export function useSnapshot() {
  const [snapshot, setSnapshot] = useState<{ address: string; at: number }>();
  const [hasFailed, setFailed] = useState(false);
  const screen = useLifetime();
  const address = snapshot?.address;
  // The cleanup runs when the address changes or the component goes, and frees the former blob,
  // which the browser would otherwise keep in memory.
  useEffect(() => () => void (address && URL.revokeObjectURL(address)), [address]);

  async function take(device: Device): Promise<void> {
    const isThere = isCameraThere(device);
    // Clears the failure of an earlier try as well, so a person who then cancels sees no old
    // error.
    setFailed(!isThere);
    if (!isThere || !(await mayLook(device, 'SNAPSHOT'))) return;
    if (isDemo()) return tellDemo(translate('CAMERA.DEMO_HINT'));
    const endLoader = showProgress(screen);
    try {
      const { data } = await inject('deviceService').getDeviceSnapshot(device.id);
      // The loader needs no end here, because showProgress ends it when the screen is aborted. No
      // URL is created either, since no cleanup would free it.
      if (screen.aborted) return;
      const picture = new Blob([data], { type: 'image/jpeg' });
      setSnapshot({ address: URL.createObjectURL(picture), at: now() });
    } catch (error) {
      logFailure('The camera gave no picture', error);
      setFailed(true);
    }
    endLoader();
  }

  function onBroken() {
    setSnapshot(undefined);
    setFailed(true);
  }
  return { snapshot, hasFailed, take, onBroken };
}
