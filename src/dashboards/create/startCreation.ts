import { componentFlows } from '@/components/componentFlows';
import type { usePopupManager } from '@/kit/layers/PopupProvider';
import { ColumnsStep } from './ColumnsStep';
import { NameStep } from './NameStep';
import { RowsStep } from './RowsStep';
import type { StepName } from './StepModal';
import type { TableKind } from './tableKind';

const STEPS = { COLUMNS: ColumnsStep, ROWS: RowsStep, NAME: NameStep };
const USUAL: readonly StepName[] = ['COLUMNS', 'ROWS', 'NAME'];
/** Which values there are depends on the devices. */
const DEVICES_FIRST: readonly StepName[] = ['ROWS', 'COLUMNS', 'NAME'];

/** Leads from a card of the catalogue to a new table. Whoever leaves on the way has created nothing. */
export function startCreation(
  manager: Pick<ReturnType<typeof usePopupManager>, 'open'>,
  dashboardId: number,
  kind: TableKind,
): void {
  const steps = kind.configuration.type === 'CUSTOM_OID' ? DEVICES_FIRST : USUAL;
  void componentFlows(
    manager,
    steps.map((step) => ({ Component: STEPS[step], props: { dashboardId, kind, steps } })),
  );
}
