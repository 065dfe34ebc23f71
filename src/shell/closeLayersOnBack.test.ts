import { screen } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../tests/support/openApplication';

afterEach(() => inject('userService').logout());

it('lets nobody answer a question over the screen before', async () => {
  await openApplication('owner', '/sites', { sites: 2 });
  await screen.findByRole('list', { name: 'Sites' });
  location.hash = '/site/107001';
  await screen.findByRole('list', { name: 'Dashboard' });

  const answer = inject('tvxPopup').confirm({ title: 'Remove all devices?' });
  await screen.findByRole('dialog');
  history.back();
  expect(await answer).toBeUndefined();
  await screen.findByRole('list', { name: 'Sites' });
});
