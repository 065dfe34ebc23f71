import type { ServedColumn } from '@/components/table/ServedTable';
import { inject } from '@/platform/injector';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { platformLabel } from '@/sites/platformLabel';
import { translate } from '../columns.texts';

/** Searches don't tell whose box it is; the list of sites does. */
const isTarvexBox = (id: number) => Boolean(inject('agentService').getAgent(id)?.isTarvexBox());

/** What people see and sort by, and saved filters know nothing of. */
export const plainSiteColumns: ServedColumn<SearchedSite>[] = [
  {
    id: 'counters.devices_online',
    title: translate('COLUMN_DEFINITIONS.AGENT.DEVICES_ONLINE.LABEL'),
    value: ({ counters }) => counters?.devices_online ?? 0,
    isFigure: true,
    width: 150,
  },
  {
    id: 'platform',
    title: translate('COLUMN_DEFINITIONS.AGENT.PLATFORM.LABEL'),
    value: ({ id, platform }) => platformLabel(platform, isTarvexBox(id)),
    width: 110,
  },
];
