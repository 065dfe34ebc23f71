/*
 * Walks through the import in the running application, from switching the integration on to a
 * renamed device. The second test is one long path whose steps build on each other: three keys are
 * typed in turn, for a refusal, an empty list and a list of projects, and the last goes on to
 * matching equipment with a device. Each test logs the user out afterwards.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { agentImportDataHandler } from '@/requests/integrations/agentImportDataHandler';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_002;
const person = userEvent.setup();
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));
/**
 * Clears the field first, since typing appends: without it a second key would follow the one typed
 * before.
 */
const typeKey = async (key: string) => {
  const field = await screen.findByLabelText(/API key/);
  await person.clear(field);
  await person.type(field, key);
  await press('Show the projects');
};

afterEach(() => inject('userService').logout());

it('an import that was switched on in another window is offered once its setting was seen', async () => {
  await openApplication('owner', '/sites', { sites: 3, devices: 1, isCalm: true });
  await screen.findByRole('list', { name: 'Sites' });
  await inject('settingsService').saveDToolsSettings('ENABLED');
  location.hash = '/integrations/d-tools';
  // The radio may be found before it is checked, so the whole query repeats until the saved
  // setting shows.
  await waitFor(async () =>
    expect(await screen.findByRole('radio', { name: /^On/ })).toHaveProperty('checked', true),
  );
  location.hash = `/site/${SITE}`;
  await screen.findByRole('link', { name: /D-Tools/ });
});

it('a key leads to the projects, and their equipment onto devices; nothing keeps the key', async () => {
  const { records } = await openApplication('owner', '/integrations/d-tools', {
    sites: 3,
    devices: 1,
    isCalm: true,
  });
  await person.click(await screen.findByRole('radio', { name: /^On/ }));
  await waitFor(() => expect(inject('userService').getUser().settings.dtools).toBe(true));
  const logged = vi.spyOn(console, 'error');

  location.hash = `/site/${SITE}`;
  await person.click(await screen.findByRole('link', { name: /D-Tools/ }));
  await typeKey('wrong');
  await screen.findByText('D-Tools returned no projects');
  await press('OK');
  // readProjects swallows the refusal and only shows a popup, so the wrong key must leave no error
  // in the console.
  expect(logged).not.toHaveBeenCalled();

  await typeKey('empty');
  await screen.findByText('There are no projects yet');
  await press('Cancel');
  await person.click(await screen.findByRole('link', { name: 'Dashboard of the site' }));
  await person.click(await screen.findByRole('link', { name: /D-Tools/ }));
  await typeKey('sample');
  await person.click((await screen.findAllByRole('button', { name: 'Choose' }))[0] as HTMLElement);
  expect(location.hash + JSON.stringify(history.state)).not.toContain('sample');

  const device = [...records.devices.of(SITE).values()][0];
  await person.click(await screen.findByLabelText(/^Rack switch/));
  // The space after the name keeps a longer name, such as one with another digit at its end, from
  // matching.
  await person.click(await screen.findByRole('radio', { name: RegExp(`^${device?.name} `) }));
  const sent = vi.spyOn(agentImportDataHandler, 'importDataFromDtools');
  const back = vi.spyOn(history, 'back');
  const submit = await screen.findByRole('button', { name: 'Import for 1 device' });
  // Pressed twice in a row on purpose: the counts below prove that the second press starts no
  // second import.
  await person.click(submit);
  await person.click(submit);
  await waitFor(() => expect(device?.name).toBe('Rack switch'));
  // One step leads to the projects; two would leave them.
  await waitFor(() => expect(back).toHaveBeenCalledTimes(1));
  expect(sent).toHaveBeenCalledTimes(1);
});
