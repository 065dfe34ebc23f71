/*
 * Shows the common time zone of the selected sites and saves another one for all of them through
 * edit.
 */
import { chooseTimeZone } from '@/components/choosers/chooseTimeZone';
import { ColumnProperty } from '@/devices/bulk/ColumnProperty';
import type { ColumnValue } from '@/devices/bulk/columnValue';
import { translate } from './bulk.texts';
import { useSiteEdit } from './useSiteEdit';

/** The clock that the selected sites are shown by. */
export function TimeZoneProperty({ value }: { value: ColumnValue | undefined }) {
  const { edit, run, isBusy } = useSiteEdit();
  const what = translate('AGENT_SIDE_COLUMN.TIMEZONE');
  async function choose() {
    // Sites that differ, or are not read yet, open the chooser without a preselected zone.
    const timezone = await chooseTimeZone(value?.unique ? value.label : undefined);
    // Closing the chooser without a zone sends nothing.
    if (timezone) await run(() => edit({ timezone }, what));
  }
  return (
    <ColumnProperty property={what} value={value} isBusy={isBusy} onEdit={() => void choose()} />
  );
}
