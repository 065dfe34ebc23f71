/*
 * Draws the strip of counts above the table of sites, and below it a map that can be folded away.
 * A click on a filter tile or a saved filter goes up through `onChoose`; what is chosen comes back
 * down as `tile` and `savedFilter`, so the header itself holds no choice. Counts come from their
 * own question, those of inactive sites and requests from the store. The one thing kept here is
 * whether the map is open, stored for each user.
 */
import { useRouter } from '@uirouter/react';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { ServedList } from '@/components/table/useServedList';
import {
  selectCollaborationRequestCount,
  selectInactiveAgentCount,
} from '@/domain/organizations/tableSelectors';
import { Card } from '@/kit/Card';
import { classNames } from '@/kit/htmlEnhancer';
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { $localStorage } from '@/platform/localStorage';
import type { CustomFilter } from '@/requests/search/customFilters';
import type { Rule } from '@/requests/search/rule';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { AddSiteButton } from '@/sites/list/AddSiteButton';
import { translate } from '../inventory.texts';
import type { Choice } from '../storedView';
import type { Tile } from '../tile';
import { FilterTile } from '../tiles/FilterTile';
import { HeaderTile, ReviewTile } from '../tiles/HeaderTile';
import { SavedFilterTile } from '../tiles/SavedFilterTile';
import { useCounters } from '../tiles/useCounters';
import { InactiveSitesPopup } from './InactiveSitesPopup';
import { SitesHeaderMap } from './SitesHeaderMap';
import { siteCounters } from './siteQueries';
import { siteTiles } from './siteTiles';
import './SiteTilesHeader.css';

/**
 * One name for both the check whether the screen may be opened and the way there, so that the two
 * cannot drift apart.
 */
const REQUESTS = 'app.collaboration_request';

interface SiteTilesHeaderProps {
  /** What the table shows: the map shows the same sites. */
  list: ServedList<SearchedSite>;
  /**
   * Goes to the map alone; the tiles learn what is chosen from the two props below.
   */
  rule: Rule | undefined;
  tile: Tile | undefined;
  savedFilter: CustomFilter | undefined;
  /**
   * Hides just the tile of saved filters; the other filter tiles stay.
   */
  mayFilter: boolean;
  /**
   * Shared by the filter tiles and the tile of saved filters.
   */
  onChoose: (choice?: Choice) => void;
}

/** Counts that filter the table below, and where its sites are. */
export function SiteTilesHeader({
  list,
  rule,
  tile,
  savedFilter,
  mayFilter,
  onChoose,
}: SiteTilesHeaderProps) {
  const { stateService } = useRouter();
  const [isOpen, toggle] = useStoredOpening();
  // This and the next count are compared with 0 below, since React would draw a bare 0 as text.
  const inactive = useSelector(selectInactiveAgentCount);
  const requests = useSelector(selectCollaborationRequestCount);
  const counters = useCounters(siteCounters(), list);
  // Has three outcomes: the number, a text once counting has failed, and `undefined` while it is
  // awaited. The answer is looked at first, so a number at hand wins over a failure; a count of 0
  // is shown as 0, because `??` passes over nothing but null and undefined.
  const countOf = (name: keyof typeof siteTiles | 'total') =>
    counters.answer?.[name] ??
    (counters.hasFailed ? translate('INVENTORY_DASHBOARD.NOT_COUNTED') : undefined);
  // What the three filter tiles have in common; each adds its own tile, title and count.
  const filterTile = {
    chosen: tile,
    onChoose,
    event: 'INVENTORY_DASHBOARD_SITES_HEADER_FILTER',
  };

  // The tiles for inactive sites and for requests appear only when there are some, and the one for
  // requests also needs its screen to be open to this user. The map is not mounted while it is
  // folded away, so it asks for no sites then.
  return (
    <Card className={classNames('tvx-inventory-header', isOpen && 'tvx-inventory-header--open')}>
      <div className="tvx-tile-strip">
        <HeaderTile
          value={countOf('total')}
          isLoading={countOf('total') === undefined}
          title={translate('INVENTORY_DASHBOARD.SITES.HEADER.TOTAL')}
        >
          <AddSiteButton isSmall />
        </HeaderTile>
        <FilterTile
          {...filterTile}
          tile={siteTiles.offline}
          title={translate('INVENTORY_DASHBOARD.SITES.HEADER.OFFLINE')}
          count={countOf('offline')}
        />
        <FilterTile
          {...filterTile}
          tile={siteTiles.withImportantOffline}
          title={translate('INVENTORY_DASHBOARD.SITES.HEADER.IMPORTANT_OFFLINE')}
          count={countOf('withImportantOffline')}
        />
        <FilterTile
          {...filterTile}
          tile={siteTiles.securityIssues}
          title={translate('INVENTORY_DASHBOARD.SITES.HEADER.SECURITY_ISSUES')}
          count={countOf('securityIssues')}
        />
        {inactive > 0 && (
          <ReviewTile
            value={inactive}
            title={translate('INVENTORY_DASHBOARD.SITES.HEADER.INACTIVE')}
            onClick={() => openLayer(InactiveSitesPopup, {})}
          />
        )}
        {requests > 0 && inject('canOpen')(REQUESTS) && (
          <ReviewTile
            value={requests}
            title={translate('INVENTORY_DASHBOARD.SITES.HEADER.REQUESTS', { count: requests })}
            onClick={() => void stateService.go(REQUESTS)}
          />
        )}
        {mayFilter && (
          <SavedFilterTile entity="AGENT" chosen={savedFilter} list={list} onChoose={onChoose} />
        )}
        <button
          type="button"
          className="tvx-header-tile tvx-inventory-header__toggle"
          aria-expanded={isOpen}
          onClick={toggle}
        >
          <SvgIcon iconName="sites-map" size={2} />
          <small>{translate('INVENTORY_DASHBOARD.SITES.SITES_MAP')}</small>
        </button>
      </div>
      {isOpen && <SitesHeaderMap list={list} rule={rule} />}
    </Card>
  );
}

/** Whether the map is open, as this person left it. */
function useStoredOpening(): [isOpen: boolean, toggle: () => void] {
  // The user's id is part of the key: people who share a browser keep their own setting.
  const key = `tarvex.${inject('userService').getUser().id}.inventory.sites.header`;
  // Read once, when the header mounts. Without a stored value the map is closed.
  const [isOpen, setOpen] = useState(() => $localStorage.get(key, 'false', true) === 'true');
  return [
    isOpen,
    () => {
      // Stored as the text "true" or "false", which the comparison above expects. The state is set
      // as well, because writing to the storage alone would not draw the header again.
      $localStorage.set(key, String(!isOpen), true);
      setOpen(!isOpen);
    },
  ];
}
