/*
 * Asks for the name of the new table and then creates it from what the earlier steps gathered.
 * Creating and filling are two stages: the form waits for the first, while the second goes on
 * after the step has closed.
 */
import { useState } from 'react';
import { Field } from '@/kit/form/Field';
import { Form } from '@/kit/form/Form';
import { Input } from '@/kit/Input';
import type { WidgetColumn } from '@/requests/dashboards/widgetRecord';
import type { ChosenFilter } from '../choose/chosenFilter';
import { translate } from './create.texts';
import { createTable, fillTable } from './createTable';
import { StepModal, type StepOfTable } from './StepModal';

interface NameStepProps extends StepOfTable {
  dashboardId: number;
  /** From the steps before. */
  selectedColumns: readonly WidgetColumn[];
  /**
   * Required here, unlike in the steps before: the table can't be filled without columns and a
   * filter.
   */
  customFilter: ChosenFilter;
  show: boolean;
  onCloseClick(answer: { selectedTableName: string } | 'BACK'): void;
}

/**
 * The last step. Whoever closes it goes back, so that all that was chosen isn't lost with one press. It
 * stays until there is a table.
 */
export function NameStep({
  dashboardId,
  selectedColumns: columns,
  customFilter: filter,
  show,
  onCloseClick,
  ...step
}: NameStepProps) {
  // The name of the kind is proposed, so the form can be sent without typing.
  const [name, setName] = useState(step.kind.name);
  const back = () => onCloseClick('BACK');
  return (
    <StepModal {...step} step="NAME" show={show} onCloseClick={back} heightFitContent>
      <Form
        submitText={translate('MONITORING_DASHBOARDS.CREATION.CREATE')}
        isReady={name !== ''}
        onSubmit={async () => {
          // A rejection here reaches the form before `fillTable` is called, so nothing gets filled
          // without a table.
          const table = await createTable(dashboardId, step.kind, name);
          // Not awaited, because the table exists by now and a refused column or filter must not
          // look like a failed creation. `fillTable` tells people about those itself.
          void fillTable(dashboardId, table, { columns, filter });
        }}
        onSaved={() => onCloseClick({ selectedTableName: name })}
        failed="MONITORING_DASHBOARDS.CREATION.NOT_CREATED"
        onCancel={back}
        cancelText={translate('MONITORING_DASHBOARDS.CREATION.BACK')}
      >
        <Field
          label={translate('MONITORING_DASHBOARDS.DASHBOARDS.EDIT_NAME')}
          // Blanks are a name, too.
          problem={name === '' ? translate('KIT.REQUIRED') : undefined}
          maxLength={255}
          value={name}
          onChange={setName}
        >
          {(control) => <Input autoFocus autoComplete="off" {...control} />}
        </Field>
      </Form>
    </StepModal>
  );
}
