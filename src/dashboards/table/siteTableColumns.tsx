/*
 * Describes how the name and the status of a site are shown, filtered and exported in a table,
 * straight from the row and without looking up a sensor value.
 */
import { SiteNameCell } from '@/inventory/sites/SiteNameCell';
import { SiteStatusCell } from '@/inventory/sites/SiteStatusCell';
import type { Column } from '@/kit/table/column';
import { momentText } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { filterOf } from './filterOf';
import type { MonitoredSite } from './monitoredRow';
import { translate } from './table.texts';

type Declared = Omit<Column<MonitoredSite>, 'id' | 'title'>;

/**
 * Whatever is not ONLINE counts as offline. The translated word is itself the value of the column,
 * so the filter has to offer exactly the same words.
 */
const stateOf = ({ status }: MonitoredSite) =>
  translate(status.value === 'ONLINE' ? 'MONITORING_TABLE.ONLINE' : 'MONITORING_TABLE.OFFLINE');

/** What a table tells of sites without any sensor. */
export const siteTableColumns: Readonly<Record<string, Declared>> = {
  displayName: {
    value: ({ display_name }) => display_name,
    cell: (site) => <SiteNameCell site={site} />,
    filter: 'text',
    width: 200,
  },
  status: {
    value: stateOf,
    cell: (site) => <SiteStatusCell site={site} />,
    filter: filterOf(translate('MONITORING_TABLE.ONLINE'), translate('MONITORING_TABLE.OFFLINE')),
    width: 155,
    export: (site) => {
      const { last_change } = site.status;
      // Without a moment of change the export leaves out the state as well.
      if (!last_change) return translate('MONITORING_TABLE.NOT_AVAILABLE');
      const timezone = inject('agentService').getAgent(site.id)?.timezone;
      return translate('MONITORING_TABLE.SINCE', {
        state: stateOf(site),
        time: momentText(last_change, timezone),
      });
    },
  },
};
