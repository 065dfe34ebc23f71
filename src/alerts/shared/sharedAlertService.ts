import type { Device } from '@/domain/devices/Device';
import type { Agent } from '@/domain/sites/Agent';

declare module '@/platform/injector' {
  interface Services {
    sharedAlertService: typeof sharedAlertService;
  }
}

const data = {
  /** The ticket system whose settings are to open together with the contact channels. */
  displayConfigurationForChannel: undefined as string | undefined,
};

/** What other screens ask of the shared alerts. */
export const sharedAlertService = {
  data,
  removeSharedAlertFromDevices: (profileId: number, devices: readonly Device[]) =>
    removeFrom(profileId, devices),
  removeSharedAlertFromAgents: (profileId: number, sites: readonly Agent[]) =>
    removeFrom(profileId, sites),

  /** The first yes takes the request back: it is asked on every change of screen. */
  shouldDisplayConfigurationForChannel(ticketSystem: string): boolean {
    if (data.displayConfigurationForChannel !== ticketSystem) return false;
    data.displayConfigurationForChannel = undefined;
    return true;
  },
};

export async function removeFrom(
  profileId: number,
  watched: readonly (Agent | Device)[],
): Promise<void> {
  const bound = watched.filter(({ event_profile_ids }) => event_profile_ids.includes(profileId));
  await Promise.all(bound.map((one) => one.removeEventProfile(profileId)));
}
