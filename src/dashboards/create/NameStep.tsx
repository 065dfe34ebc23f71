import { useState } from 'react';
import { Field } from '@/kit/form/Field';
import { Form } from '@/kit/form/Form';
import { Input } from '@/kit/Input';
import { translate } from './create.texts';
import { StepModal, type StepOfTable } from './StepModal';

interface NameStepProps extends StepOfTable {
  show: boolean;
  onCloseClick(answer: { selectedTableName: string } | 'BACK'): void;
}

/** The last step. Whoever closes it goes back, so that all that was chosen isn't lost with one press. */
export function NameStep({ show, onCloseClick, ...step }: NameStepProps) {
  const [name, setName] = useState(step.kind.name);
  const back = () => onCloseClick('BACK');
  return (
    <StepModal {...step} step="NAME" show={show} onCloseClick={back} heightFitContent>
      <Form
        submitText={translate('MONITORING_DASHBOARDS.CREATION.CREATE')}
        isReady={name !== ''}
        onSubmit={async () => onCloseClick({ selectedTableName: name })}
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
