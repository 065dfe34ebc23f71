/*
 * Shows our sites in a table, with the organization, the number of devices and the last sync of
 * each. LinkedSites reads the links again and again, and SitesTable joins them with sites, names
 * and counts into rows, which pass the search first and the status filter second. Names and counts
 * may arrive after the links, so rows are drawn without them until then. The ticked rows go to
 * SyncButton.
 */
import { useLayoutEffect, useMemo, useState } from 'react';
import { renewAnswers } from '@/api/sessionAnswers';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { SearchInputBox } from '@/components/SearchInputBox';
import { type StatusFilter, StatusFilterBar } from '@/components/StatusFilterBar';
import { TableWrapper } from '@/components/table/TableWrapper';
import { Placeholder } from '@/kit/Placeholder';
import { ONE_MINUTE } from '@/platform/dates';
import { useLive } from '@/platform/live';
import { isFoundIn } from '@/platform/pastedText';
import { translate } from '../documentation.texts';
import {
  deviceCounts,
  matchedCount,
  organizations,
  type SiteLink,
  siteLinks,
} from '../documentationQuestions';
import type { DocumentationSystem } from '../documentationSystems';
import { type LinkedSite, linkedSiteColumns } from './linkedSiteColumns';
import { ownSites } from './ownSites';
import { SyncButton } from './SyncButton';
import './LinkedSites.css';

/**
 * The table starts with the first entry, so the one that shows everything has to stay there.
 * isLinked can be used before its place in the file because function declarations are hoisted; a
 * constant down there would throw while the module loads.
 */
const filters: StatusFilter<LinkedSite>[] = [
  { value: 'ALL', label: translate('DOCUMENTATION.ALL'), filterFn: () => true },
  { value: 'LINKED', label: translate('DOCUMENTATION.LINKED'), filterFn: isLinked },
  {
    value: 'UNLINKED',
    label: translate('DOCUMENTATION.UNLINKED'),
    filterFn: (site) => !isLinked(site),
  },
];

/** While a sync is under way, the service is asked how it went; else what colleagues have linked. */
const WHILE_SYNCING = 5000;
const OTHERWISE = ONE_MINUTE;
const isUnderWay = ({ lastSyncStatus }: SiteLink) => lastSyncStatus === 'STARTED';

/** Which organization of the other system each of our sites belongs to, and their syncs. */
export function LinkedSites({ system }: { system: DocumentationSystem }) {
  // One link with a started sync is enough for the short interval. Before the first answer there
  // are no links to look at, and the long one applies.
  const reply = useAnswer(siteLinks(system.id), {
    every: (links) => (links?.some(isUnderWay) ? WHILE_SYNCING : OTHERWISE),
  });
  return <Loaded reply={reply}>{(links) => <SitesTable system={system} links={links} />}</Loaded>;
}

interface SitesTableProps {
  system: DocumentationSystem;
  links: readonly SiteLink[];
}

function SitesTable({ system, links }: SitesTableProps) {
  const sites = useLive(ownSites);
  const names = useAnswer(organizations(system.id));
  // Asked for all our sites, linked or not, and looked up by site id in the rows.
  const { answer: counts } = useAnswer(deviceCounts(sites.map(({ id }) => id)));
  const [text, setText] = useState('');
  const [filter, setFilter] = useState(filters[0]);
  const [selected, setSelected] = useState<LinkedSite[]>([]);

  // A text is compared by value, so reading the same links again doesn't run the effect below; a
  // new array would do so on each render. A running sync counts as true whatever its time. With
  // two links, one running and one ended at 17, this is "true,17", and once the first ends at 21
  // it is "21,17".
  const endedSyncs = String(links.map((link) => isUnderWay(link) || link.lastSyncTime));
  // On each visit and after a sync there may be more matches. Before the rows ask, which do so once.
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever another sync has ended
  useLayoutEffect(() => renewAnswers([matchedCount]), [endedSyncs]);

  const columns = useMemo(() => linkedSiteColumns(system), [system]);
  // Starts from the sites, so a site without a link still gets a row, and a link whose site isn't
  // among ours gets none.
  const rows = useMemo(() => {
    const bySite = new Map(links.map((link) => [link.siteId, link]));
    const nameOf = new Map(names.answer?.map(({ uid, name }) => [uid, name]));
    // Tells a name that is still awaited from one that won't come. A link to organization b shows
    // the dots at first; if the answer then has only a, or the request failed, it shows the text
    // for an unknown name.
    const unknown = names.answer || names.hasFailed ? translate('DOCUMENTATION.UNKNOWN_NAME') : '…';
    return sites.map((site): LinkedSite => {
      const link = bySite.get(site.id);
      return {
        ...site,
        link,
        organization: link && (nameOf.get(link.organizationUid) ?? unknown),
        devices: counts?.[site.id],
      };
    });
  }, [sites, links, counts, names.answer, names.hasFailed]);
  // The status bar gets these rows, not the filtered ones below, so what it is given depends on
  // the search but not on the filter chosen in it.
  const found = useMemo(() => {
    const wanted = text.trim();
    return rows.filter(({ searched }) => isFoundIn(searched, wanted));
  }, [rows, text]);
  // The filter may be undefined by its type, and then every found site is shown.
  const shown = useMemo(
    () => found.filter((site) => filter?.filterFn(site) ?? true),
    [found, filter],
  );

  // The question for the table contains both the search text and the filter, so a change of either
  // makes a different one. Only linked sites can be ticked, as a sync needs an organization. The
  // empty table says whether we have no sites or none was found.
  return (
    <div className="tvx-linked-sites" data-testid="documentation-system-configuration">
      {links.length === 0 && (
        <p>
          {translate('EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.ASSOCIATIONS_PAGE.DESCRIPTION', {
            documentationName: system.name,
            organization: system.singleOrganization,
            assets: system.assets,
          })}
        </p>
      )}
      <TableWrapper
        aria-label={translate('DOCUMENTATION.SITES')}
        columns={columns}
        data={shown}
        rowTestId="agent-row"
        question={`${text} ${filter?.value}`}
        selected={selected}
        onSelect={setSelected}
        canSelect={isLinked}
        actions={<SyncButton system={system} sites={selected} />}
        tools={
          <>
            <SearchInputBox
              data-testid="search-agents"
              searchText={text}
              onSearch={setText}
              placeholder={translate('DOCUMENTATION.SEARCH_SITES')}
            />
            <StatusFilterBar
              filterProperties={filters}
              data={found}
              onFilterClick={({ activeStatusFilter }) => setFilter(activeStatusFilter)}
            />
          </>
        }
        empty={
          <Placeholder
            role="status"
            iconName="search"
            title={translate(
              sites.length === 0 ? 'DOCUMENTATION.NO_SITE' : 'DOCUMENTATION.NO_SITE_FOUND',
            )}
          />
        }
      />
    </div>
  );
}

/**
 * The link in a row comes from a lookup by site id, which gives undefined for a site that no link
 * names.
 */
function isLinked({ link }: LinkedSite): boolean {
  return link !== undefined;
}
