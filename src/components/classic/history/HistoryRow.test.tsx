/*
 * Checks that a history row names the group its device belongs to, and what it passes on when
 * pressed. The group data is written straight into the service that the row is expected to read
 * from.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { DeviceGroup } from '@/domain/devices/DeviceGroup';
import { inject } from '@/platform/injector';
import { signInAs } from '../../../../tests/support/sampleSession';
import { HistoryRow } from './HistoryRow';

// The row is unmounted before the logout, so that it is no longer on the page when the session
// ends.
afterEach(async () => {
  cleanup();
  await inject('userService').logout();
});

it('tells whose device it is, and hands on what it is about', async () => {
  await signInAs('owner');
  // Device 7 leads to the key `keller`, and that key to the group with its name. Device 8 has no
  // such entry.
  Object.assign(inject('deviceGroupService').data, {
    groups: { keller: new DeviceGroup({ name: 'The Kellers', type: 'FAMILY' }, 'keller') },
    devicesGroupMap: { 7: 'keller' },
  });
  const clickCallback = vi.fn();
  const phone = { id: 7, entity: 'Device', name: 'Phone', picture: 'phone.jpg', type: 'mobile' };
  const draw = (id: number) => (
    <HistoryRow
      {...phone}
      id={id}
      event="Came online"
      time={0}
      showDeviceGroup
      clickCallback={clickCallback}
    />
  );
  const { rerender } = render(draw(7));
  expect(screen.getByText('Came online · The Kellers')).toBeTruthy();
  expect(screen.getByTestId('icon-team')).toBeTruthy();
  await userEvent.click(screen.getByText('Phone'));
  // The callback gets the element alone, without the event or the time of the entry.
  expect(clickCallback.mock.calls).toEqual([[phone]]);

  rerender(draw(8));
  expect(screen.getByText('Came online')).toBeTruthy();
  expect(screen.queryByTestId('icon-team')).toBeNull();
});
