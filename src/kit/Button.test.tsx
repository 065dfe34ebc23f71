import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { Button } from './Button';
import { SvgIcon } from './SvgIcon';

afterEach(cleanup);

it.each(['disabled', 'loading'])(
  'does nothing while %s, neither by pointer nor by key',
  async (state) => {
    const user = userEvent.setup();
    const onClick = vi.fn();
    const onRowClick = vi.fn();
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
    await user.keyboard('{Enter} ');
    expect(button).toBe(document.activeElement);
    for (const handler of [onClick, onRowClick, onSubmit]) expect(handler).not.toHaveBeenCalled();

    rerender(draw({}));
    await user.keyboard('{Enter}');
    for (const handler of [onClick, onRowClick, onSubmit]) expect(handler).toHaveBeenCalledOnce();
  },
);

it('sizes an icon that stands alone by its own height', () => {
  const sizeAt = (height?: 'small' | number) => {
    render(
      <Button height={height}>
        <SvgIcon iconName="icon-plus" />
      </Button>,
    );
    const { classList } = screen.getByTestId('icon-icon-plus');
    cleanup();
    return [...classList].find((name) => name.startsWith('size-'));
  };
  expect([sizeAt(), sizeAt('small'), sizeAt(24), sizeAt(25)]).toEqual([
    'size-2',
    'size-1',
    'size-1',
    'size-2',
  ]);
});
