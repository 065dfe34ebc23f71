import { question } from '@/api/question';
import { getSoftwareIntegrationAssets } from '@/requests/catalogues/assetRequests';
import { translate } from '../columns.texts';

/** Which systems a site can be connected with, and of which kind each is. */
export const softwareIntegrations = question(
  'softwareIntegrations',
  async (lifetime) => {
    const { data } = await getSoftwareIntegrationAssets(lifetime);
    return data;
  },
  { isLasting: true },
);

/** The kinds, in the order in which people see them. */
export const softwareIntegrationsTypes = {
  DOCUMENTATION_SYSTEM: translate(
    'EXTERNAL_INTEGRATIONS.DOCUMENTATION_AND_DATA_AGGREGATION_PLATFORMS',
  ),
  TICKETING_SYSTEM: translate('EXTERNAL_INTEGRATIONS.TICKETING_SYSTEMS'),
  OTHER_INTEGRATION: translate('EXTERNAL_INTEGRATIONS.CLOUD_INTEGRATIONS'),
};

/** As people know them; some serve as ticket and as documentation system. */
export const softwareIntegrationsNames: Readonly<Record<string, string>> = {
  AUTOTASK: 'Autotask',
  CONNECTWISE: 'ConnectWise',
  CONNECTWISE_DOC: 'ConnectWise',
  FRESHDESK: 'Freshdesk',
  FRESHSERVICE: 'Freshservice',
  HALOPSA: 'HaloPSA',
  ITGLUE: 'IT Glue',
  KASEYA: 'Kaseya BMS',
  MERAKI_CLOUD: 'Cisco Meraki',
  Q360: 'Q360',
  REPAIRSHOPR: 'RepairShopr',
  SERVICENOW: 'ServiceNow',
  SYNCROMSP: 'SyncroMSP',
  SYNCROMSP_DOC: 'SyncroMSP',
  UBIQUITI_UNIFI_CONTROLLER: 'Ubiquiti UniFi',
  ZENDESK: 'Zendesk',
};

export type IntegrationKind = keyof typeof softwareIntegrationsTypes;

/** A system that a site is connected with. */
export interface Integration {
  key: string;
  name: string;
  /** Unknown as long as the service doesn't tell which systems there are. */
  kind?: IntegrationKind;
}

const named = (key: string) => ({ key, name: softwareIntegrationsNames[key] ?? key });

/** Those of a site, by kind. Without the catalogue they still have their names. */
export function integrationsOf(
  keys: readonly string[] | null | undefined = [],
  catalogue?: readonly { name: string; type: string }[],
): Integration[] {
  if (!catalogue) return (keys ?? []).map(named);
  return (Object.keys(softwareIntegrationsTypes) as IntegrationKind[]).flatMap((kind) =>
    catalogue
      .filter(({ name, type }) => type === kind && keys?.includes(name))
      .map(({ name }) => ({ ...named(name), kind })),
  );
}
