import { tellDemo } from '@/components/tellDemo';
import '../actions/actions.texts';
import { write } from '@/api/write';
import type { Device } from '@/domain/devices/Device';
import { openLayer } from '@/kit/layers/openLayer';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { runAfter } from '@/platform/lifetime';
import type { TextKey } from '@/platform/texts';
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

/** A live picture ends after so many seconds. */
const LASTS = 60;
const STREAM = { service: 'onvif', port: '' } as const;

export async function watchLive(device: Device): Promise<void> {
  if (!isCameraThere(device)) return tellUnavailable();
  if (!(await mayLook(device, 'STREAMING'))) return;
  if (isDemo()) return tellDemo(translate('CAMERA.DEMO_HINT'));
  const { url, timeout = 0 } = savedSession(device, STREAM);
  const seconds = timeout - presentSecond();
  const known = seconds > 0 ? relayPage(url) : undefined;
  if (known) show(device, known, seconds);
  else await openStream(device);
}

const show = ({ id: deviceId }: Device, address: string, seconds: number) =>
  void openLayer(LivePicture, { deviceId, address, lifetime: seconds * 1000, again: watchLive });

async function openStream(device: Device): Promise<void> {
  const endLoader = showProgress();
  let address: string | undefined;
  const isOpen = await write(
    async () => {
      const { result, connection } = await inject('deviceService').openC2eConnection(device.id, {
        schema: 'rtsp',
        authentication: 'RSA',
      });
      const url = connection?.link ?? '';
      address = relayPage(url);
      if (result !== 'ok' || !address) throw new Error('The camera was not reached');
      saveSession(device, STREAM, { url, timeout: presentSecond() + LASTS });
    },
    { failed: 'CAMERA.NOT_OPENED' },
  );
  endLoader();
  if (isOpen && address) show(device, address, LASTS);
  else clearSavedSessions(device, STREAM);
}

const STEP = 3000;
const MESSAGES: TextKey[] = [
  'DEVICE.DETAILS.ONVIF.MODAL.LIVE_STREAMING.LOADING_MESSAGES.RETRIEVING_INFO',
  'DEVICE.DETAILS.ONVIF.MODAL.LIVE_STREAMING.LOADING_MESSAGES.CONNECTING_TO_CAMERA',
  'DEVICE.DETAILS.ONVIF.MODAL.LIVE_STREAMING.LOADING_MESSAGES.PLEASE_WAIT',
];

/** It takes a while: the loader says what goes on. Returns how to end it. */
function showProgress(): () => void {
  const { showLoader, setMessage, hideLoader } = inject('globalLoaderService');
  const waiting = new AbortController();
  showLoader(translate('LOADING'), false);
  for (const [index, message] of MESSAGES.entries()) {
    runAfter((index + 1) * STEP, () => setMessage(translate(message)), waiting.signal);
  }
  return () => {
    waiting.abort();
    hideLoader();
  };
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
