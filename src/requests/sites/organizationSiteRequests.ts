import { httpClient } from '@/api/sessionClient';
import { userAddress } from '@/api/userAddress';

/** Organizations belong to the account, whoever a site was shared with. */
const binding = (organization_id: number, site_id: number) =>
  userAddress('organization/:organization_id/agent/:site_id/binding', { organization_id, site_id });

export const associateSitesToOrganization = (organizationId: number, siteIds: number[]) =>
  Promise.all(siteIds.map((siteId) => httpClient.post(binding(organizationId, siteId))));

export const dissociateSiteFromOrganization = (organizationId: number, siteId: number) =>
  httpClient.delete(binding(organizationId, siteId));
