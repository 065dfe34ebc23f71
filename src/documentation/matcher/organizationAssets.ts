import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import {
  externalIntegrationOrganizationAssetHandler,
  type ListedAsset,
} from '@/requests/integrations/documentationAssetHandlers';

const PAGE_SIZE = 100;

/** All assets of an organization: they come page by page, and names are asked for one by one nowhere. */
export const organizationAssets = question(
  'organizationAssets',
  async (lifetime, system: string, organizationUid: string) => {
    // By uid: one that was renamed meanwhile may stand on two pages.
    const all = new Map<string, ListedAsset>();
    for (let pageNumber = 1; ; pageNumber++) {
      const { assets, total_count } = await externalIntegrationOrganizationAssetHandler.getAssets(
        system,
        organizationUid,
        { pageNumber, sortBy: 'name', pageSize: PAGE_SIZE },
        lifetime,
      );
      const before = all.size;
      for (const asset of soundRecords(assets, 'Assets of an organization', ['uid'])) {
        all.set(asset.uid, withTextsOnly(asset));
      }
      const isFull = assets?.length === PAGE_SIZE;
      const isMissing = total_count === undefined ? isFull : all.size < total_count;
      if (!isMissing || all.size === before) return [...all.values()];
    }
  },
);

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** Other systems may have anything where texts belong: that is left out. */
function withTextsOnly({ uid, name, mac_address, primary_ip }: ListedAsset): ListedAsset {
  const known = textOf(name);
  return {
    uid,
    ...(known && { name: known }),
    mac_address: textOf(mac_address) ?? null,
    primary_ip: textOf(primary_ip) ?? null,
  };
}
