/*
 * Holds a button that uses `usePress` by finger, mouse and key, and reads the order of the calls
 * from its text: + for a press, - for a release.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, expect, it } from 'vitest';
import { usePress } from './usePress';

afterEach(cleanup);

function Volume() {
  const [events, setEvents] = useState('');
  const press = usePress({
    onPress: () => setEvents(`${events}+`),
    onRelease: () => setEvents(`${events}-`),
  });
  return (
    <button type="button" {...press}>
      {events}
    </button>
  );
}

it('acts once while it is held, by finger, mouse or key', async () => {
  const user = userEvent.setup();
  render(<Volume />);
  const button = screen.getByRole('button');
  // After a touch, browsers send the events of a mouse as well.
  await user.pointer({ keys: '[TouchA]', target: button });
  // The hook listens to pointer events and not to those of the mouse, so these two add nothing.
  fireEvent.mouseDown(button);
  fireEvent.mouseUp(button);
  expect(button.textContent).toBe('+-');

  // Leaving the button already releases it; letting go elsewhere adds no second -.
  await user.pointer([{ keys: '[MouseLeft>]', target: button }, { target: document.body }]);
  await user.pointer('[/MouseLeft]');
  expect(button.textContent).toBe('+-+-');

  button.focus();
  // Enter goes down three times, as when a held key repeats, but only the first adds a +.
  await user.keyboard('{Enter>3}');
  expect(button.textContent).toBe('+-+-+');
  await user.keyboard('{/Enter}');
  expect(button.textContent).toBe('+-+-+-');
});
