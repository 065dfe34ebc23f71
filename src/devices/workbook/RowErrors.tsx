/*
 * Lists rows that were refused, with their line in the file, name, MAC address and reason. The
 * heading doubles as the accessible name of the list. It serves both the question before an import
 * and the report after it.
 */
import { GrowingList } from './GrowingList';
import type { RowError } from './readWorkbook';
import { translate } from './workbook.texts';
import './WorkbookPopup.css';

interface RowErrorsProps {
  errors: readonly RowError[];
  /**
   * The report after an import leaves it out.
   */
  fileName?: string;
}

/** The rows of a file that were not used, so that people find them there. */
export function RowErrors({ errors, fileName }: RowErrorsProps) {
  const title = translate('SHOW_CURRENT_DEVICES_ERROR', { plural: errors.length !== 1, fileName });
  return (
    <section className="tvx-row-errors">
      <h3>{title}</h3>
      <GrowingList aria-label={title} items={errors} keyOf={({ line }) => line}>
        {({ line, name, mac, err }) => (
          <>
            <span>{translate('IMPORT_EXPORT.ROW', { line })}</span>
            <b>{name}</b>
            <span>{mac}</span>
            <span>{err}</span>
          </>
        )}
      </GrowingList>
    </section>
  );
}
