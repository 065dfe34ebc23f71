import { changeRecord } from '@/api/changeRecord';
import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import { type CustomFilter, customFiltersAPI } from '@/requests/search/customFilters';
import { isDevice, type MonitoredRow } from './monitoredRow';
import { deviceRows } from './monitoredRows';
import { translate } from './table.texts';

interface RemoveFromTableProps {
  /** Holds the devices that were picked for the table. */
  filterId: number;
  selected: readonly MonitoredRow[];
  onRemoved: () => void;
}

/** The devices stay on their sites, with their sensors. */
export function RemoveFromTable({ filterId, selected, onRemoved }: RemoveFromTableProps) {
  const removal = useWrite(
    () => {
      const gone = new Set(selected.filter(isDevice).map(({ id }) => id));
      return changeRecord(
        `custom filter ${filterId}`,
        async () => (await customFiltersAPI.loadAll({ custom_filter_ids: [filterId] }))[0],
        (filter) => withoutDevices(filter, gone),
        customFiltersAPI.updateOne,
      );
    },
    { failed: 'MONITORING_TABLE.NOT_REMOVED', renews: [deviceRows] },
  );
  return (
    <Button
      height="small"
      variant="negative"
      loading={removal.isBusy}
      onClick={async () => {
        if (await removal.run()) onRemoved();
      }}
    >
      {translate('MONITORING_TABLE.REMOVE_FROM_TABLE')}
    </Button>
  );
}

/** No filter can do without values: an id that no device has stands for an empty table. */
const NOBODY = 0;

function withoutDevices(filter: CustomFilter, gone: ReadonlySet<number>): CustomFilter {
  const fields = filter.rule_filter.fields.map((group) =>
    group.map((condition) => {
      if (condition.field !== 'id') return condition;
      const left = condition.values?.filter((id) => !gone.has(Number(id))) ?? [];
      return { ...condition, values: left.length > 0 ? left : [NOBODY] };
    }),
  );
  return { ...filter, rule_filter: { ...filter.rule_filter, fields } };
}
