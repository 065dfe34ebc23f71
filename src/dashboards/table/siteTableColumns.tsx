import { StateLink } from '@/components/StateLink';
import { StatusCell } from '@/kit/table/cells/StatusCell';
import type { Column } from '@/kit/table/column';
import { fromNow, momentText } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { MonitoredSite } from './monitoredRow';
import { translate } from './table.texts';

type Declared = Omit<Column<MonitoredSite>, 'id' | 'title'>;

const stateOf = ({ status }: MonitoredSite) =>
  translate(status.value === 'ONLINE' ? 'MONITORING_TABLE.ONLINE' : 'MONITORING_TABLE.OFFLINE');

/** What a table tells of sites without any sensor. */
export const siteTableColumns: Readonly<Record<string, Declared>> = {
  displayName: {
    value: ({ display_name }) => display_name,
    cell: ({ id, display_name }) => (
      <StateLink to="app.agent" params={{ agentId: id }} className="tvx-row-name">
        {display_name}
      </StateLink>
    ),
    filter: 'text',
    width: 200,
  },
  status: {
    value: stateOf,
    cell: (site) => <SiteState site={site} />,
    filter: 'choice',
    width: 140,
    export: (site) => {
      const { last_change } = site.status;
      if (!last_change) return translate('MONITORING_TABLE.NOT_AVAILABLE');
      const timezone = inject('agentService').getAgent(site.id)?.timezone;
      return translate('MONITORING_TABLE.SINCE', {
        state: stateOf(site),
        time: momentText(last_change, timezone),
      });
    },
  },
};

function SiteState({ site }: { site: MonitoredSite }) {
  const { value, last_change } = site.status;
  const since = useLive(() => fromNow(last_change, { withoutSuffix: true }));
  const isOnline = value === 'ONLINE';
  return (
    <StatusCell
      isOnline={isOnline}
      label={[stateOf(site), !isOnline && since].filter(Boolean).join(' ')}
    />
  );
}
