import { screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { store } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { registerServices } from '@/platform/injector';
import { openApplication } from '../../tests/support/openApplication';

it('shows nothing of the account before newer terms are accepted', async () => {
  let accept = () => {};
  const checkAgreement = vi.fn(() => new Promise<void>((resolve) => (accept = resolve)));
  registerServices({
    agreementManagementService: () => ({ checkAgreement, getCurrentVersions: vi.fn() }),
  });
  const opening = openApplication('owner', '/sites');
  await vi.waitFor(() => expect(checkAgreement).toHaveBeenCalled(), 60_000);
  expect(document.body.textContent).toBe('');
  expect(agentsSelectors.selectTotal(store.getState())).toBe(0);

  accept();
  await opening;
  expect(await screen.findByText('Harbour Clinic')).toBeTruthy();
});
