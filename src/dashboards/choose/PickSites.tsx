/*
 * Lets people tick sites. The search answers with ids only, and the sites themselves are read from
 * agentService, so the rows show the state it holds. Ids that were picked before join the list
 * while nothing is searched for, and sites that cannot be watched are left out before the rows are
 * sorted and given to PickList.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Address } from '@/components/Address';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { NoResultPlaceholder } from '@/components/NoResultPlaceholder';
import { Placeholder } from '@/kit/Placeholder';
import { SearchInput } from '@/kit/SearchInput';
import { readSiteRow } from '@/manage/sites/siteRow';
import { capitalized } from '@/platform/capitalized';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { NEEDED_FEATURE } from '../table/monitoredRows';
import { translate } from './choose.texts';
import { inPickingOrder, type Picking, PickList, type PickRow } from './PickList';
import { sitesToChoose } from './sitesToChoose';

const NAME = 'MONITORING_DASHBOARDS.DASHBOARDS.MANAGE_AGENTS';

export function PickSites({ picked, onPick }: Picking) {
  // Kept from the first render, so that ticking a site does not move its row.
  const [pickedBefore] = useState(picked);
  const [text, setText] = useState('');
  const { answer, isLoading, hasFailed, askAgain } = useAnswer(sitesToChoose(text), {
    keepsFormer: true,
  });
  // Nothing is listed before the first answer, not even what was picked. The Set removes
  // duplicates: 4 and 7 picked with 7 and 9 found give 4, 7, 9. During a search only the found ids
  // count.
  const ids = answer ? [...new Set([...(text ? [] : pickedBefore), ...answer.ids])] : [];
  // Returning an empty list from flatMap drops an id, so there may be fewer rows than ids. The
  // picked set is not changed by this.
  const sites = useLive(() =>
    ids.flatMap((id) => {
      const site = inject('agentService').getAgent(id);
      // A site that has no feature at all passes. One that has needs a truthy value for
      // NEEDED_FEATURE, and a missing entry counts as no.
      const isWatchable = !site?.feature || site.getFeature(NEEDED_FEATURE)?.value;
      // An id that agentService does not know passes the check above, so the site itself is tested
      // here too.
      return site && isWatchable ? readSiteRow(site) : [];
    }),
  );
  // Sites that were picked before come first, then by title. A blank hardware address is shown as
  // a dash.
  const rows = inPickingOrder(
    sites.map(
      (site): PickRow => ({
        id: site.id,
        title: site.display_name,
        subTitle: capitalized(site.platform),
        icon: site.icon,
        isOnline: site.isOnline,
        lastStatusChange: site.last_change,
        rightBlockTitle: <Address address={site.ip_address} />,
        rightBlockSubTitle: site.hw_address.trim() || '-',
      }),
    ),
    pickedBefore,
  );
  // The search box shows every loading, but the list only the first one, so the rows stay in place
  // while the next answer is on its way.
  return (
    <>
      <SearchInput
        value={text}
        loading={isLoading}
        found={rows.length}
        placeholder={
          isLoading
            ? ''
            : translate('MONITORING_DASHBOARDS.MANAGE_AGENTS.FOUND_AGENTS', { number: rows.length })
        }
        aria-label={translate(NAME)}
        onChange={setText}
      />
      <PickList
        name={translate(NAME)}
        allText="MONITORING_DASHBOARDS.MANAGE_AGENTS.SELECTED_ALL"
        rows={rows}
        question={text}
        isLoading={isLoading && !answer}
        hasMore={answer?.hasMore ?? false}
        picked={picked}
        onPick={onPick}
      >
        {hasFailed ? (
          <ErrorPlaceholder show onTryAgainClickCallback={askAgain} />
        ) : text ? (
          <NoResultPlaceholder show searchText={text} />
        ) : (
          <Placeholder
            iconName="search"
            title={translate('MONITORING_DASHBOARDS.MANAGE_AGENTS.NO_AGENTS_AVAILABLE')}
          />
        )}
      </PickList>
    </>
  );
}
