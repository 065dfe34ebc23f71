import { track } from '@/platform/track';
import { translate } from '../sites.texts';
import { StatusFilterButton } from './StatusFilterButton';
import { type StatusCounters, type StatusId, statusOptions } from './statusOptions';
import './AgentStatusFilter.css';

interface AgentStatusFilterProps {
  /** Undefined until the sites were counted. */
  counters: StatusCounters | undefined;
  /** What the list shows. */
  filtersStatus: readonly StatusId[];
  onClick: (status: StatusId) => void;
}

/** How many sites are well and how many are not; each figure is a filter. */
export function AgentStatusFilter({ counters, filtersStatus, onClick }: AgentStatusFilterProps) {
  return (
    <fieldset
      className="tvx-status-filter"
      data-testid="agentStatusFilter"
      aria-label={translate('SHOW')}
    >
      {statusOptions.map(({ id, color }) => (
        <StatusFilterButton
          key={id}
          status={id}
          color={color}
          count={counters?.[id]}
          isActive={filtersStatus.includes(id)}
          onClick={() => {
            track('OVERVIEW_FILTERS_CLICK');
            onClick(id);
          }}
        />
      ))}
    </fieldset>
  );
}
