import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { deviceCredentialsHandler } from '@/requests/devices/deviceAccessHandlers';
import type { DeviceAccessKey } from '@/requests/devices/deviceRecord';
import { translate } from './access.texts';

declare module '@/platform/injector' {
  interface Services {
    credentialsService: typeof credentialsService;
  }
}

/** How one access key of a device is doing. */
type ReadStatus = (
  device: Device,
) => Pick<DeviceAccessKey, 'authentication_status'> & { last_error?: unknown };

const ROUNDS = 15;
/** The agent may still be telling of the credentials before these. */
const DOUBTFUL_ROUNDS = 5;

/** For what has a dialog of its own around the credentials of a device, such as a script. */
export const credentialsService = {
  async setDeviceCredentials(
    deviceId: number,
    username: string,
    password: string,
    purpose?: string,
    internalTypeId?: number,
    customPort?: number,
    site?: string,
    customDriverId?: number,
  ): Promise<unknown> {
    const siteId = inject('agentService').getCurrentAgentID();
    if (siteId === undefined) throw new Error('Agent undefined');
    return deviceCredentialsHandler.setCredentials(
      siteId,
      deviceId,
      username,
      password,
      purpose,
      internalTypeId,
      customPort,
      site,
      customDriverId,
    );
  },

  /**
   * Reads the device until the service tells how its credentials did. Rejects with the reason; with
   * true when they are wrong, with false when the device could not be asked.
   */
  async verifyCredentials(
    deviceId: number,
    roundsLeft: number | null = null,
    firstRound = 1,
    label: string | null = null,
    delay = 4000,
    readStatus?: ReadStatus,
  ): Promise<unknown> {
    const devices = inject('deviceService');
    const rounds = roundsLeft ?? ROUNDS;
    for (let round = firstRound; round < firstRound + rounds; round++) {
      if (round > firstRound) await new Promise((resolve) => setTimeout(resolve, delay));
      devices.deleteOutlet(deviceId);
      inject('globalLoaderService').setMessage(
        translate('DEVICE.CREDENTIALS.VERIFYING', {
          label: label ?? 'password',
          round,
          rounds: ROUNDS,
        }),
      );
      const device = await devices.fetchDevice(deviceId).catch(() => Promise.reject());
      const verdict = verdictOf(device, round, readStatus);
      if (verdict) return 'refusal' in verdict ? Promise.reject(verdict.refusal) : verdict.outcome;
    }
    return Promise.reject('timeout');
  },
};

/** Undefined while nothing is known yet. */
type Verdict = { outcome: unknown } | { refusal: unknown } | undefined;

function verdictOf(device: Device, round: number, readStatus?: ReadStatus): Verdict {
  const { last_error, authentication_status, port_detection_failed, password_error } =
    device.details ?? {};
  if (last_error === 'NO_CONTROLLED_DEVICES') return { outcome: last_error };
  const needsCode = last_error === 'TWO_FACTOR_AUTHENTICATION_ERROR';
  if (needsCode && authentication_status === 'WRONG_CREDENTIALS') return { refusal: last_error };
  if (port_detection_failed) return { refusal: false };
  if (last_error === 'NO_OUTLETS') return { refusal: last_error };

  if (!readStatus) {
    if (password_error === null || password_error === undefined) return undefined;
    return password_error ? { refusal: true } : { outcome: undefined };
  }
  const key = readStatus(device);
  const isCertain = round > DOUBTFUL_ROUNDS;
  switch (key.authentication_status) {
    case 'AUTHENTICATED':
      return { outcome: device };
    case 'PENDING':
    case 'NO_AUTHENTICATION':
      return undefined;
    case 'WRONG_CREDENTIALS':
      return isCertain ? { refusal: true } : undefined;
    case 'REQUIRED':
      return isCertain ? { refusal: key.last_error } : undefined;
    default:
      return { refusal: key.last_error };
  }
}
