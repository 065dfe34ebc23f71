/*
 * Creates an organization from a name and an optional external reference, then leads on to
 * choosing its sites. `useTakenName` watches the trimmed name, and its `problem` both shows at the
 * field and blocks the submit button. After the server has answered, `create` puts the new row
 * into the searched lists itself and opens `AssociateSitesPopup`.
 */
import { changeAnswers } from '@/api/sessionAnswers';
import { createOrganization } from '@/domain/organizations/organizationWrites';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { translate as translateKit } from '@/kit/kit.texts';
import type { OpenedProps } from '@/kit/layers/layerList';
import { openLayer } from '@/kit/layers/openLayer';
import { useLifetime } from '@/platform/lifetime';
import { track } from '@/platform/track';
import { AssociateSitesPopup } from './AssociateSitesPopup';
import { organizationCounters, searchedOrganizations } from './organizationQueries';
import { translate } from './organizations.texts';
import { useTakenName } from './useTakenName';

/** The new organization comes first in the table; then its sites can be chosen. */
export function CreateOrganizationPopup({ show, onCloseClick }: OpenedProps) {
  const popup = useLifetime();
  const { values, field } = useFormValues({ name: '', externalReference: '' });
  // The trimmed name is what is checked, sent and tested for being empty, so spaces alone do not
  // count as a name.
  const name = values.name.trim();
  const { problem, explains } = useTakenName(name);

  // The order matters: the row needs the id from the server, and the table and the tracking come
  // before the check for a cancelled popup, since the organization exists by then either way. If
  // creating throws, none of the later steps run.
  async function create() {
    const organization = await createOrganization(name, values.externalReference.trim());
    changeAnswers(searchedOrganizations, ({ rows, count }) => {
      // On a slow line the list may know it before this answer comes.
      const others = rows.filter(({ id }) => id !== organization.id);
      // The last two terms take back the one that was added if the row was already there. With 3
      // rows of 10 and a new id, the count is 10 + 1 + 3 - 3 = 11; if the id was among the 3, it
      // is 10 + 1 + 2 - 3 = 10.
      return { rows: [organization, ...others], count: count + 1 + others.length - rows.length };
    });
    track('INVENTORY_DASHBOARD_ORGANIZATIONS_ORG_CREATED');
    // Whoever has cancelled meanwhile is at something else.
    if (popup.aborted) return;
    openLayer(AssociateSitesPopup, { organization, cancelText: translate('I_LL_DO_IT_LATER') });
  }

  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      title={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.CREATE_ORGANIZATION')}
      submitText={translateKit('KIT.ADD')}
      onSubmit={create}
      failed="INVENTORY_DASHBOARD.ORGANIZATIONS.NOT_CREATED"
      renews={[organizationCounters]}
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
      <Field
        label={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.EXTERNAL_REFERENCE')}
        hint={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.EXTERNAL_REFERENCE_HINT')}
        {...field('externalReference')}
      >
        {(control) => <Input autoComplete="off" {...control} />}
      </Field>
    </FormPopup>
  );
}
