/*
 * Checks both kinds of link label: without an address it must take the focus and answer Enter,
 * with one it must have the link role.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { Label } from './Label';

afterEach(cleanup);

it.each(['span', 'div'] as const)(
  'a link without an address works by keyboard (%s)',
  async (Component) => {
    const user = userEvent.setup();
    const onClick = vi.fn();
    render(
      <Label isLink Component={Component} onClick={onClick}>
        Show more
      </Label>,
    );
    // The label is the sole content, so Tab must reach it for Enter to count.
    await user.tab();
    await user.keyboard('{Enter}');
    expect(onClick).toHaveBeenCalledOnce();
  },
);

it('is a real link when it has an address', () => {
  render(
    <Label isLink href="#/site/42">
      Riverside Office
    </Label>,
  );
  expect(screen.getByRole('link', { name: 'Riverside Office' })).toBeTruthy();
});
