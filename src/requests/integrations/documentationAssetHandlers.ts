import { actingUser } from '@/api/actingUser';
import { type Action, tvxResource } from '@/api/tvxResource';

const options = { defaults: actingUser };
const ofSystem = 'user/:user_id/documentation-system/:system';
const ofOrganization = `${ofSystem}/organization/:organization_id/asset`;

const deviceAsset = tvxResource(`${ofSystem}/agent/:agent_id/device/:device_id/asset`, options);
const organizationAsset = tvxResource(`${ofOrganization}/:asset_id?`, options);
const binding = tvxResource(`${ofOrganization}/binding`, {
  ...options,
  actions: { query: { isList: true, needs: ['uid', 'device_id', 'agent_id'] } },
});

const count: Action = {
  method: 'HEAD',
  transform: (_body: string, headers: Headers) => ({
    count: Number.parseInt(headers.get('x-count') ?? '', 10),
  }),
};
const siteAssets = tvxResource(`${ofSystem}/agent/:agent_id/asset`, {
  ...options,
  actions: { count },
});

/** What a documentation system keeps about a device. */
export interface DocumentationAsset {
  uid: string;
  name?: string;
}

export interface ListedAsset extends DocumentationAsset {
  mac_address?: string | null;
  primary_ip?: string | null;
}

/** The device that an asset is matched with. */
export interface AssetBinding {
  uid: string;
  device_id: number;
  agent_id: number;
}

interface PageOptions {
  pageNumber?: number;
  sortBy?: string;
  sortDirection?: 'ASC' | 'DESC';
  pageSize?: number;
}

interface DeviceIds {
  id: number;
  agent_id: number;
}

export const externalIntegrationDeviceAssetHandler = {
  /** Without an asset the documentation system makes one. */
  linkDeviceAsset: (system: string, device: DeviceIds, uid?: string) =>
    deviceAsset.post<DocumentationAsset>(
      { system, agent_id: device.agent_id, device_id: device.id },
      uid ? { uid } : undefined,
    ),
  unlinkDeviceAsset: (system: string, { id: device_id, agent_id }: DeviceIds) =>
    deviceAsset.delete({ system, agent_id, device_id }),
};

export const externalIntegrationOrganizationAssetHandler = {
  getAssets: (
    system: string,
    organization_id: string,
    { pageNumber, sortBy, sortDirection, pageSize = 100 }: PageOptions = {},
    lifetime?: AbortSignal,
  ) =>
    organizationAsset.get<{ assets?: ListedAsset[] | null; total_count?: number }>(
      {
        system,
        organization_id,
        page_size: pageSize,
        page_number: pageNumber,
        sort_by: sortBy,
        sort_direction: sortDirection,
      },
      undefined,
      lifetime,
    ),
  getAssetDetail: (
    system: string,
    organization_id: string,
    asset_id: string,
    lifetime?: AbortSignal,
  ) =>
    organizationAsset.get<DocumentationAsset>(
      { system, organization_id, asset_id },
      undefined,
      lifetime,
    ),
};

export const externalIntegrationOrganizationAssetBindingHandler = {
  getBoundAssets: (system: string, organization_id: string, lifetime?: AbortSignal) =>
    binding.query<AssetBinding[]>({ system, organization_id }, undefined, lifetime),
};

export const agentAssetHandler = {
  /** How many devices of a site have an asset. */
  getEntitiesCount: (system: string, agent_id: number, lifetime?: AbortSignal) =>
    siteAssets.count<{ count: number }>({ system, agent_id }, undefined, lifetime),
};
