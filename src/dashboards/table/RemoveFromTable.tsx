import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import { changePicked } from '../choose/changeRows';
import { deviceRows } from './deviceRows';
import { isDevice, type MonitoredRow } from './monitoredRow';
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
      return changePicked(filterId, (ids) => ids.filter((id) => !gone.has(id)));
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
