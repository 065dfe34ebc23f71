import { inject } from '@/platform/injector';
import type { FilteredEntity } from '@/requests/search/customFilters';
import { deviceColumns } from '../devices/deviceColumns';
import type { ColumnRule } from '../searchColumn';
import { siteColumns } from '../sites/siteColumns';

/** All columns that a saved filter of sites or of devices can speak of, whoever sees them in the tables. */
export const columnsOf = (entity: FilteredEntity): readonly (ColumnRule & { id: string })[] =>
  entity === 'AGENT'
    ? siteColumns({ isCorporate: inject('userService').getUser().isCorporate() })
    : deviceColumns;
