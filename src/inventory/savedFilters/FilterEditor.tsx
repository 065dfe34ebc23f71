import { useState } from 'react';
import { Field } from '@/kit/form/Field';
import { Form } from '@/kit/form/Form';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import type { CustomFilter } from '@/requests/search/customFilters';
import { DeleteFilterButton } from './DeleteFilterButton';
import { type RuleGroups, updateField } from './editedRule';
import { type DraftField, FilterFields } from './FilterFields';
import { FilterUsage } from './FilterUsage';
import { createCustomFilter, updateCustomFilter } from './saveCustomFilter';
import { translate } from './savedFilters.texts';

export const LONGEST_NAME = 255;

interface FilterEditorProps extends OpenedProps {
  /** Without an id it is a new one. */
  customFilter: Pick<CustomFilter, 'entity_name'> & Partial<CustomFilter>;
  onSaved?: (filter: CustomFilter) => void;
}

/** Names a selection of sites or of devices, and builds it field by field. Open it with `openLayer`. */
export function FilterEditor({ show, onCloseClick, customFilter, onSaved }: FilterEditorProps) {
  const { id, entity_name, rule_filter } = customFilter;
  const [openedName, setOpenedName] = useState(customFilter.name);
  const { values, field, compare } = useFormValues({ name: customFilter.name ?? '' });
  const { name } = values;
  const [groups, setGroups] = useState<RuleGroups>(rule_filter?.fields ?? []);
  // Whoever saves means the field that is open, too.
  const [openField, setOpenField] = useState<DraftField>();
  const wanted = openField ? updateField(groups, openField.ruleFields, openField.next) : groups;
  const close = () => onCloseClick();

  async function save() {
    const draft = {
      entity_name,
      name: name.trim(),
      rule_filter: { ...rule_filter, fields: [...wanted] },
    };
    const saved = await (id === undefined
      ? createCustomFilter(draft)
      : updateCustomFilter(id, { ...customFilter, name: openedName }, draft, (stored) => {
          // Whoever types the former name again then means it.
          setOpenedName(undefined);
          compare({ name: stored }, { name: draft.name });
        }));
    onSaved?.(saved);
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
        isReady={name.trim() !== '' && (wanted.length > 0 || Boolean(rule_filter?.text_match))}
        onSubmit={save}
        failed="CUSTOM_FILTERS.CONFIGURATOR.NOT_SAVED"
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
          <FilterFields
            entity={entity_name}
            value={groups}
            onChange={setGroups}
            onDraft={setOpenField}
          />
        </section>
        {id !== undefined && <FilterUsage filter={{ id, name }} />}
      </Form>
    </Modal>
  );
}
