/*
 * Asks for the name of a backup in a popup and hands it to the caller's onSubmit. What is done
 * with the name is up to the caller, who also sets the text of the submit button.
 */
import type { WriteOptions } from '@/api/write';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { translate } from './backups.texts';

/**
 * Props that NamePopup doesn't take out by name, such as the failed title from backUpNow, go on to
 * FormPopup.
 */
interface NamePopupProps extends OpenedProps, WriteOptions {
  name: string;
  submitText: string;
  /**
   * With compare the caller can tell the form which name is stored by now; backUpNow leaves it
   * out.
   */
  onSubmit: (name: string, compare: (stored: string) => void) => Promise<unknown>;
}

/** How a backup is called, so that people find it again. */
export function NamePopup({
  name,
  submitText,
  onSubmit,
  show,
  onCloseClick,
  ...write
}: NamePopupProps) {
  // The name passed in is just the starting value. A name of nothing but spaces counts as empty
  // and shows the problem text.
  const { values, field, compare } = useFormValues({ name });
  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      icon="edit"
      title={translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.NAME_THIS_CONFIGURATION')}
      submitText={submitText}
      onSubmit={() => onSubmit(values.name, (stored) => compare({ name: stored }))}
      {...write}
    >
      <Field
        label={translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.NAME')}
        required
        problem={
          values.name.trim()
            ? undefined
            : translate(
                'DEVICE.DETAILS.CONFIGURATION_MANAGER.BACKUP_CONFIGURATION.EMPTY_LABEL_ERROR',
              )
        }
        {...field('name')}
      >
        {(control) => <Input {...control} name="label" data-testid="backup-label" />}
      </Field>
    </FormPopup>
  );
}
