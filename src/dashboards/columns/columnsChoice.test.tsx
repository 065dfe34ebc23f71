/*
 * Runs the column dialogs as a person would use them, with one sample session for all tests.
 * Nothing resets the stored tables between tests, since cleanup only unmounts what was rendered.
 * The first two therefore change tables of different dashboards, and the third works on a table
 * that is not stored yet.
 */
import { cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeAll, expect, it, vi } from 'vitest';
import { Layers } from '@/kit/layers/Layers';
import { dashboardWidgets } from '@/requests/dashboards/dashboards';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { signInAs } from '../../../tests/support/sampleSession';
import { pickedFilter } from '../choose/chosenFilter';
import { ColumnsStep } from '../create/ColumnsStep';
import { plainKind } from '../create/tableKind';
import { storeColumns } from '../table/storeColumns';
import { usualColumns } from './builtInColumns';
import { manageColumns } from './ManageColumnsModal';

const person = userEvent.setup();

beforeAll(async () => {
  await signInAs('owner', { sites: 1, devices: 12 });
});
afterEach(cleanup);

/**
 * Throws when no table has this name, so that a test stops here with a clear message and not at a
 * later step.
 */
async function tableOf(dashboardId: number, name: string): Promise<DashboardWidget> {
  const widgets = (await dashboardWidgets().ask(new AbortController().signal))[dashboardId];
  const found = widgets?.find((widget) => widget.name === name);
  if (!found) throw new Error(`There is no table ${name}`);
  return found;
}
/**
 * Waits for the button to appear, so it can be called while the dialog is still loading.
 */
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));

it('a column that tells rows apart comes back after it was removed in the table', async () => {
  render(<Layers />);
  // Stores the table without its identifier first, which is the state that the dialog has to
  // repair.
  await storeColumns(2, await tableOf(2, 'Uplink ports'), (columns) =>
    columns.filter(({ is_identifier }) => !is_identifier),
  );
  manageColumns(2, await tableOf(2, 'Uplink ports'));
  expect(await screen.findByRole('checkbox', { name: /^Port/, checked: true })).toHaveProperty(
    'disabled',
    true,
  );
  await press('Show 6 columns');
  // The dialog closes only once the columns are stored, so reading the table before that could
  // still give the old ones.
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  const { columns } = (await tableOf(2, 'Uplink ports')).configuration;
  // Last, because missing identifiers are appended behind the chosen columns.
  expect(columns.at(-1)).toMatchObject({ id: 'ifDescr', is_identifier: true });
});

it('a renamed column is found by its new name, also once it is taken away', async () => {
  render(<Layers />);
  await storeColumns(1, await tableOf(1, 'Switches'), (columns) =>
    columns.map((column) => (column.id === 'deviceType' ? { ...column, label: 'Kind' } : column)),
  );
  manageColumns(1, await tableOf(1, 'Switches'));
  await press('About the device');
  await person.type(await screen.findByPlaceholderText('Find a column'), 'kind');
  // A function, so that the checkbox is looked up afresh after the click. Its label joins the
  // given name with the built-in one.
  const renamed = () => screen.findByRole('checkbox', { name: 'Kind (Type)' });
  await person.click(await renamed());
  // Unticking takes the column and its label out of the value; the name is still found because the
  // panel remembers the value of its first render.
  expect(await renamed()).toHaveProperty('checked', false);
});

// The filter picks no devices, yet the selection still has a value from earlier ones, which must
// stay listed so that it can be unticked.
it('values of devices that were chosen before can be taken out of a new table', async () => {
  const onCloseClick = vi.fn();
  const kind = plainKind('CUSTOM_OID', 'Mine');
  const theirs = {
    id: '1.3.1',
    label: 'Theirs',
    type: 'SNMP_SENSOR',
    pinned: 'NOT_PINNED',
  } as const;
  render(
    <ColumnsStep
      show
      kind={kind}
      steps={['ROWS', 'COLUMNS', 'NAME']}
      customFilter={pickedFilter('DEVICE', [])}
      selectedColumns={[...usualColumns.devices, theirs]}
      onCloseClick={onCloseClick}
    />,
  );
  await person.click(await screen.findByRole('checkbox', { name: 'Theirs', checked: true }));
  await press('Next');
  // Only the foreign value is gone; the usual columns keep their order.
  expect(onCloseClick).toHaveBeenCalledWith({ selectedColumns: usualColumns.devices });
});
