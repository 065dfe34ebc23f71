/*
 * Wraps the person fields in a form whose cancel button leads back to the step before, while the
 * values stay with the caller.
 */
import { Form, type FormProps } from '@/kit/form/Form';
import type { useFormValues } from '@/kit/form/useFormValues';
import { PersonFields } from './PersonFields';
import type { PersonForm } from './personForm';
import { translate } from './signUp.texts';

interface PersonStepProps
  extends Pick<ReturnType<typeof useFormValues<PersonForm>>, 'values' | 'field'>,
    Pick<FormProps, 'onSubmit' | 'explains'> {
  onBack: () => void;
}

/**
 * What is left in the rest object is onSubmit and explains, which go to the form untouched.
 */
export function PersonStep({ values, field, onBack, ...form }: PersonStepProps) {
  return (
    <Form
      {...form}
      submitText={translate('SIGNUP.CREATE')}
      cancelText={translate('SIGNUP.BACK')}
      failed="SIGNUP.NOT_CREATED"
      onCancel={onBack}
    >
      <PersonFields values={values} field={field} autoFocus />
    </Form>
  );
}
