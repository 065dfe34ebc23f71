/*
 * Tests three controls: what a disabled button does with presses, whether a chosen colour can be
 * taken back, and which class an icon gets for its size. The first two press a control, draw it
 * again with a changed prop and press once more, so one mounted component is seen under both
 * settings.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import type { ColorName } from '@/kit/colors';
import { ColoredRadio } from './ColoredRadio';
import { TvxButton } from './TvxButton';
import { TvxSvgIcon } from './TvxSvgIcon';

// Unmounts what a test has drawn, so that the queries of the next one do not find it as well.
afterEach(cleanup);

it('swallows taps while disabled, unless it is to say why', async () => {
  const user = userEvent.setup();
  const onClick = vi.fn();
  const { rerender } = render(<TvxButton label="Reboot" disabled onClick={onClick} />);
  await user.click(screen.getByRole('button', { name: 'Reboot' }));
  expect(onClick).not.toHaveBeenCalled();
  rerender(<TvxButton label="Reboot" disabled enableDisabledClick onClick={onClick} />);
  await user.click(screen.getByRole('button', { name: 'Reboot' }));
  // The mock keeps its count across the rerender, so exactly one call also proves that the first
  // press added none.
  expect(onClick).toHaveBeenCalledOnce();
});

/**
 * Keeps the colour as a parent would and prints it in an output element, whose built-in role is
 * status. That is where the test reads it.
 */
function Example({ canBeUnselected }: { canBeUnselected: boolean }) {
  const [color, setColor] = useState<ColorName | undefined>('online');
  return (
    <>
      <ColoredRadio
        color="online"
        value={color}
        onChange={setColor}
        canBeUnselected={canBeUnselected}
      />
      <output>{color ?? 'none'}</output>
    </>
  );
}

it('takes a colour back only where that is allowed', async () => {
  const user = userEvent.setup();
  const { rerender } = render(<Example canBeUnselected={false} />);
  await user.click(screen.getByRole('button', { name: 'online' }));
  expect(screen.getByRole('status').textContent).toBe('online');
  // The state outlives the rerender, so online is still chosen when the second press takes it
  // back.
  rerender(<Example canBeUnselected />);
  await user.click(screen.getByRole('button', { name: 'online' }));
  expect(screen.getByRole('status').textContent).toBe('none');
});

it.each([
  [1, 'size-extra-small'],
  [-3, 'size-tiny'],
  ['small', 'size-small'],
  [undefined, 'size-normal'],
] as const)('draws an icon of size %s', (size, expected) => {
  render(<TvxSvgIcon iconId="icon-warning" size={size} />);
  expect(screen.getByTestId('icon-icon-warning').classList).toContain(expected);
});
