/*
 * Opens a popup with one text field and gives what was typed to the onSave of the caller. There
 * are two ways to save: submitting sends the trimmed text through sendChanges, and the optional
 * emptying button sends an empty text through a write of its own. Both use the same onSave and the
 * same words for a failure. The button closes the popup only after its write went through.
 */
import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { PasswordInput } from '@/kit/form/PasswordInput';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { openLayer } from '@/kit/layers/openLayer';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';
import { translate } from './bulk.texts';
import type { ColumnValue } from './columnValue';

export interface Emptying {
  text: string;
  /**
   * Drawn to the left of the text on the button.
   */
  iconName: IconName;
  /** What the selection has is gone then; nobody finds it again. */
  isDeletion?: boolean;
}

export interface EditFieldOptions {
  title: string;
  subTitle?: string;
  label: string;
  /** What the selection has now; where it differs the field begins empty. */
  value: ColumnValue;
  /**
   * A secret is never put into the field; the password input is only told whether the whole
   * selection shares a stored one.
   */
  isSecret?: boolean;
  inputMode?: 'email' | undefined;
  /**
   * Gets the trimmed text on each render and gives back the problem in words, or undefined if
   * there is none.
   */
  problemOf?: ((text: string) => string | undefined) | undefined;
  /** What an emptied field means, as an action of its own: nobody empties hundreds by mistake. */
  emptying?: Emptying | undefined;
  /** What did not happen, in words. */
  failed: TextKey;
  /**
   * Gets an empty text when the emptying button is pressed, so it must be able to deal with one
   * wherever emptying is given.
   */
  onSave: (value: string) => Promise<unknown>;
}

/** Asks for one value for the whole selection. */
export const editField = (options: EditFieldOptions) => openLayer(EditFieldPopup, options);

function EditFieldPopup({
  title,
  subTitle,
  label,
  value,
  isSecret = false,
  inputMode,
  problemOf,
  emptying,
  failed,
  onSave,
  show,
  onCloseClick,
}: EditFieldOptions & OpenedProps) {
  // The label of a value that is not unique is a word such as "Several values" and must not be
  // saved as if it were a name. So { label: 'Attic', unique: true } begins with "Attic", and {
  // label: 'Several values', unique: false } begins empty.
  const { field, sendChanges } = useFormValues({
    text: value.unique && !isSecret ? value.label : '',
  });
  // Kept apart from the submit, so that the button can show its own loading state and skip the
  // required field.
  const empty = useWrite(() => onSave(''), { failed });

  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      icon="edit"
      title={title}
      subTitle={subTitle}
      submitText={translate('APPLY')}
      onSubmit={() => sendChanges(trimmed, ({ text = '' }) => onSave(text))}
      failed={failed}
    >
      <Field
        label={label}
        required
        problem={problemOf?.(field('text').value.trim())}
        {...field('text')}
      >
        {(control) =>
          isSecret ? (
            <PasswordInput autoFocus isStored={value.unique} {...control} />
          ) : (
            <Input autoFocus inputMode={inputMode} {...control} />
          )
        }
      </Field>
      {emptying && (
        <Button
          type="option"
          variant={emptying.isDeletion ? 'negative' : 'neutral'}
          leftIcon={<SvgIcon iconName={emptying.iconName} size={1} />}
          loading={empty.isBusy}
          onClick={async () => (await empty.run()) && onCloseClick()}
        >
          {emptying.text}
        </Button>
      )}
    </FormPopup>
  );
}

/**
 * Prepares the values for sendChanges: "  Attic " is saved as "Attic".
 */
const trimmed = ({ text }: { text: string }) => ({ text: text.trim() });
