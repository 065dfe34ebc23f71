/*
 * Drives the filter editor through its dialog against the sample service and checks the stored
 * record or the text shown. The cases cover changes made elsewhere while the editor is open,
 * choices not yet added, conditions outside the editor's fields, and naming.
 */
import { act, cleanup, render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Provider } from 'react-redux';
import { afterEach, expect, it } from 'vitest';
import { store } from '@/domain/core/store';
import { agentsThunks } from '@/domain/sites/agentsThunks';
import { sitesWritten } from '@/domain/sites/takeInSites';
import { Layers } from '@/kit/layers/Layers';
import { openLayer, openLayers } from '@/kit/layers/openLayer';
import type { Condition } from '@/requests/search/condition';
import { customFiltersAPI } from '@/requests/search/customFilters';
import { OWNER_ID } from '../../../sample-service/accounts/people';
import { loseAnswer } from '../../../tests/support/loseAnswer';
import { signInAs } from '../../../tests/support/sampleSession';
import { FilterEditor } from './FilterEditor';

const person = userEvent.setup();
const offline: Condition = { field: 'status', values: ['OFFLINE'] };
const important: Condition = { field: 'importance', values: ['VITAL'] };
const acme: Condition = { field: 'vendor', values: ['Acme'] };

// Open layers are kept outside the rendered tree, so unmounting alone could carry an open editor
// into the next test.
afterEach(() => {
  cleanup();
  openLayers.closeAll();
});

/**
 * Creates a filter, opens the editor on it as loaded, and returns the service's own record as
 * stored. Writing to that record plays another person's change, and reading it shows what a save
 * has really left.
 */
async function edit(rule: { fields: Condition[][]; text_match?: string }) {
  const { records } = await signInAs('owner', { sites: 2 });
  const id = await customFiltersAPI.create({
    entity_name: 'DEVICE',
    name: 'Mine',
    visibility: 'VISIBLE',
    rule_filter: rule,
    rule_sort: [],
  });
  const [customFilter] = await customFiltersAPI.loadAll({ custom_filter_ids: [id] });
  const stored = records.savedFilters.get(OWNER_ID).get(id);
  if (!customFilter || !stored) throw new Error('The new filter is missing');
  render(
    <Provider store={store}>
      <Layers />
    </Provider>,
  );
  openLayer(FilterEditor, { customFilter });
  const editor = within(await screen.findByRole('dialog'));
  const press = (name: string) => person.click(editor.getByRole('button', { name }));
  return { stored, editor, press };
}
const isClosed = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

it('conditions that a colleague has changed meanwhile are told before they are replaced', async () => {
  const { stored, editor, press } = await edit({ fields: [[offline], [important]] });
  // The editor still holds status and importance. Without Status it would store importance alone,
  // and so lose a vendor condition it never showed.
  stored.rule_filter = { fields: [[offline], [acme]] };
  await press('Remove Status');
  await press('Save');
  await editor.findByText(/This has changed in the meantime/);
  editor.getByText(/^Stored now: Status: Offline; .*: Acme$/);
  expect(stored.rule_filter.fields).toEqual([[offline], [acme]]);
  // A second press, after the stored conditions have been shown, replaces them on purpose.
  await press('Save');
  await isClosed();
  expect(stored.rule_filter.fields).toEqual([[important]]);
});

it('who only renames a filter leaves its conditions as they are stored', async () => {
  const { stored, editor, press } = await edit({ fields: [[offline]] });
  // Only the name will differ from what the editor opened with, so the vendor condition must
  // survive although the editor still holds the old status.
  stored.rule_filter = { fields: [[acme]] };
  await person.type(editor.getByRole('textbox', { name: /Name/ }), ', too');
  await press('Save');
  await isClosed();
  expect(stored).toMatchObject({ name: 'Mine, too', rule_filter: { fields: [[acme]] } });
});

it('what is chosen in an open field is saved, also when another goes and when the answer is lost', async () => {
  const { stored, editor, press } = await edit({ fields: [[offline]] });
  await press('Add a field');
  await press('Importance');
  await person.click(await editor.findByText('Important'));
  // The Importance choice is still a draft: no button has added it yet, and removing another field
  // must not drop it.
  await press('Remove Status');
  loseAnswer('PUT', 'custom-filter');
  await press('Save');
  await isClosed();
  expect(stored.rule_filter.fields).toEqual([[important]]);
});

it('conditions that the editor has no field for stay', async () => {
  // No editor field covers this condition on the id, so it must neither be lost on saving nor let
  // the editor claim that nothing is chosen.
  const other: Condition = { field: 'id', values: [20_002], operation: 'MATCH' };
  const { stored, editor, press } = await edit({ fields: [[offline], [other]] });
  await press('Remove Status');
  expect(editor.queryByText('Nothing is chosen yet')).toBeNull();
  await press('Save');
  await isClosed();
  expect(stored.rule_filter.fields).toEqual([[other]]);
});

it('a filter of words alone names them', async () => {
  const { editor } = await edit({ fields: [], text_match: 'harbour' });
  editor.getByText('harbour');
  expect(editor.queryByText('Nothing is chosen yet')).toBeNull();
});

it('a site is named as where it was chosen, also if another one has its name', async () => {
  const { editor } = await edit({ fields: [[{ field: 'agent_id', values: [107_001] }]] });
  const ids = await store.dispatch(agentsThunks.load());
  const organization = { id: 1, name: 'Alpine Retail' };
  // All loaded sites get one name here, so the name alone is ambiguous and the organization has to
  // follow it.
  act(() => sitesWritten(ids.map((id) => ({ id, display_name: 'Head office', organization }))));
  await editor.findByText('Head office (Alpine Retail)');
});
