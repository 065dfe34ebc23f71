/*
 * Opens the live picture of a camera, from a saved session or through a new connection. Once the
 * camera is there and the person has agreed, watchLive looks for a session with time left; without
 * one, openStream asks for a connection and saves it. Both ways end in show, which hands
 * LivePicture the address, the time left and a way to start again.
 */
import { write } from '@/api/write';
import { tellDemo } from '@/components/tellDemo';
import type { Device } from '@/domain/devices/Device';
import { openLayer } from '@/kit/layers/openLayer';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { relayPage } from '../connect/relayAddress';
import {
  clearSavedSessions,
  presentSecond,
  savedSession,
  saveSession,
} from '../connect/savedSessions';
import { translate } from './camera.texts';
import { isCameraThere, mayLook } from './cameraGate';
import { LivePicture } from './LivePicture';
import { showProgress } from './showProgress';

/** A live picture ends after so many seconds. */
const LASTS = 60;
/**
 * Reading, saving and clearing use this same pair, so that they meet the same session.
 */
const STREAM = { service: 'onvif', port: '' } as const;

/** Ends with the screen on which it was asked for: nobody should see a camera where they don't expect it. */
export async function watchLive(device: Device, screen: AbortSignal): Promise<void> {
  if (!isCameraThere(device)) return tellUnavailable();
  if (!(await mayLook(device, 'STREAMING'))) return;
  if (isDemo()) return tellDemo(translate('CAMERA.DEMO_HINT'));
  const { url, timeout = 0 } = savedSession(device, STREAM);
  // With a timeout at second 1060 and the present second 1025, the saved picture has 35 seconds
  // left. Without a session the timeout is 0 and the result isn't positive, so a new connection is
  // opened.
  const seconds = timeout - presentSecond();
  const known = seconds > 0 ? relayPage(url) : undefined;
  if (known) show(device, known, seconds, screen);
  else await openStream(device, screen);
}

function show({ id: deviceId }: Device, address: string, seconds: number, screen: AbortSignal) {
  // Watching again goes through watchLive from the start, so that the camera and the consent are
  // checked anew.
  const again = (device: Device) => watchLive(device, screen);
  openLayer(LivePicture, { deviceId, address, lifetime: seconds * 1000, again });
}

async function openStream(device: Device, screen: AbortSignal): Promise<void> {
  const endLoader = showProgress(screen);
  let address: string | undefined;
  const isOpen = await write(
    async () => {
      const { result, connection } = await inject('deviceService').openC2eConnection(device.id, {
        schema: 'rtsp',
        authentication: 'RSA',
      });
      const url = connection?.link ?? '';
      address = relayPage(url);
      // Throwing here also skips saveSession, so an answer without a usable address is not kept.
      if (result !== 'ok' || !address) throw new Error('The camera was not reached');
      saveSession(device, STREAM, { url, timeout: presentSecond() + LASTS });
    },
    { failed: 'CAMERA.NOT_OPENED', explains: () => screen.aborted },
  );
  // Comes before the layer is opened, so that the loader doesn't stay over the picture. After an
  // abort it does nothing more.
  endLoader();
  if (!isOpen || !address) clearSavedSessions(device, STREAM);
  else if (!screen.aborted) show(device, address, LASTS, screen);
}

function tellUnavailable(): void {
  void inject('tvxPopup').alert({
    type: 'negative',
    cssClass: 'tvx-streaming-unavailable',
    title: translate('DEVICE.DETAILS.ONVIF.CAMERA.STREAMING_UNAVAILABLE.TITLE'),
    subTitle: translate('DEVICE.DETAILS.ONVIF.CAMERA.STREAMING_UNAVAILABLE.DESCRIPTION'),
    okText: translate('DEVICE.DETAILS.ONVIF.CAMERA.STREAMING_UNAVAILABLE.OK_BUTTON'),
  });
}
