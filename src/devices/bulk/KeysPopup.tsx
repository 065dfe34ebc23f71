/*
 * Asks for a purpose, a user name and a password, and hands them to onSave on submit. The form
 * holds all three as one set of values; the purpose is split off again because onSave takes it
 * separately. The popup does not send anything to devices itself, and its failure text is fixed.
 */
import type { Credentials } from '@/domain/devices/unlockDevice';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { PasswordInput } from '@/kit/form/PasswordInput';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Select } from '@/kit/select/Select';
import { translate as translateAccess } from '../access/access.texts';
import { purposeWords } from '../access/purposes';
import { translate } from './bulk.texts';

interface KeysPopupProps extends OpenedProps {
  /**
   * The first one is chosen at the start. An empty list leaves the purpose as an empty text and
   * the choice without items.
   */
  purposes: readonly string[];
  /**
   * Only shown in the subtitle; which devices get the credentials is up to onSave.
   */
  count: number;
  onSave: (purpose: string, credentials: Credentials) => Promise<unknown>;
}

/** One user and password for what all selected devices have. */
export function KeysPopup({ purposes, count, onSave, show, onCloseClick }: KeysPopupProps) {
  const { values, field } = useFormValues({
    purpose: purposes[0] ?? '',
    username: '',
    password: '',
  });
  // What is left after taking out the purpose is exactly username and password, the credentials
  // for onSave. A further field in the form would end up in them too. Neither is trimmed here.
  const { purpose, ...credentials } = values;
  // The item keeps the raw purpose as its value and shows its name, so onSave gets back one of the
  // given purposes.
  const items = purposes.map((value) => ({ value, title: purposeWords(value).name }));
  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      icon="key"
      title={translate('EDIT_COLUMN.SET_KEYS')}
      subTitle={translate('EDIT_COLUMN.DEVICES', { count })}
      submitText={translate('APPLY')}
      onSubmit={() => onSave(purpose, credentials)}
      failed="EDIT_COLUMN.KEYS_NOT_SENT"
    >
      <Field
        label={translate('EDIT_COLUMN.OPENS')}
        hint={purposeWords(purpose).description}
        {...field('purpose')}
      >
        {(control) => <Select {...control} groups={[{ key: 'purposes', items }]} />}
      </Field>
      <Field label={translateAccess('DEVICE.UNLOCK.USER_NAME')} required {...field('username')}>
        {(control) => <Input {...control} autoComplete="off" autoFocus />}
      </Field>
      <Field label={translateAccess('DEVICE.UNLOCK.PASSWORD')} required {...field('password')}>
        {(control) => <PasswordInput {...control} />}
      </Field>
    </FormPopup>
  );
}
