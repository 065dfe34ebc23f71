import { cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeAll, expect, it } from 'vitest';
import { Layers } from '@/kit/layers/Layers';
import { dashboardWidgets } from '@/requests/dashboards/dashboards';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { signInAs } from '../../../tests/support/sampleSession';
import { storeColumns } from '../table/storeColumns';
import { manageColumns } from './ManageColumnsModal';

const person = userEvent.setup();

beforeAll(async () => {
  await signInAs('owner', { sites: 1, devices: 12 });
});
afterEach(cleanup);

async function tableOf(dashboardId: number, name: string): Promise<DashboardWidget> {
  const widgets = (await dashboardWidgets().ask(new AbortController().signal))[dashboardId];
  const found = widgets?.find((widget) => widget.name === name);
  if (!found) throw new Error(`There is no table ${name}`);
  return found;
}
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));

it('a column that tells rows apart comes back after it was removed in the table', async () => {
  render(<Layers />);
  await storeColumns(2, await tableOf(2, 'Uplink ports'), (columns) =>
    columns.filter(({ is_identifier }) => !is_identifier),
  );
  manageColumns(2, await tableOf(2, 'Uplink ports'));
  expect(await screen.findByRole('checkbox', { name: /^Port/, checked: true })).toHaveProperty(
    'disabled',
    true,
  );
  await press('Show 6 columns');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  const { columns } = (await tableOf(2, 'Uplink ports')).configuration;
  expect(columns.at(-1)).toMatchObject({ id: 'ifDescr', is_identifier: true });
});
