import { renewAnswers } from '@/api/sessionAnswers';
import { write } from '@/api/write';
import { componentFlows } from '@/components/componentFlows';
import type { usePopupManager } from '@/kit/layers/PopupProvider';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { inject } from '@/platform/injector';
import { dashboardsWithTables } from '@/requests/dashboards/dashboards';
import type { WidgetColumn } from '@/requests/dashboards/widgetRecord';
import type { ChosenFilter } from '../choose/chosenFilter';
import { ColumnsStep } from './ColumnsStep';
import { translate } from './create.texts';
import { createTable } from './createTable';
import { NameStep } from './NameStep';
import { RowsStep } from './RowsStep';
import type { StepName } from './StepModal';
import type { TableKind } from './tableKind';

interface Answers {
  selectedColumns?: WidgetColumn[];
  customFilter?: ChosenFilter;
  selectedTableName?: string;
}

const STEPS = { COLUMNS: ColumnsStep, ROWS: RowsStep, NAME: NameStep };
const USUAL: readonly StepName[] = ['COLUMNS', 'ROWS', 'NAME'];
/** Which values there are depends on the devices. */
const DEVICES_FIRST: readonly StepName[] = ['ROWS', 'COLUMNS', 'NAME'];

/** Leads from a card of the catalogue to a new table. Whoever leaves on the way has created nothing. */
export async function startCreation(
  manager: Pick<ReturnType<typeof usePopupManager>, 'open'>,
  dashboardId: number,
  kind: TableKind,
): Promise<void> {
  const steps = kind.configuration.type === 'CUSTOM_OID' ? DEVICES_FIRST : USUAL;
  const {
    selectedColumns: columns,
    customFilter: filter,
    selectedTableName: name,
  }: Answers = await componentFlows(
    manager,
    steps.map((step) => ({ Component: STEPS[step], props: { kind, steps } })),
  );
  if (!columns || !filter || !name) return;
  // The table shows only when it is there: without a word people would create another.
  const { showLoader, hideLoader } = inject('globalLoaderService');
  showLoader(translate('MONITORING_DASHBOARDS.CREATION.CREATING'), false);
  const isComplete = await write(
    () => createTable({ dashboardId, kind, name, columns, filter }),
    { failed: 'MONITORING_DASHBOARDS.CREATION.NOT_CREATED' },
    (title, subTitle) => void tvxPopup.alert({ type: 'negative', title, subTitle }),
  );
  hideLoader();
  // As far as it came, it is there.
  if (!isComplete) renewAnswers(dashboardsWithTables);
}
