/*
 * Shows what an import would change: the row number and present name of a device, then its old and
 * new value for each field in the diff. One table gives the fields their labels and their order,
 * and GrowingList draws the rows in portions while people scroll.
 */
import '../bulk/bulk.texts';
import '../devices.texts';
import { Fragment, type ReactNode } from 'react';
import { SvgIcon } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';
import type { EditableFields } from './editableFields';
import { GrowingList } from './GrowingList';
import type { DeviceChange } from './readWorkbook';
import { translate } from './workbook.texts';
import './WorkbookPopup.css';

/**
 * The order here is the order on screen, whatever order the keys of a diff have. A field missing
 * from this table would still be written by the import, but people would not see it before they
 * agree.
 */
const FIELDS: readonly [keyof EditableFields, TextKey][] = [
  ['custom_name', 'NAME'],
  ['importance', 'EDIT_COLUMN.IMPORTANCE'],
  ['user_type', 'TYPE'],
  ['room', 'LOCATION'],
  ['zone', 'ZONE'],
];

/** What a file changes, each field with its old and its new value. */
export function ChangeList({ changes }: { changes: readonly DeviceChange[] }) {
  return (
    <section className="tvx-workbook-changes">
      <div className="tvx-workbook-changes__titles" aria-hidden>
        <span>{translate('IMPORT_EXPORT.COLUMN.ROW')}</span>
        <span>{translate('IMPORT_EXPORT.COLUMN.DEVICE')}</span>
        <span>{translate('IMPORT_EXPORT.COLUMN.FIELD')}</span>
        <span>{translate('IMPORT_EXPORT.COLUMN.NOW')}</span>
        <span>{translate('IMPORT_EXPORT.COLUMN.IN_FILE')}</span>
      </div>
      <GrowingList
        aria-label={translate('IMPORT_EXPORT.CHANGES')}
        items={changes}
        keyOf={({ line }) => line}
      >
        {({ line, now, diff }) => (
          <>
            <span>{line}</span>
            <b>{now.custom_name}</b>
            {FIELDS.filter(([name]) => name in diff).map(([name, label]) => (
              <Fragment key={name}>
                <span className="tvx-workbook-changes__field">{translate(label)}</span>
                <span>{textOf(now[name])}</span>
                <SvgIcon iconName="becomes" />
                <span className="tvx-workbook-changes__new">{textOf(diff[name])}</span>
              </Fragment>
            ))}
          </>
        )}
      </GrowingList>
    </section>
  );
}

function textOf(value: string | boolean | undefined): ReactNode {
  // An emptied room would otherwise leave a gap that looks like a missing value.
  if (typeof value === 'string') return value || <i>{translate('IMPORT_EXPORT.EMPTY')}</i>;
  // Importance is the one boolean field, so anything that is no string is worded as important or
  // not.
  return translate(value ? 'EDIT_COLUMN.IMPORTANT' : 'EDIT_COLUMN.NOT_IMPORTANT');
}
