import { actingUser } from '@/api/actingUser';
import { tvxResource } from '@/api/tvxResource';

const ofSystem = 'user/:user_id/documentation-system/:system';

const deviceAsset = tvxResource(`${ofSystem}/agent/:agent_id/device/:device_id/asset`, {
  defaults: actingUser,
});
const organizationAsset = tvxResource(`${ofSystem}/organization/:organization_id/asset/:asset_id`, {
  defaults: actingUser,
});

/** What a documentation system keeps about a device. */
export interface DocumentationAsset {
  uid: string;
  name?: string;
}

export const externalIntegrationDeviceAssetHandler = {
  /** Without an asset the documentation system finds or makes one. */
  linkDeviceAsset: (system: string, device: { id: number; agent_id: number }, uid?: string) =>
    deviceAsset.post<DocumentationAsset>(
      { system, agent_id: device.agent_id, device_id: device.id },
      uid ? { uid } : undefined,
    ),
};

export const externalIntegrationOrganizationAssetHandler = {
  getAssetDetail: (system: string, organization_id: string, asset_id: string) =>
    organizationAsset.get<DocumentationAsset>({ system, organization_id, asset_id }),
};
