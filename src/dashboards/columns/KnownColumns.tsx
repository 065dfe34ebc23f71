/*
 * Offers the built-in columns in groups and turns what is ticked back into one ordered list. The
 * panel works with ids nested by group, while value is flat and can also hold columns that are not
 * offered here. Each change is therefore merged into value, so that those others stay and the
 * order of what remains is kept.
 */
import { useState } from 'react';
import { computeColumnsLabel } from '@/components/state/computeColumnsLabel';
import { DropDownButton } from '@/kit/layers/DropDownButton';
import { UserGuideLink } from '@/kit/layers/UserGuideLink';
import { Group } from '@/kit/multiSelect/Group';
import { CheckboxItem } from '@/kit/multiSelect/OptionRow';
import { Panel } from '@/kit/multiSelect/Panel';
import type { MonitoredEntity, WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { builtInColumns } from './builtInColumns';
import { translate } from './columns.texts';

interface KnownColumnsProps {
  entity: MonitoredEntity;
  /** Those that stand elsewhere already. */
  besides: readonly WidgetColumn[];
  value: readonly WidgetColumn[];
  onChange: (value: WidgetColumn[]) => void;
}

/** What is known of every site or device, behind one button that names what is chosen of it. */
export function KnownColumns({ entity, besides, value, onChange }: KnownColumnsProps) {
  // A group whose columns all stand elsewhere is dropped, or its title would stand above nothing.
  const groups = builtInColumns(entity)
    .map(({ key, columns }) => ({
      key,
      columns: columns.filter(({ id }) => !besides.some((other) => other.id === id)),
    }))
    .filter(({ columns }) => columns.length > 0);
  const all = groups.flatMap(({ columns }) => columns);
  // Compares with what is offered here, so a column from besides does not count as built in and a
  // change in this panel leaves it alone.
  const isBuiltIn = ({ id }: WidgetColumn) => all.some((column) => column.id === id);
  const chosen = value.filter(isBuiltIn);
  // The panel wants a record for each group, such as { GENERAL_INFO: { status: 'status' } }; a
  // group with nothing chosen gets an empty one.
  const ticked = Object.fromEntries(
    groups.map(({ key, columns }) => [
      key,
      Object.fromEntries(
        columns.flatMap(({ id }) => (chosen.some((one) => one.id === id) ? [[id, id]] : [])),
      ),
    ]),
  );
  // Taken away, a column is still found by the name that somebody gave it.
  const [named] = useState(value);
  const title = translate(`MODALS.MANAGE_COLUMNS.ABOUT.${entity}`);
  return (
    <section>
      <h3>{title}</h3>
      <DropDownButton
        aria-label={title}
        mobilePopupTitle={title}
        dropdownWidth="var(--anchor-width)"
        placement="bottom-start"
        buttonPlaceholder={
          chosen.map(({ label }) => label).join(', ') ||
          translate('MODALS.MANAGE_COLUMNS.NOTHING_CHOSEN')
        }
      >
        <Panel
          filterPlaceholder={translate('MODALS.MANAGE_COLUMNS.FIND')}
          selectedItems={ticked}
          onChange={(selection) => {
            // The groups no longer matter from here on: the inner keys are the column ids.
            const ids = new Set(Object.values(selection).flatMap(Object.keys));
            // Takes the objects from value and not from the built-in list, so a label that
            // somebody changed survives.
            const kept = value.filter((column) => !isBuiltIn(column) || ids.has(column.id));
            const added = all.filter(
              ({ id }) => ids.has(id) && !chosen.some((one) => one.id === id),
            );
            // New columns go right behind the last built-in one. Ticking vendor in [agentName,
            // deviceName, ifDescr] gives place 2 and so [agentName, deviceName, vendor, ifDescr].
            // With no built-in column left, findLastIndex gives -1 and they go to the front.
            const place = kept.findLastIndex(isBuiltIn) + 1;
            onChange(kept.toSpliced(place, 0, ...added));
          }}
        >
          {groups.map(({ key, columns }) => (
            <Group
              key={key}
              id={key}
              title={translate(`MODALS.MANAGE_COLUMNS.STATIC_COLUMNS.${key}`)}
            >
              {computeColumnsLabel(columns, named)?.map(({ id, label }) => (
                <CheckboxItem key={id} name={id} value={id} label={label} />
              ))}
            </Group>
          ))}
          {entity === 'DEVICE' && (
            <UserGuideLink
              link={translate('MODALS.MANAGE_COLUMNS.OS_INFO_GUIDE_LINK')}
              text={translate('MODALS.MANAGE_COLUMNS.OS_INFO_GUIDE')}
            />
          )}
        </Panel>
      </DropDownButton>
    </section>
  );
}
