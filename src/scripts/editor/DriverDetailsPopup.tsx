/*
 * Lets somebody rename a script, describe it or delete it. `useFormValues` holds the two fields
 * and counts the changes, `FormPopup` sends them through `updateScript`, and the list of scripts
 * and this script's details are named as what has to be renewed. Deleting takes its own path
 * through `confirmDeletion` and closes the popup only when the script is gone.
 */
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import type { CustomDriver } from '@/requests/scripts/scriptRecords';
import { LONGEST_NAME } from '../library/CreateScriptPopup';
import { useNameRefusal } from '../nameRefusal';
import { scriptDetails, scripts } from '../scriptQuestions';
import { translate } from '../scripts.texts';
import { updateScript } from '../scriptWrites';
import { confirmDeletion } from './confirmDeletion';
import { DeleteButton } from './DeleteButton';

interface DriverDetailsPopupProps extends OpenedProps {
  driver: CustomDriver;
}

/** The name and the description of a script, and the way to delete it. */
export function DriverDetailsPopup({ driver, show, onCloseClick }: DriverDetailsPopupProps) {
  // A missing description becomes an empty text here, and again in the callback given to
  // `updateScript`. The two must stay alike, or null on one side and '' on the other would count
  // as a difference.
  const { values, field, changeCount, sendChanges } = useFormValues({
    name: driver.name,
    description: driver.description ?? '',
  });
  // Follows the name as it is typed: `refusal` goes to the name field, and `explains` goes to the
  // popup for a save that fails.
  const { refusal, explains } = useNameRefusal(values.name, 'CUSTOM_DRIVERS.INVALID_DRIVER_NAME');
  // Saving needs a change and a name that is more than spaces: "  " keeps the form from being
  // ready, while an emptied description is fine.
  return (
    <FormPopup
      data-testid="driver-details-popup"
      open={show}
      onClose={() => onCloseClick()}
      title={translate('SCRIPTS.EDIT_DETAILS')}
      submitText={translate('KIT.SAVE')}
      submitTestId="save-driver"
      isReady={changeCount > 0 && values.name.trim() !== ''}
      onSubmit={() =>
        sendChanges(
          (form) => form,
          (changes, compare) =>
            updateScript(driver.id, changes, ({ name, description }) =>
              compare({ name, description: description ?? '' }),
            ),
        )
      }
      failed="SCRIPTS.NOT_SAVED"
      explains={explains}
      renews={[scripts, scriptDetails(driver.id)]}
      remove={
        <DeleteButton
          data-testid="delete-driver-btn"
          onDelete={() => confirmDeletion(driver)}
          onGone={() => onCloseClick()}
        >
          {translate('CUSTOM_DRIVERS.DELETE_SCRIPT')}
        </DeleteButton>
      }
    >
      <Field label={translate('NAME')} required refusal={refusal} {...field('name')}>
        {(control) => (
          <Input autoFocus data-testid="driver-name" {...control} maxLength={LONGEST_NAME} />
        )}
      </Field>
      <Field label={translate('SCRIPTS.DESCRIPTION')} {...field('description')}>
        {(control) => <Input data-testid="driver-description" {...control} />}
      </Field>
    </FormPopup>
  );
}
