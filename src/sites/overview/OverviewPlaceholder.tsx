/*
 * Shows a message in place of an empty list, chosen by the overview's status. Without any sites
 * `NoSites` takes over; for the other statuses a table supplies icon, title and hint, and a button
 * calls `onShowAll` to clear the filters.
 */
import { Button } from '@/kit/Button';
import { Placeholder } from '@/kit/Placeholder';
import type { IconName } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';
import { NoSites } from '../list/NoSites';
import { translate } from '../sites.texts';
import type { OverviewStatus } from './overviewStatus';

interface Words {
  icon: IconName;
  title: TextKey;
  hint: TextKey;
}

/**
 * The record type demands an entry for each status but `noAgents`, so a new status does not
 * compile until it has its words here.
 */
const states: Record<Exclude<OverviewStatus, 'noAgents'>, Words> = {
  noFilters: { icon: 'search', title: 'SITES.NO_FILTERS', hint: 'SITES.NO_FILTERS_HINT' },
  noProblems: { icon: 'tick-circle', title: 'SITES.NO_PROBLEMS', hint: 'SITES.OTHERS_HINT' },
  noDown: { icon: 'tick-circle', title: 'SITES.NO_DOWN', hint: 'SITES.OTHERS_HINT' },
  noIssues: { icon: 'tick-circle', title: 'SITES.NO_ISSUES', hint: 'SITES.OTHERS_HINT' },
  someProblems: { icon: 'warning', title: 'SITES.SOME_PROBLEMS', hint: 'SITES.OTHERS_HINT' },
  noMatchingAgents: { icon: 'search', title: 'SITES.NO_MATCH', hint: 'SITES.NO_MATCH_HINT' },
};

interface OverviewPlaceholderProps {
  status: OverviewStatus;
  onShowAll: () => void;
}

/** Says why the list is empty. */
export function OverviewPlaceholder({ status, onShowAll }: OverviewPlaceholderProps) {
  // Has to come first: it narrows the type so that `states[status]` has an entry, and there are no
  // filters to clear here, so `onShowAll` goes unused.
  if (status === 'noAgents') return <NoSites />;
  const { icon, title, hint } = states[status];
  return (
    <Placeholder role="status" iconName={icon} title={translate(title)} hint={translate(hint)}>
      <Button onClick={onShowAll}>{translate('SITES.CLEAR_FILTERS')}</Button>
    </Placeholder>
  );
}
