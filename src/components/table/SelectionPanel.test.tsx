/*
 * Shows the selection panel for as long as a checkbox is ticked, opens and closes it by keyboard,
 * and checks that a double press on its close button leaves the tick alone.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { hashLocationPlugin, servicesPlugin, UIRouter, UIRouterReact } from '@uirouter/react';
import { useState } from 'react';
import { expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { ignoreSecondPresses } from '@/kit/layers/doublePress';
import { SidePanelProvider } from '../sidePanel/SidePanelProvider';
import { SelectionPanel } from './SelectionPanel';

function Sites() {
  const [selected, setSelected] = useState<object[]>([]);
  const isTicked = selected.length > 0;
  return (
    <>
      <input
        type="checkbox"
        checked={isTicked}
        onChange={() => setSelected(isTicked ? [] : [{ id: 1 }])}
      />
      {isTicked && (
        <SelectionPanel list={{ selected }} title="1 site selected">
          Edit
        </SelectionPanel>
      )}
    </>
  );
}

it('a second space bar that closes it does not untick the row that has the focus again', async () => {
  const person = userEvent.setup();
  const router = new UIRouterReact();
  router.plugin(servicesPlugin);
  router.plugin(hashLocationPlugin);
  ignoreSecondPresses(document);
  // Each query with a minimum width matches, so the panel finds the window wide and opens as soon
  // as the row is ticked.
  vi.spyOn(window, 'matchMedia').mockImplementation(
    (query) => Object.assign(new EventTarget(), { matches: query.includes('min-') }) as never,
  );
  // It is still sliding out.
  const finished = new Promise(() => {});
  // This promise never settles, so the closing animation lasts until the test ends.
  vi.spyOn(Element.prototype, 'getAnimations').mockReturnValue([{ finished } as never]);
  render(
    <UIRouter router={router}>
      <SidePanelProvider>
        <Sites />
      </SidePanelProvider>
    </UIRouter>,
  );
  const tick = screen.getByRole<HTMLInputElement>('checkbox');
  tick.focus();
  // A busy machine takes longer between two presses than people do.
  const time = vi.spyOn(Event.prototype, 'timeStamp', 'get').mockReturnValue(1000);
  await person.keyboard('[Space]');
  // A second has passed since the opening press, so the next one counts as a press of its own.
  time.mockReturnValue(2000);
  screen.getByRole('button', { name: 'Close' }).focus();
  // Both presses bear the time 2000: the first closes the panel, the second reaches the checkbox.
  await person.keyboard('[Space][Space]');
  expect(document.activeElement).toBe(tick);
  expect(tick.checked).toBe(true);
});
