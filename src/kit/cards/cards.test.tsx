/*
 * Checks which face a small card begins with, that cards are chosen by keyboard, and that a filter
 * badge reacts to its icon alone. The tests render the real components and look at the document as
 * a user or a screen reader would.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { SvgIcon } from '../SvgIcon';
import { ActionBadge } from './ActionBadge';
import { MiniCard } from './MiniCard';

// Without this, cards of an earlier test would still be found by the screen queries.
afterEach(cleanup);

const logo = { url: 'data:,' };

// A logo stands beside the button in the full layout but alone in the compact one; an icon takes
// the button's place.
it.each([
  ['full', { logo, button: { iconName: 'plus' } }, ['mini-card-logo', 'mini-card-button']],
  ['compact', { logo, button: { iconName: 'plus' } }, ['mini-card-logo']],
  [
    'full',
    { icon: { iconName: 'generic' }, button: { iconName: 'plus' } },
    ['squareIconContainer'],
  ],
  ['compact', {}, []],
] as const)('a %s card begins with %o', (layout, face, expected) => {
  const { container } = render(<MiniCard layout={layout} title="Power" {...face} />);
  // The matches come in document order, so the comparison checks the order of the faces too.
  const faces = container.querySelectorAll(
    '[data-testid=mini-card-logo], [data-testid=mini-card-button], [data-testid=squareIconContainer]',
  );
  expect([...faces].map((one) => one.getAttribute('data-testid'))).toEqual(expected);
});

it('is chosen by the keyboard, with or without a button, once each time', async () => {
  const user = userEvent.setup();
  const onClick = vi.fn();
  render(
    <>
      <MiniCard title="Power" onClick={onClick} />
      <MiniCard title="Own sensor" button={{ iconName: 'plus' }} onClick={onClick} />
      <MiniCard title="Not in your plan" isDisabled onClick={onClick} />
    </>,
  );
  for (const name of ['Power', 'Own sensor']) {
    await user.tab();
    expect(document.activeElement).toBe(screen.getByRole('button', { name }));
    await user.keyboard('{Enter}');
  }
  // The disabled card must add nothing: the two calls come from the two Enter presses.
  await user.click(screen.getByText('Not in your plan'));
  expect(onClick).toHaveBeenCalledTimes(2);
});

it('takes a filter away by its icon only', async () => {
  const onClick = vi.fn();
  render(
    <ActionBadge icon={<SvgIcon iconName="close" />} onClick={onClick}>
      Server room
    </ActionBadge>,
  );
  await userEvent.click(screen.getByText('Server room'));
  expect(onClick).not.toHaveBeenCalled();
  await userEvent.click(screen.getByRole('button', { name: 'Server room' }));
  expect(onClick).toHaveBeenCalledOnce();
});
