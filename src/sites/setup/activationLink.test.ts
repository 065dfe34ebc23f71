/*
 * Checks that the activation address a new collector opens, with its token, brings a signed-in
 * owner to the discovery screen.
 */
import { waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

it('leads from the page of a new collector to the set-up of a site', async () => {
  await openApplication('owner', '/agent-activation?token=waiting');
  await waitFor(() => expect(inject('router').globals.current.name).toBe('app.agent_discovery'));
});
