/*
 * Checks the button from outside, by role, press and key: that a blocked one keeps the focus but
 * passes nothing on, that a missing right gives its reason, and that a lone icon follows the
 * height. The tests draw on one page, so each drawing is taken down before the next.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { registerServices } from '@/platform/injector';
import type { Right } from '@/platform/right';
import { Button } from './Button';
import './kit.texts';
import { SvgIcon } from './SvgIcon';

afterEach(cleanup);

it.each(['disabled', 'loading'])(
  'does nothing while %s, neither by pointer nor by key',
  async (state) => {
    const user = userEvent.setup();
    const onClick = vi.fn();
    const onRowClick = vi.fn();
    // Cancelled so that the test page doesn't try to send the form.
    const onSubmit = vi.fn((event) => event.preventDefault());
    const draw = (props: object) => (
      // biome-ignore lint/a11y: the row behind the button
      <div onClick={onRowClick}>
        <form onSubmit={onSubmit}>
          <Button submits onClick={onClick} {...props}>
            Reboot
          </Button>
        </form>
      </div>
    );

    const { rerender } = render(draw({ [state]: true }));
    const button = screen.getByRole('button', { name: 'Reboot' });
    await user.click(button);
    // Enter, then the space after it: the two keys that press a native button.
    await user.keyboard('{Enter} ');
    expect(button).toBe(document.activeElement);
    for (const handler of [onClick, onRowClick, onSubmit]) expect(handler).not.toHaveBeenCalled();

    // The same button without the block lets one key press reach all three handlers, which shows
    // that the silence above came from the block.
    rerender(draw({}));
    await user.keyboard('{Enter}');
    for (const handler of [onClick, onRowClick, onSubmit]) expect(handler).toHaveBeenCalledOnce();
  },
);

it('says why it is off to who hears it read, points at it or presses it', async () => {
  const showError = vi.fn();
  registerServices({ globalLoaderService: () => ({ showError }) as never });
  const onClick = vi.fn();
  const draw = (right: Right) => (
    <Button right={right} disabled={false} onClick={onClick}>
      Reboot
    </Button>
  );
  // `right` alone is enough to block: `disabled` is false here.
  const { rerender } = render(draw('KIT.OFFLINE'));
  const button = screen.getByRole('button', { name: 'Reboot', description: 'Offline' });
  await userEvent.click(button);
  expect(showError).toHaveBeenCalledWith('Offline', 'lock');
  expect(onClick).not.toHaveBeenCalled();

  rerender(draw(true));
  await userEvent.click(button);
  expect(onClick).toHaveBeenCalledOnce();
});

it('sizes an icon that stands alone by its own height', () => {
  const sizeAt = (height?: 'small' | number) => {
    render(
      <Button height={height}>
        <SvgIcon iconName="icon-plus" />
      </Button>,
    );
    const { classList } = screen.getByTestId('icon-icon-plus');
    // Taken down after each height, since `getByTestId` throws when it finds two icons.
    cleanup();
    return [...classList].find((name) => name.startsWith('size-'));
  };
  // 24 is the last height that counts as small, 25 the first that doesn't.
  expect([sizeAt(), sizeAt('small'), sizeAt(24), sizeAt(25)]).toEqual([
    'size-2',
    'size-1',
    'size-1',
    'size-2',
  ]);
});
