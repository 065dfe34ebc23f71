import { AgentInitials } from '@/components/AgentInitials';
import { TwoLineCell } from '@/kit/table/cells/TwoLineCell';
import type { Column } from '@/kit/table/column';
import { capitalized } from '@/platform/capitalized';
import { translate } from '../documentation.texts';
import type { SiteLink } from '../documentationQuestions';
import type { DocumentationSystem } from '../documentationSystems';
import { AutoSyncToggle } from './AutoSyncToggle';
import { LastSync } from './LastSync';
import { MatchedDevicesLink } from './MatchedDevicesLink';
import { OrganizationCell } from './OrganizationCell';
import type { OwnSite } from './ownSites';
import { UnlinkButton } from './UnlinkButton';

export interface LinkedSite extends OwnSite {
  link: SiteLink | undefined;
  organization: string | undefined;
  /** How many it has; absent until they were counted. */
  devices: number | undefined;
}

export interface SiteCellProps {
  system: DocumentationSystem;
  site: LinkedSite;
}

export const linkedSiteColumns = (system: DocumentationSystem): Column<LinkedSite>[] => [
  {
    id: 'name',
    title: translate('DOCUMENTATION.SITE'),
    value: ({ name }) => name,
    pinned: 'left',
    width: 240,
    cell: ({ name, devices }) => (
      <div className="tvx-linked-site">
        <AgentInitials agentName={name} />
        <TwoLineCell
          bold
          primary={name}
          primaryTestId="agent-name"
          secondary={
            devices === undefined ? '' : translate('DOCUMENTATION.DEVICES_OF', { count: devices })
          }
        />
      </div>
    ),
  },
  {
    id: 'organization',
    title: capitalized(system.singleOrganization),
    value: ({ organization }) => organization,
    width: 230,
    cell: (site) => <OrganizationCell system={system} site={site} />,
  },
  {
    id: 'matched',
    title: capitalized(system.assets),
    width: 150,
    cell: (site) => <MatchedDevicesLink system={system} site={site} />,
  },
  {
    id: 'lastSync',
    title: translate('DOCUMENTATION.LAST_SYNC'),
    value: ({ link }) => link?.lastSyncTime,
    width: 200,
    cell: ({ link, timezone }) => link && <LastSync link={link} timezone={timezone} />,
  },
  {
    id: 'auto',
    title: translate('DOCUMENTATION.AUTO'),
    value: ({ link }) => link?.isAutomatic,
    width: 80,
    cell: (site) => <AutoSyncToggle system={system} site={site} />,
  },
  {
    id: 'unlink',
    title: '',
    label: translate('DOCUMENTATION.UNLINKING'),
    width: 60,
    cell: (site) => site.link && <UnlinkButton system={system} site={site} />,
  },
];
