/*
 * Checks that editing a saved filter inside PickFilter renews the tables that use it, even though
 * nobody chooses it. A small component prints the filter names of the tables beside the choice, so
 * the test can watch the old name give way to the new one.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Provider } from 'react-redux';
import { it } from 'vitest';
import { useAnswer } from '@/api/useAnswer';
import { store } from '@/domain/core/store';
import { Layers } from '@/kit/layers/Layers';
import { dashboardWidgets } from '@/requests/dashboards/dashboards';
import { OWNER_ID } from '../../../sample-service/accounts/people';
import { signInAs } from '../../../tests/support/sampleSession';
import { PickFilter } from './PickFilter';

const NAME = 'Switches that are offline';

/**
 * Stays mounted all the time, so a new name can only get here through a renewed answer.
 */
function Tables() {
  const { answer } = useAnswer(dashboardWidgets());
  const names = Object.values(answer ?? {}).flatMap((tables) =>
    tables.map(({ custom_filter }) => custom_filter?.name),
  );
  return <output>{names.join()}</output>;
}

it('a saved filter that is edited in the choice reaches the tables without being chosen', async () => {
  const { records } = await signInAs('owner', { sites: 1 });
  const filters = [...records.savedFilters.get(OWNER_ID).values()];
  const [table] = records.dashboards.get(OWNER_ID).get(1)?.widgets.values() ?? [];
  if (!table) throw new Error('There is no table');
  // Has to happen before render, so that the first answer for the tables already contains the
  // filter.
  table.custom_filter_id = filters.find(({ name }) => name === NAME)?.id ?? null;
  render(
    <Provider store={store}>
      <Tables />
      <PickFilter entity="DEVICE" chosen={undefined} onChoose={() => {}} />
      <Layers />
    </Provider>,
  );
  const person = userEvent.setup();
  await person.click(await screen.findByRole('button', { name: `Edit ${NAME}` }));
  await person.type(await screen.findByRole('textbox', { name: /Name/ }), ' now');
  // Typing alone must not change the table. This line also proves that the former name had arrived
  // before the save.
  screen.getByText(new RegExp(NAME), { selector: 'output' });
  await person.click(screen.getByRole('button', { name: 'Save' }));
  // Waits, since the name changes only after the save and the renewed answer.
  await screen.findByText(new RegExp(`${NAME} now`), { selector: 'output' });
});
