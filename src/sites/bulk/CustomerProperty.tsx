/*
 * Draws one customer text of the selected sites and saves a new one for all of them. The field
 * decides the caption, the name of the property in the change and whether the input is checked as
 * a mail address. Everything else, from the window to the emptying, is the work of TypedProperty.
 */
import '@/components/forms.texts';
import type { ColumnValue } from '@/devices/bulk/columnValue';
import { TypedProperty } from '@/devices/bulk/TypedProperty';
import { isMailAddress } from '@/kit/form/isMailAddress';
import { hasText } from '@/platform/texts';
import { translate } from './bulk.texts';
import type { CustomerField } from './siteSummary';
import { useSiteEdit } from './useSiteEdit';

interface CustomerPropertyProps {
  field: CustomerField;
  value: ColumnValue | undefined;
}

/**
 * The satisfies clause makes the compiler ask for a caption as soon as CustomerField gets another
 * member, and "as const" keeps the exact keys that translate needs.
 */
const captions = {
  email: 'AGENT_SIDE_COLUMN.CUSTOMER_EMAIL',
  customer_id: 'AGENT_SIDE_COLUMN.CUSTOMER_ID',
  contract_id: 'AGENT_SIDE_COLUMN.CONTRACT_ID',
  name: 'AGENT_SIDE_COLUMN.NAME',
  last_name: 'AGENT_SIDE_COLUMN.LAST_NAME',
  phone: 'AGENT_SIDE_COLUMN.PHONE',
  mobile_phone: 'AGENT_SIDE_COLUMN.MOBILE_PHONE',
} as const satisfies Record<CustomerField, string>;

/** One text that is noted about the customers of the selected sites. */
export function CustomerProperty({ field, value }: CustomerPropertyProps) {
  const { sites, translationName = 'SITE', edit, isBusy } = useSiteEdit();
  // The word comes from the user of the column. SITE gives MANAGE.EDIT_SITE_FIELD; a word for
  // which there is no such text falls back to that same key below, so the title is never a bare
  // key.
  const title = `MANAGE.EDIT_${translationName}_FIELD`;
  const what = translate(captions[field]);
  return (
    <TypedProperty
      property={what}
      value={value}
      isBusy={isBusy}
      title={translate(hasText(title) ? title : 'MANAGE.EDIT_SITE_FIELD', { fieldName: what })}
      subTitle={translate('AGENT_SIDE_COLUMN.SELECTED', { count: sites.length })}
      inputMode={field === 'email' ? 'email' : undefined}
      problemOf={field === 'email' ? problemOfAddress : undefined}
      emptying={{
        text: translate('AGENT_SIDE_COLUMN.EMPTY', { what, count: sites.length }),
        iconName: 'delete',
        isDeletion: true,
      }}
      failed="AGENT_SIDE_COLUMN.NOT_CHANGED"
      onSave={(text) => edit({ installation_info: { [field]: text } }, what)}
    />
  );
}

/**
 * An empty text is no problem, because emptying the field is a change of its own.
 */
const problemOfAddress = (text: string): string | undefined =>
  text && !isMailAddress(text) ? translate('INVALID_EMAIL') : undefined;
