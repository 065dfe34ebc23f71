/*
 * Follows a link between two agreement pages with a faked fetch, and checks that one dialog
 * replaces the other.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import '../../../tests/support/allServices';
import { Layers } from '@/kit/layers/Layers';
import { showAgreementFromFile } from './showAgreementFromFile';

it('leads from one agreement to the other, which lies beside it', async () => {
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
    // Each page shows the last two parts of its own address, such as "terms-conditions/3-0.html",
    // so the text proves which one was fetched.
    const [page] = /[^/]+\/[^/]+$/.exec(new Request(address).url) ?? [];
    return new Response(`<p>${page}</p><a href="privacy.html">Privacy</a>`);
  });
  render(<Layers />);
  await showAgreementFromFile('/static/terms-conditions/3-0.html');
  await screen.findByRole('dialog', { name: 'Terms and conditions' });
  // Escape must not close a dialog that leads to other pages; otherwise the link below would be
  // gone.
  await userEvent.keyboard('{Escape}');
  await userEvent.click(screen.getByText('Privacy'));
  const other = await screen.findByRole('dialog', { name: 'Privacy policy' });
  expect(other.textContent).toContain('terms-conditions/privacy.html');
  expect(screen.getAllByRole('dialog')).toEqual([other]);
});
