import type { Device } from '../devices/Device';
import type { Partner } from './partnerService';

/** A partner with a tile on the site's dashboard. */
export interface PartnerTile extends Partner {
  deviceCount: number;
  /** Some of the devices sign their users in by themselves. */
  externalAuthServices: boolean;
}

/** The partners whose devices the site has, in the order in which the devices name them. */
export function partnerTilesOf(
  devices: Device[],
  getPartner: (key: string) => Partner | undefined,
): PartnerTile[] {
  const shown = devices.filter(
    (device) => device.isMainDevice() && !device.details?.is_blacklisted,
  );
  const keys = new Set(shown.flatMap(({ partnerIdentifier: { tile } }) => tile ?? []));
  return [...keys].flatMap((key) => {
    const partner = getPartner(key);
    if (!partner?.tile) return [];
    const { listHeaderImage } = partner.tile;
    const ofPartner = shown.filter(({ partnerIdentifier }) => partnerIdentifier.tile === key);
    const signedInElsewhere = shown.some(
      ({ partnerIdentifier: { tile, externalAuthServices } }) =>
        externalAuthServices && tile === listHeaderImage,
    );
    return [{ ...partner, deviceCount: ofPartner.length, externalAuthServices: signedInElsewhere }];
  });
}
