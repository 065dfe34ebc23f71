/*
 * Asks for a text in a form with one field and hands it to onChoose when submitted. Whether it is
 * open and how it closes come from the props of the layer that opened it.
 */
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { translate as translateKit } from '@/kit/kit.texts';
import type { OpenedProps } from '@/kit/layers/layerList';
import { translate } from './reports.texts';

interface NameFilterPopupProps extends OpenedProps {
  title: string;
  value: string;
  /**
   * Gets the text without outer spaces. A field with nothing but spaces arrives as an empty
   * string, which the popup does not hold back.
   */
  onChoose: (text: string) => void;
}

/** An empty text changes nothing. */
export function NameFilterPopup({
  title,
  value,
  onChoose,
  show,
  onCloseClick,
}: NameFilterPopupProps) {
  const { values, field } = useFormValues({ name: value });
  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      title={title}
      submitText={translateKit('DONE')}
      onSubmit={async () => onChoose(values.name.trim())}
      failed="ERROR"
    >
      <Field label={translate('CUSTOM_REPORTS.DEVICE_NAME_CONTAINS')} {...field('name')}>
        {(control) => (
          <Input autoFocus placeholder={translate('CUSTOM_REPORTS.SEARCH')} {...control} />
        )}
      </Field>
    </FormPopup>
  );
}
