import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { openLayers } from '@/kit/layers/openLayer';
import { useLifetime } from '@/platform/lifetime';
import { useNameRefusal } from '../nameRefusal';
import { openScript } from '../openScript';
import { scripts } from '../scriptQuestions';
import { translate } from '../scripts.texts';
import { createScript } from '../scriptWrites';

export const LONGEST_NAME = 127;

/** Names a new script, and leads to its code. */
export function CreateScriptPopup({ show, onCloseClick }: OpenedProps) {
  const popup = useLifetime();
  const { values, field } = useFormValues({ name: '', description: '' });
  const { refusal, explains } = useNameRefusal(
    values.name,
    'SCRIPTED_INTEGRATIONS.INVALID_DRIVER_NAME',
  );

  async function create() {
    const { name, description } = values;
    const driver = { name, description: description.trim() };
    const { id } = await createScript(driver);
    // Whoever has cancelled meanwhile is at something else.
    if (popup.aborted) return;
    // It may stand over the ready-made ones.
    openLayers.closeOnPage();
    openScript(id);
  }

  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      title={translate('SCRIPTED_INTEGRATIONS.CREATE.NEW_SCRIPT')}
      submitText={translate('SCRIPTS.CREATE')}
      submitTestId="create-driver"
      onSubmit={create}
      failed="SCRIPTS.NOT_CREATED"
      explains={explains}
      renews={[scripts]}
    >
      <Field
        label={translate('SCRIPTED_INTEGRATIONS.CREATE.SCRIPT_NAME_LABEL')}
        required
        refusal={refusal}
        {...field('name')}
      >
        {(control) => (
          <Input autoFocus data-testid="driverName" {...control} maxLength={LONGEST_NAME} />
        )}
      </Field>
      <Field
        label={translate('SCRIPTED_INTEGRATIONS.CREATE.SCRIPT_DESCRIPTION_LABEL')}
        {...field('description')}
      >
        {(control) => <Input data-testid="driverDescription" {...control} />}
      </Field>
    </FormPopup>
  );
}
