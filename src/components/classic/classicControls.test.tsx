/*
 * Tests classic controls and a few neighbours mostly as a person meets them, by role and text:
 * what disabled buttons do with presses, when tabs have titles, how an address is split, whether a
 * colour can be taken back and which classes an icon gets. Where props change during a test, the
 * same component is drawn again, so its state carries over.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import type { ColorName } from '@/kit/colors';
import { Layers } from '@/kit/layers/Layers';
import '@/kit/kit.texts';
import { RoundButton } from '@/kit/RoundButton';
import { SvgIcon } from '@/kit/SvgIcon';
import { ColoredRadio } from '../ColoredRadio';
import { DeviceHeader } from '../header/DeviceHeader';
import { FlatButton } from './buttons/FlatButton';
import { TvxButton } from './TvxButton';
import { TvxSvgIcon, type TvxSvgIconProps } from './TvxSvgIcon';
import { TvxTabs } from './TvxTabs';

afterEach(cleanup);

it('swallows taps while disabled, unless it is to say why', async () => {
  const user = userEvent.setup();
  const onClick = vi.fn();
  const { rerender } = render(<TvxButton label="Reboot" disabled onClick={onClick} />);
  await user.click(screen.getByRole('button', { name: 'Reboot' }));
  expect(onClick).not.toHaveBeenCalled();
  // Now the button itself is no longer disabled, only drawn that way, so the press reaches the
  // handler.
  rerender(<TvxButton label="Reboot" disabled enableDisabledClick onClick={onClick} />);
  await user.click(screen.getByRole('button', { name: 'Reboot' }));
  expect(onClick).toHaveBeenCalledOnce();
});

// The icon has a handler of its own inside the button's. While the button is disabled neither may
// run, though the press lands on the icon.
it('a round button that is disabled keeps presses from what stands in it', async () => {
  const onClick = vi.fn();
  const draw = (disable: boolean) => (
    <RoundButton disable={disable} aria-label="Add" onClick={onClick}>
      <SvgIcon iconName="plus" onClick={onClick} aria-label="plus" />
    </RoundButton>
  );
  const { rerender } = render(draw(true));
  await userEvent.click(screen.getByLabelText('plus'));
  expect(onClick).not.toHaveBeenCalled();
  rerender(draw(false));
  await userEvent.click(screen.getByLabelText('plus'));
  // One press counts twice: the icon's handler runs first, then the event bubbles up to the
  // button's.
  expect(onClick).toHaveBeenCalledTimes(2);
});

it('explains a disabled flat button instead of running it', async () => {
  const user = userEvent.setup();
  const onClick = vi.fn();
  // The popup is opened by a call and is not part of the button, so Layers has to be on the page
  // for the dialog to be found.
  render(
    <>
      <FlatButton label="Restart" disabled disabledMsg="The site is offline." onClick={onClick} />
      <Layers />
    </>,
  );
  await user.click(screen.getByRole('button', { name: 'Restart' }));
  expect(screen.getByRole('dialog').textContent).toContain('The site is offline.');
  expect(onClick).not.toHaveBeenCalled();
  await user.keyboard('{Enter}');
});

// Disabled tabs do not count: "more" is there from the start, but "info" still stands alone and
// shows its content without a title. Once "more" is enabled, both titles appear.
it('hides the title of a tab that stands alone', () => {
  const info = { label: 'Info', content: 'Sent each month' };
  const more = { label: 'Learn more', content: '', disabled: true };
  const { rerender } = render(<TvxTabs tabs={{ info, more }} value="info" onChange={() => {}} />);
  expect(screen.getByText('Sent each month')).toBeTruthy();
  expect(screen.queryByRole('tab')).toBeNull();
  const tabs = { info, more: { ...more, disabled: false } };
  rerender(<TvxTabs tabs={tabs} value="info" onChange={() => {}} />);
  expect(screen.getAllByRole('tab')).toHaveLength(2);
});

it.each([
  ['192.168.1.20', '1.20'],
  ['fe80::1c2d:9f', ''],
])('lets the end of the address %s stand out', (ip, end) => {
  render(<DeviceHeader name="Core switch" ip={ip} />);
  const address = screen.getByRole('definition');
  // The address must read whole although it is split over elements. Of the IPv4 one the last two
  // numbers are bold; for the IPv6 one the bold element is there but empty, since a missing one
  // would give undefined and fail.
  expect([address.textContent, address.querySelector('b')?.textContent]).toEqual([ip, end]);
});

/**
 * Holds the chosen colour and prints it in an output element, which has the role "status", so that
 * a test can read it; "none" stands for no choice.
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
  // The first press changed nothing, so "online" is still selected here and the next press is
  // again one on the selected colour.
  rerender(<Example canBeUnselected />);
  await user.click(screen.getByRole('button', { name: 'online' }));
  expect(screen.getByRole('status').textContent).toBe('none');
});

// Each row holds the props, the classes expected besides tvx-icon, and the inline colour. Of the
// numbers, 1 gives extra small, -3 still gives tiny and 9 gives no size class; a width leaves the
// size class out too. A hexadecimal colour moves to the style and leaves no colour class, and
// hexColor wins over a palette name.
it.each<[Partial<TvxSvgIconProps>, string, string]>([
  [{ size: 1 }, 'size-extra-small dark-gray', ''],
  [{ size: -3 }, 'size-tiny dark-gray', ''],
  [{ size: 9 }, 'dark-gray', ''],
  [{ size: 'small' }, 'size-small dark-gray', ''],
  [{ size: 'tvx-badge-icon' }, 'tvx-badge-icon dark-gray', ''],
  [{}, 'size-normal dark-gray', ''],
  [{ width: 90 }, 'dark-gray', ''],
  [{ color: 'light-blue' }, 'size-normal light-blue', ''],
  [{ color: '#ff0000' }, 'size-normal', '#ff0000'],
  [{ color: 'light-blue', hexColor: '#ff0000' }, 'size-normal', '#ff0000'],
])('draws an icon with %j', (props, classes, color) => {
  render(<TvxSvgIcon iconId="icon-warning" {...props} />);
  // The test id puts "icon-" before the name, which already begins with it here.
  const icon = screen.getByTestId('icon-icon-warning');
  const known = ['tvx-icon', ...classes.split(' ')];
  // Sorting makes the order of classes irrelevant, while comparing whole lists also catches a
  // class too many.
  expect([...icon.classList].toSorted()).toEqual(known.toSorted());
  expect(icon.style.color).toBe(color);
});
