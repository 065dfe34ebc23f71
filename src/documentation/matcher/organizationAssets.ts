import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import {
  externalIntegrationOrganizationAssetHandler,
  type ListedAsset,
} from '@/requests/integrations/documentationAssetHandlers';

/** All assets of an organization: they come page by page, and names are asked for one by one nowhere. */
export const organizationAssets = question(
  'organizationAssets',
  async (lifetime, system: string, organizationUid: string) => {
    const all: ListedAsset[] = [];
    for (let pageNumber = 1; ; pageNumber++) {
      const page = await externalIntegrationOrganizationAssetHandler.getAssets(
        system,
        organizationUid,
        { pageNumber, sortBy: 'name' },
        lifetime,
      );
      const assets = soundRecords(page.assets, 'Assets of an organization', ['uid']);
      all.push(...assets);
      if (assets.length === 0 || all.length >= (page.total_count ?? 0)) return all;
    }
  },
);
