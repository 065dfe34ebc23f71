/*
 * Plays through a deletion that must be refused because the filter came into use after the button
 * had loaded its usage.
 */
import { render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { Layers } from '@/kit/layers/Layers';
import { customFiltersAPI } from '@/requests/search/customFilters';
import { OWNER_ID } from '../../../sample-service/accounts/people';
import { signInAs } from '../../../tests/support/sampleSession';
import { DeleteFilterButton } from './DeleteFilterButton';

it('a saved filter stays when a table has begun to show it meanwhile', async () => {
  const { records } = await signInAs('owner', { sites: 1 });
  const id = await customFiltersAPI.create({
    entity_name: 'DEVICE',
    name: 'Cameras',
    visibility: 'VISIBLE',
    rule_filter: { fields: [[{ field: 'vendor', values: ['Acme'] }]] },
    rule_sort: [],
  });
  const [table] = records.dashboards.get(OWNER_ID).get(2)?.widgets.values() ?? [];
  if (!table) throw new Error('There is no table');
  const onDeleted = vi.fn();
  render(
    <>
      <Layers />
      <DeleteFilterButton filter={{ id, name: 'Cameras' }} onDeleted={onDeleted} />
    </>,
  );
  const person = userEvent.setup();
  const button = screen.getByRole('button', { name: 'Delete' });
  // The button is disabled until its usage has been answered, so the click has to wait.
  await waitFor(() => expect(button.getAttribute('aria-disabled')).toBeNull());
  await person.click(button);
  const question = within(await screen.findByRole('dialog'));
  // Set while the question is open: the button has already been drawn as allowed, so only the
  // check made during the deletion can notice this table.
  table.custom_filter_id = id;
  await person.click(question.getByRole('button', { name: 'Delete' }));
  await waitFor(() => expect(button.title).toBe('Tables or alerts still use it'));
  expect(onDeleted).not.toHaveBeenCalled();
  // The refusal shows on the button, but only the list read from the service proves that nothing
  // was removed.
  expect(await customFiltersAPI.loadAll({ custom_filter_ids: [id] })).toHaveLength(1);
});
