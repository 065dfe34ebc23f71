/*
 * Renames an organization in a form with a single field. The field starts with the current name;
 * the trimmed input goes to `useTakenName`, whose `problem` is shown at the field and keeps the
 * form from being ready. On submit, `sendChanges` gets one function that shapes the form into what
 * is stored and another that sends the changes through `updateOrganization`.
 */
import type { Organization } from '@/domain/organizations/organizationTable';
import { updateOrganization } from '@/domain/organizations/organizationWrites';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { translate as translateKit } from '@/kit/kit.texts';
import type { OpenedProps } from '@/kit/layers/layerList';
import { translate } from './organizations.texts';
import { useTakenName } from './useTakenName';

interface EditOrganizationNamePopupProps extends OpenedProps {
  organization: Organization;
}

export function EditOrganizationNamePopup({
  organization,
  show,
  onCloseClick,
}: EditOrganizationNamePopupProps) {
  // The name is trimmed again in `onSubmit`, because `values` holds the input as typed, with any
  // spaces around it.
  const { values, field, sendChanges } = useFormValues({ name: organization.name });
  // A name made of spaces becomes empty here, and `isReady` turns it down.
  const name = values.name.trim();
  const { problem, explains } = useTakenName(name);
  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      icon="edit"
      title={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.EDIT_NAME')}
      submitText={translateKit('KIT.SAVE')}
      onSubmit={() =>
        sendChanges(
          (form) => ({ name: form.name.trim() }),
          (changes, compare) => updateOrganization(organization.id, changes, compare),
        )
      }
      failed="INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.NOT_RENAMED"
      explains={explains}
      isReady={name !== '' && !problem}
    >
      <Field
        label={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.NAME')}
        required
        problem={problem}
        {...field('name')}
      >
        {(control) => <Input autoFocus autoComplete="off" {...control} />}
      </Field>
    </FormPopup>
  );
}
