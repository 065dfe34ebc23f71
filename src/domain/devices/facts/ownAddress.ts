/*
 * Waits for the platform, then asks the native plugins for both addresses of the phone at once.
 * Whatever a plugin withholds comes back as an empty string.
 */
import { logFailure } from '@/api/failure';
import { nativeBridge, platformReady } from '@/platform/nativeBridge';

export interface OwnAddress {
  ip: string;
  mac: string;
}

/** Of the phone that the application runs on; empty where no plugin tells it. */
export async function readOwnAddress(): Promise<OwnAddress> {
  await platformReady();
  const { networkInterface, macAddress } = nativeBridge() ?? {};
  const [ip, mac] = await Promise.all([
    tell(networkInterface?.getIpAddress()),
    tell(macAddress?.getMacAddress()),
  ]);
  return { ip, mac: mac.toUpperCase() };
}

/**
 * A missing plugin passes undefined, which ends as an empty string just as a rejection does.
 */
async function tell(answer: Promise<string> | undefined): Promise<string> {
  try {
    return (await answer) ?? '';
  } catch (error) {
    logFailure('The phone does not tell its address', error);
    return '';
  }
}
