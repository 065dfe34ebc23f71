/*
 * Shows the form that creates a saved filter or changes an existing one. The form state holds the
 * name and the conditions; the field list reports its changes into that state, and the presence of
 * an id decides which way saving goes. An update is compared with the stored record first, so that
 * conditions changed elsewhere are shown in words before they are overwritten. The saved filter is
 * handed to the caller, and the dialog closes after a success.
 */
import { useId } from 'react';
import { Field } from '@/kit/form/Field';
import { FieldNote } from '@/kit/form/FieldNote';
import { Form } from '@/kit/form/Form';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { type CustomFilter, customFilters } from '@/requests/search/customFilters';
import type { Rule } from '@/requests/search/rule';
import { customFilterFormatter } from '../rules/customFilterFormatter';
import { useNames } from '../useNames';
import { DeleteFilterButton } from './DeleteFilterButton';
import { FilterFields } from './FilterFields';
import { FilterUsage } from './FilterUsage';
import { createCustomFilter, updateCustomFilter } from './saveCustomFilter';
import { translate } from './savedFilters.texts';

export const LONGEST_NAME = 255;

interface FilterForm {
  name: string;
  conditions: Rule['fields'];
}

/**
 * The form's conditions go out as fields, and the name loses its outer spaces.
 */
const toRecord = ({ name, conditions }: FilterForm) => ({ name: name.trim(), fields: conditions });

interface FilterEditorProps extends OpenedProps {
  /** Without an id it is a new one. */
  customFilter: Pick<CustomFilter, 'entity_name'> & Partial<CustomFilter>;
  onSaved?: ((filter: CustomFilter) => void) | undefined;
}

/** Names a selection of sites or of devices, and builds it field by field. Open it with `openLayer`. */
export function FilterEditor({ show, onCloseClick, customFilter, onSaved }: FilterEditorProps) {
  const { id, entity_name, rule_filter } = customFilter;
  const names = useNames();
  const { values, field, sendChanges } = useFormValues<FilterForm>({
    name: customFilter.name ?? '',
    conditions: rule_filter?.fields ?? [],
  });
  const { name, conditions } = values;
  // The function puts stored conditions into words for the refusal, such as "Status: Offline;
  // Vendor: Acme". A status alone comes as a label with no values, "Site: Online", so
  // filter(Boolean) keeps a second colon from following it.
  const { refusal, onChange } = field('conditions', (fields) =>
    customFilterFormatter({
      layout: 'FIELD_LABEL_WITH_VALUES_EXPANDED',
      filters: { fields },
      entity: entity_name,
      names,
    })
      .map(({ label, values }) => [label, values.join(', ')].filter(Boolean).join(': '))
      .join('; '),
  );
  const noteId = useId();
  const close = () => onCloseClick();

  async function save() {
    // A new filter has no stored record to compare with, so it is created directly from what the
    // form holds.
    if (id === undefined) {
      const created = { entity_name, name: name.trim(), rule_filter: { fields: conditions } };
      onSaved?.(await createCustomFilter(created));
    } else {
      // Only what differs from the opening values is sent: after a mere renaming the stored
      // conditions stay as they are, even if a colleague has changed them since.
      await sendChanges(toRecord, async (changes, compare) => {
        // The record as stored now is compared in the form's own shape, hence its fields under the
        // name conditions. A conflict refuses the first save; saving again goes through.
        const saved = await updateCustomFilter(id, changes, (stored) =>
          compare({ name: stored.name, conditions: stored.rule_filter.fields }),
        );
        onSaved?.(saved);
      });
    }
  }
  return (
    <Modal
      show={show}
      onCloseClick={close}
      blockDropdownClick
      heightFitContent
      title={translate('CUSTOM_FILTERS.CONFIGURATOR.MODAL_TITLE')}
      data-testid="custom-filter-configurator-modal"
    >
      <Form
        submitText={translate('CUSTOM_FILTERS.SAVE')}
        isReady={name.trim() !== '' && (conditions.length > 0 || Boolean(rule_filter?.text_match))}
        onSubmit={save}
        failed="CUSTOM_FILTERS.CONFIGURATOR.NOT_SAVED"
        renews={[customFilters]}
        onSaved={close}
        onCancel={close}
        remove={
          id !== undefined && (
            <DeleteFilterButton filter={{ id, name: customFilter.name ?? '' }} onDeleted={close} />
          )
        }
      >
        <Field
          data-testid="custom-filter-configurator-custom-filter-setup"
          label={translate('CUSTOM_FILTERS.CONFIGURATOR.SETUP_SECTION.INPUT_NAME_LABEL')}
          required
          maxLength={LONGEST_NAME}
          {...field('name')}
        >
          {(control) => <Input autoFocus autoComplete="off" {...control} />}
        </Field>
        <section>
          <h3>{translate(`CUSTOM_FILTERS.CONFIGURATOR.MATCH_ALL.${entity_name}`)}</h3>
          <FieldNote id={noteId} problem={refusal} />
          <FilterFields
            entity={entity_name}
            start={conditions}
            words={rule_filter?.text_match}
            onChange={onChange}
          />
        </section>
        {id !== undefined && <FilterUsage filter={{ id, name }} />}
      </Form>
    </Modal>
  );
}
