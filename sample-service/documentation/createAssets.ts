import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import type { Asset } from './documentation.records';

/** One asset of the big site was deleted over there, and one nobody may read. */
const DELETED = 3;
const UNREADABLE = 4;
export const UNREADABLE_ASSET = 'locked';

/** Most devices of an organization's sites are documented, by ids that each system counts anew. */
export function createAssets(
  { records }: World,
  organization: string,
  documented: ReadonlyMap<number, string>,
): Map<string, Asset> {
  const assets = new Map<string, Asset>();
  for (const [siteId, uid] of documented) {
    const site = records.sites.get(siteId);
    if (uid !== organization || !site) continue;
    const initials = site.display_name
      .split(' ')
      .map(([letter]) => letter)
      .join('');
    [...records.devices.of(siteId).values()].forEach((device, index) => {
      if (device.importance !== 'VITAL' && index % 3 === 0) return;
      const asset = assetOf(device, String(device.id));
      assets.set(asset.uid, { ...asset, name: `${initials} ${device.name}` });
    });
  }
  return assets;
}

export const assetOf = (device: Device, uid: string): Asset => ({
  uid,
  name: device.name,
  mac_address: device.hw_address,
  primary_ip: device.primary_ip_address,
  manufacturer: device.vendor,
  model: device.model,
  serial_number: device.details.serial,
});

/** Somebody has begun with what matters most. */
export function createMatches({ records, main }: World, siteId: number): Map<number, string> {
  const important = [...records.devices.of(siteId).values()].filter(
    ({ importance }) => importance === 'VITAL',
  );
  return new Map(
    important.map(({ id }, index) => {
      if (siteId !== main.siteId) return [id, String(id)];
      if (index === DELETED) return [id, 'deleted'];
      return [id, index === UNREADABLE ? UNREADABLE_ASSET : String(id)];
    }),
  );
}
