/*
 * Drives the picker through its real popup by keyboard and checks the time left on the form's
 * button after each way of closing.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, expect, it } from 'vitest';
import { Layers } from '@/kit/layers/Layers';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { registerServices } from '@/platform/injector';
import '@/kit/kit.texts';
import { TimePicker } from './TimePicker';
import { timeOfDay } from './timeOfDay';

// Opening the picker injects this service, so it must be registered before the first click.
registerServices({ tvxPopup: () => tvxPopup });
afterEach(cleanup);

function Report() {
  const [time, setTime] = useState(timeOfDay(0, 0));
  return (
    <>
      <TimePicker value={time} onChange={setTime} popupTitle="Send at" />
      <Layers />
    </>
  );
}

it.each([
  ['Cancel', '12:00 AM'],
  ['Set', '01:45 PM'],
  ['Escape', '01:45 PM'],
])('is in the form with every step; "%s" leaves %s', async (answer, time) => {
  const user = userEvent.setup();
  render(<Report />);
  await user.click(screen.getByRole('button', { name: 'Send at: 12:00 AM' }));
  // Focus starts on the hours: up turns 12 into 01, still AM; down turns minutes 00 into 45; up on
  // the last unit flips to PM.
  await user.keyboard('{ArrowUp}{Tab}{ArrowDown}{Tab}{ArrowUp}');
  expect(screen.getByText('01:45 PM')).toBeTruthy();
  if (answer === 'Escape') await user.keyboard('{Escape}');
  else await user.click(screen.getByRole('button', { name: answer }));
  expect(screen.getByRole('button', { name: `Send at: ${time}` })).toBeTruthy();
});
