/*
 * Asks for a description and a label for a function whose name is already settled. The name is
 * shown in a disabled field and stays out of the form state; it joins the typed texts only on
 * submit. The form counts as ready once both texts hold more than blanks, and `onAdd` then does
 * the actual work.
 */
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { translate } from '../../scripts.texts';

/**
 * Applies to the label alone; the description gets no limit here.
 */
const LONGEST_LABEL = 20;

interface CreateActionPopupProps extends OpenedProps {
  /** What the function will be called in the code. */
  name: string;
  /**
   * The texts arrive as they were typed: trimming only decides whether the form is ready, so '
   * Reboot ' keeps its blanks.
   */
  onAdd: (action: { name: string; documentation: string; label: string }) => Promise<unknown>;
}

/** Writes a new function into the code, which people then fill. */
export function CreateActionPopup({ name, onAdd, show, onCloseClick }: CreateActionPopupProps) {
  // Holds just what can be edited. Because `name` is added beside these values on submit, a form
  // field called `name` would override it.
  const { values, field } = useFormValues({ documentation: '', label: '' });
  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      title={translate('ADD_CUSTOM_ACTION')}
      subTitle={translate('ADD_ACTION_POPUP_SUBTITLE')}
      submitText={translate('KIT.ADD')}
      submitTestId="add-action-popup-button"
      isReady={values.documentation.trim() !== '' && values.label.trim() !== ''}
      onSubmit={() => onAdd({ name, ...values })}
      failed="SCRIPTS.ACTION_NOT_ADDED"
    >
      <Field label={translate('NAME')} disabled value={name} onChange={() => {}}>
        {(control) => <Input {...control} />}
      </Field>
      <Field label={translate('SCRIPTS.DESCRIPTION')} required {...field('documentation')}>
        {(control) => <Input autoFocus data-testid="action-documentation" {...control} />}
      </Field>
      <Field
        label={translate('CUSTOM_DRIVERS.ACTION_LABEL_PLACEHOLDER')}
        required
        maxLength={LONGEST_LABEL}
        {...field('label')}
      >
        {(control) => <Input data-testid="action-label" {...control} />}
      </Field>
    </FormPopup>
  );
}
