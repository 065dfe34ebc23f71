import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { listKeys } from './listKeys';

afterEach(cleanup);

it.each([
  ['to the chosen one first', '{ArrowDown}', 'Backups'],
  ['up to it as well', '{ArrowUp}', 'Backups'],
  ['around at the end', '{ArrowDown}{End}{ArrowDown}', 'Alerts'],
  ['around at the start', '{ArrowDown}{Home}{ArrowUp}', 'Sites'],
  ['past what is disabled', '{ArrowDown}{Home}{ArrowDown}', 'Backups'],
  ['to the next with the same letter', '{ArrowDown}s', 'Scripts'],
  ['on among those with the same letter', '{ArrowDown}ss', 'Sensors'],
  ['to what begins with a word', '{ArrowDown}si', 'Sites'],
  ['nowhere for a word that none begins with', '{ArrowDown}x', 'Backups'],
  ['nowhere from a text that is typed', 'sites{Home}', ''],
])('leads %s', async (_, keys, expected) => {
  const user = userEvent.setup();
  render(
    // biome-ignore lint/a11y/noStaticElementInteractions: any list
    <div onKeyDown={(event) => listKeys(event, 'button')}>
      <input />
      <button type="button">Alerts</button>
      <button type="button" disabled>
        Apps
      </button>
      <button type="button" aria-current="true">
        Backups
      </button>
      <button type="button">Scripts</button>
      <button type="button">Sensors</button>
      <button type="button">Sites</button>
    </div>,
  );
  await user.click(screen.getByRole('textbox'));
  await user.keyboard(keys);
  expect(document.activeElement?.textContent).toBe(expected);
});
