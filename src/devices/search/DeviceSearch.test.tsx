/*
 * Runs the device search in a small host against a signed-in sample session, the way a person
 * would use it. The host keeps the text and filters, as DeviceSearch expects, and hands each new
 * set of filters to a mock as a ready test function. The helpers find controls by role and name,
 * and found() applies the latest test function to the loaded devices.
 */
import { cleanup, render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { UIRouterReact } from '@uirouter/react';
import { useState } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject, registerServices } from '@/platform/injector';
import type { DeviceFilter } from '@/requests/devices/deviceFilters';
import { signInAs } from '../../../tests/support/sampleSession';
import { createFilterTest } from './createFilterTest';
import { DeviceSearch } from './DeviceSearch';

const person = userEvent.setup();
const onSearch = vi.fn();

function Host() {
  const [search, setSearch] = useState({ text: '', filters: [] as readonly DeviceFilter[] });
  return (
    <DeviceSearch
      searchText={search.text}
      filters={search.filters}
      onPerformSearch={(text, filters) => {
        // The state has to follow, or the tags and the next form would still show the old filters.
        setSearch({ text, filters });
        onSearch(createFilterTest(filters));
      }}
    />
  );
}

beforeEach(async () => {
  registerServices({ router: () => new UIRouterReact() });
  await signInAs('owner', { sites: 1, devices: 140 });
  await inject('agentService').getAvailableAgents();
  await inject('agentService').loadCurrentAgentResourcesProView({
    stateParams: { agentId: 107_001 },
  });
  // Rendering waits until the session and the site's resources have been loaded.
  render(<Host />);
});
afterEach(async () => {
  cleanup();
  await inject('userService').logout();
});

const press = (name: string) => person.click(screen.getByRole('button', { name }));
async function choose(list: string, name: string) {
  // Looks only inside the named group, so that an equal name in another list isn't hit.
  const choices = within(screen.getByRole('radiogroup', { name: list }));
  await person.click(choices.getByRole('radio', { name }));
}
const type = (field: string, text: string) =>
  person.type(screen.getByRole('textbox', { name: field }), text);
/**
 * The mock was last called with the test function, so its first argument can go straight into
 * filter().
 */
const found = () =>
  inject('deviceService')
    .data.devices.filter(onSearch.mock.lastCall?.[0])
    .map(({ name }) => name);
/**
 * The rows of the open form are list items too, so read this only after submitting has closed it.
 */
const tags = () => screen.getAllByRole('listitem').map((tag) => tag.textContent);

it('finds devices by what single fields hold; each condition can be taken back', async () => {
  await press('Search by fields');
  await press('Field: Name');
  await choose('Field', 'Make');
  await type('Make', 'AXIS');
  await press('Add a field');
  await type('Name', 'camera 8{Enter}');
  // With two filters there is a third item, the button that clears them all; with one filter, as
  // further down, it is absent.
  expect(tags()).toEqual(['Make: AXIS', 'Name: camera 8', 'Clear']);
  expect(found()).toEqual(['Camera 8']);

  await press('Remove Make');
  await press('Search by fields');
  await press('Field: Name');
  await choose('Field', 'Type');
  // Where the focus goes, so that the keyboard leads on.
  await person.keyboard('{Enter}');
  await choose('Type', 'Router');
  await press('Search');
  expect(tags()).toEqual(['Type: Router']);
  expect(found()).toEqual([
    'Main Gateway',
    'Backup Gateway 2',
    'Main Gateway 3',
    'Backup Gateway 4',
  ]);
  // Enter in the form, taking back Make, and the Search button: typing and choosing inside the
  // form report nothing.
  expect(onSearch).toHaveBeenCalledTimes(3);
});
