import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import {
  agentAssetHandler,
  externalIntegrationOrganizationAssetBindingHandler,
} from '@/requests/integrations/documentationAssetHandlers';
import {
  type DocumentationOrganization,
  externalIntegrationAgentOrganizationHandler,
  externalIntegrationOrganizationHandler,
  externalIntegrationOrganizationLocationHandler,
} from '@/requests/integrations/documentationOrganizationHandlers';
import {
  externalIntegrationFieldMappingHandler,
  type FieldMapping,
} from '@/requests/integrations/fieldMappingHandler';
import { getAgentImportantDevices } from '@/requests/sites/siteFeatureRequests';

/** To what a site is linked in a documentation system. */
export interface SiteLink {
  siteId: number;
  organizationUid: string;
  locationUid: string | null;
  isAutomatic: boolean;
  lastSyncTime: number | null;
  /** "STARTED", "FAILED" or another one. */
  lastSyncStatus: string | null;
}

/** Of all sites; each question names its system, so that equal ids of two systems never meet. */
export const siteLinks = question('siteLinks', (lifetime, system: string) =>
  readSiteLinks(system, lifetime),
);

/** As it is by now: whoever changes it may not have seen what a colleague has chosen. */
export const readSiteLink = async (system: string, siteId: number): Promise<SiteLink | undefined> =>
  (await readSiteLinks(system)).find((link) => link.siteId === siteId);

async function readSiteLinks(system: string, lifetime?: AbortSignal): Promise<SiteLink[]> {
  const organizations = await externalIntegrationAgentOrganizationHandler.getAgentOrganization(
    system,
    lifetime,
  );
  return organizations.flatMap(({ uid, association }) =>
    soundRecords(association, 'Sites of an organization', ['agent_id']).map(
      (site): SiteLink => ({
        siteId: site.agent_id,
        organizationUid: uid,
        locationUid: site.location_uid ?? null,
        isAutomatic: site.auto_sync === true,
        lastSyncTime: site.last_sync_time ?? null,
        lastSyncStatus: site.last_sync_status ?? null,
      }),
    ),
  );
}

const byName = (a: DocumentationOrganization, b: DocumentationOrganization) =>
  a.name.localeCompare(b.name);

export const organizations = question('organizations', async (lifetime, system: string) => {
  const answer = await externalIntegrationOrganizationHandler.getOrganizations(system, lifetime);
  return soundRecords(answer.organizations, 'Organizations', ['uid', 'name'], {
    name: 'text',
  }).sort(byName);
});

export const locations = question(
  'locations',
  async (lifetime, system: string, organizationUid: string) => {
    const answer = await externalIntegrationOrganizationLocationHandler.getLocations(
      system,
      organizationUid,
      lifetime,
    );
    return soundRecords(answer.locations, 'Locations', ['uid', 'name'], { name: 'text' }).sort(
      byName,
    );
  },
);

/** How many devices each of these sites has. */
export const deviceCounts = question('deviceCounts', async (_lifetime, siteIds: number[]) => {
  const { data } = await getAgentImportantDevices(siteIds);
  const counted = soundRecords(data.agents.data, 'The devices of sites', ['id', 'counters']);
  return Object.fromEntries(counted.map(({ id, counters }) => [id, counters.devices]));
});

/** How many devices of a site have an asset; null where the system can't tell. */
export const matchedCount = question(
  'matchedCount',
  async (lifetime, system: string, siteId: number) => {
    const { count } = await agentAssetHandler.getEntitiesCount(system, siteId, lifetime);
    return Number.isNaN(count) ? null : count;
  },
  { isLasting: true },
);

/** Which assets of an organization are taken, and by which device. */
export const assetBindings = question(
  'assetBindings',
  (lifetime, system: string, organizationUid: string) =>
    externalIntegrationOrganizationAssetBindingHandler.getBoundAssets(
      system,
      organizationUid,
      lifetime,
    ),
);

export const fieldMapping = question('fieldMapping', (lifetime, system: string) =>
  readFieldMapping(system, lifetime),
);

export async function readFieldMapping(
  system: string,
  lifetime?: AbortSignal,
): Promise<FieldMapping[]> {
  const answer = await externalIntegrationFieldMappingHandler.getFieldMapping(system, lifetime);
  const needs = ['tarvex_field', 'documentation_system_field'] as const;
  return soundRecords(answer.field_mappings, 'Fields of a documentation system', needs, {
    tarvex_field: 'text',
    documentation_system_field: 'text',
  });
}
