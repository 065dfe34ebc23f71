import type { ReactNode } from 'react';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { RadioGroup, type RadioOption } from '@/kit/form/RadioGroup';
import { useFormValues } from '@/kit/form/useFormValues';
import type { OpenedProps } from '@/kit/layers/layerList';
import { openLayer } from '@/kit/layers/openLayer';
import { translate } from '../panels.texts';

interface Choice {
  title: string;
  /** What it is about. */
  label: string;
  options: readonly RadioOption[];
  /** The `name` of the radio buttons. */
  name?: string;
  /** What the device does now. */
  value: string | undefined;
  note?: ReactNode;
  onChoose: (value: string) => Promise<unknown>;
}

/** Offers what a device can be set to; it closes once the device has taken it. */
export function openChoice(choice: Choice): void {
  openLayer(ChoicePopup, choice);
}

function ChoicePopup({
  title,
  label,
  options,
  name,
  note,
  onChoose,
  ...layer
}: Choice & OpenedProps) {
  const { values, field } = useFormValues({ chosen: layer.value ?? '' });
  return (
    <FormPopup
      open={layer.show}
      onClose={() => layer.onCloseClick()}
      title={title}
      submitText={translate('APPLY')}
      isReady={values.chosen !== ''}
      onSubmit={() => onChoose(values.chosen)}
      failed="PANELS.NOT_CHANGED"
    >
      <Field label={label} {...field('chosen')}>
        {(control) => <RadioGroup options={options} name={name} {...control} />}
      </Field>
      {note}
    </FormPopup>
  );
}
