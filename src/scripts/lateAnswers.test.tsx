import { EditorView } from '@codemirror/view';
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { renewAnswers } from '@/api/sessionAnswers';
import { openLayers } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { holdAnswers } from '../../tests/support/holdAnswers';
import { openApplication } from '../../tests/support/openApplication';
import { scriptDetails } from './scriptQuestions';
import { updateScript } from './scriptWrites';

const LIBRARY = '/integrations?tab=scripted_integrations';
const person = userEvent.setup();
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));

afterEach(() => inject('userService').logout());

it('whoever gives up a new script stays where they are, and finds it in the list', async () => {
  await openApplication('owner', LIBRARY, { sites: 1 });
  await press(/^New script/);
  await person.type(await screen.findByRole('textbox', { name: 'Name' }), 'Slow one');
  const go = vi.spyOn(inject('router').stateService, 'go');
  const answer = holdAnswers('/custom-driver');
  await press('Create');
  await press('Close');
  await screen.findByText('It was sent already');
  await waitFor(() => expect(openLayers.read()).toEqual([]));
  answer();
  await screen.findByText('Slow one');
  expect(go.mock.calls.map(([to]) => to)).toEqual([]);
  go.mockRestore();
});

it('a script that goes late leaves the one alone that was opened meanwhile', async () => {
  await openApplication('owner', '/integrations/custom-driver/1', { sites: 1 });
  await press('Edit name and description');
  const answer = holdAnswers('/custom-driver/1');
  await press('Delete script');
  await person.click(
    within(await screen.findByTestId('driver-delete-popup')).getByTestId('delete-driver-confirm'),
  );
  location.hash = '/integrations/custom-driver/2';
  await screen.findByRole('heading', { level: 1, name: 'Door controller restart' });
  const go = vi.spyOn(inject('router').stateService, 'go');
  answer();
  // The popup of the deleted one closes last.
  await waitFor(() => expect(screen.queryByTestId('driver-details-popup')).toBeNull());
  expect(go.mock.calls.map(([to]) => to)).toEqual([]);
  go.mockRestore();
});

it('a script that was opened by a link says on which devices it runs, once that is known', async () => {
  await openApplication('owner', '/sites', { sites: 1 });
  const answer = holdAnswers('/custom-driver/1/association');
  location.hash = '/integrations/custom-driver/1';
  const adding = await screen.findByTestId('associate-devices');
  expect(adding.getAttribute('aria-busy')).toBe('true');
  await answer();
  await screen.findByRole('button', { name: /^On \d+ devices/ });
});

it('code that was still being saved when its editor was opened again comes into it, and is known there', async () => {
  await openApplication('owner', '/integrations/custom-driver/2', { sites: 1 });
  const code = () => {
    const root = document.querySelector('.tvx-code-editor__text')?.shadowRoot;
    const content = root?.querySelector<HTMLElement>('.cm-editor');
    return content ? EditorView.findFromDOM(content) : null;
  };
  await waitFor(() => expect(code()?.state.doc.length).toBeGreaterThan(0));
  await updateScript(2, { code: '// saved late' });
  renewAnswers([scriptDetails(2)]);
  await waitFor(() => expect(code()?.state.doc.toString()).toBe('// saved late'));

  code()?.dispatch({ changes: { from: 0, insert: '// more\n' } });
  await press('Save');
  await screen.findByText(/^The code is saved/);
});
