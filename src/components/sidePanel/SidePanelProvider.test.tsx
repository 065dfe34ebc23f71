/*
 * Draws the provider around a router with three screens and checks which panel is seen, who is
 * told that it closes, and where the focus goes. Before each test a new router goes to the first
 * screen, and drawing that screen puts the panel manager into a variable that the tests share.
 * They open and close panels through it inside `act`, so that React has drawn the result by the
 * next line. What is seen is read back from the page, mostly by the one input that the default
 * content holds.
 */
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { hashLocationPlugin } from '@uirouter/core';
import {
  type ReactStateDeclaration,
  servicesPlugin,
  UIRouter,
  UIRouterReact,
  UIView,
} from '@uirouter/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { SidePanelFrame } from './SidePanelFrame';
import { SidePanelProvider } from './SidePanelProvider';
import { type PanelDescriptor, useSidePanelManager } from './sidePanelManager';

let router: UIRouterReact;
/**
 * Set whenever a screen is drawn, so it is there only after `render` in `beforeEach`.
 */
let manager: ReturnType<typeof useSidePanelManager>;

/**
 * With a tabIndex of -1 `main` takes the focus from a script but is no Tab stop, which is how
 * `usePanelFocus` tells a screen from a row.
 */
function Screen() {
  manager = useSidePanelManager();
  return (
    <main tabIndex={-1}>
      <button type="button">Row</button>
      <button type="button">Next page</button>
    </main>
  );
}

/**
 * Only `log` has an `agentId`. On the other two it is undefined, so a panel opened there belongs
 * to no site.
 */
const addresses = { inventory: '/inventory', device: '/device', log: '/:agentId/log' };

/**
 * Waits for the transition inside `act`, so the screen and the panel are drawn anew before a test
 * goes on.
 */
const go = (state: string, params?: object) =>
  act(async () => void (await router.stateService.go(state, params)));
/**
 * `more` is spread last and wins over the defaults. A test that passes its own `onClose` must
 * watch that one: the function returned here is then never handed to the manager.
 */
const open = (panelId: string, more: Partial<PanelDescriptor> = {}) => {
  const onClose = vi.fn();
  const content = <input aria-label={panelId} />;
  act(() => manager.open({ panelId, record: 1, content, onClose, ...more }));
  return onClose;
};
/**
 * Null without a panel, for one that `Activity` hides with `display: none`, and for content
 * without an input. `queryByRole` throws when it finds two panels, so this doesn't serve while one
 * slides out.
 */
const shown = () => {
  const panel = screen.queryByRole('complementary');
  return panel && panel.style.display !== 'none' ? panel.querySelector('input') : null;
};

beforeEach(async () => {
  router = new UIRouterReact();
  router.plugin(servicesPlugin);
  router.plugin(hashLocationPlugin);
  for (const [name, url] of Object.entries(addresses)) {
    const state: ReactStateDeclaration = { name, url, component: Screen };
    router.stateRegistry.register(state);
  }
  // Must come before `render`: the screen has to be drawn at once for `manager` to be set.
  await go('inventory');
  render(
    <UIRouter router={router}>
      <SidePanelProvider>
        <UIView />
      </SidePanelProvider>
    </UIRouter>,
  );
});
// The components go first, while the router that they listen to still exists.
afterEach(() => {
  cleanup();
  router.dispose();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

it('holds one panel: another one tells the former, the same one only changes', () => {
  const deviceClosed = open('DEVICE_DETAILS');
  // The same `panelId` keeps its place number, and `replace` calls `onClose` only when that number
  // changes.
  open('DEVICE_DETAILS', { onClose: deviceClosed });
  expect(deviceClosed).not.toHaveBeenCalled();
  // Openers often close the panel when they are told that it closes.
  const sensorsClosed = vi.fn(() => manager.close());
  open('SENSORS_PANEL', { onClose: sensorsClosed });
  expect(deviceClosed).toHaveBeenCalledOnce();
  expect(shown()?.getAttribute('aria-label')).toBe('SENSORS_PANEL');

  // An id that is not the open one closes nothing.
  act(() => manager.close('DEVICE_DETAILS'));
  expect(shown()).not.toBeNull();
  act(() => manager.close('SENSORS_PANEL'));
  expect(shown()).toBeNull();
  // Its `onClose` calls `close()` again. `replace` has emptied `opened` by then, so the inner call
  // finds no panel to tell and the count stays at one.
  expect(sensorsClosed).toHaveBeenCalledOnce();
});

it('shows the next record also when the content for one breaks', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.stubGlobal('reportError', vi.fn());
  // An object is no valid React child, so drawing this throws inside the panel's `Boundary`.
  const content = <p>{JSON.parse('{}')}</p>;
  open('details', { content });
  expect(screen.getByRole('button', { name: 'Row' })).toBeTruthy();
  // The record is the key of the element around the `Boundary`, so record 2 gets a new one that
  // has caught nothing.
  open('details', { record: 2 });
  expect(shown()?.getAttribute('aria-label')).toBe('details');
  open('details', { record: 3, content });
  // The broken content has no such button: it comes with the fallback, which is handed the panel's
  // `onClose`.
  await userEvent.click(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByRole('complementary')).toBeNull();
});

it('forgets what was typed for one record when it goes to another', async () => {
  open('DEVICE_DETAILS');
  await userEvent.type(shown() as HTMLInputElement, 'port 7');
  // A new element of the same type under the same key: React keeps the input in the page, and its
  // text with it.
  open('DEVICE_DETAILS');
  expect(shown()?.value).toBe('port 7');
  open('DEVICE_DETAILS', { record: 2 });
  expect(shown()?.value).toBe('');
});

it('gives the focus back to the row that it was opened from', async () => {
  const row = screen.getByRole('button', { name: 'Row' });
  row.focus();
  open('DEVICE_DETAILS');
  expect(document.activeElement).toBe(row);
  // The focus has to be inside the panel, or nowhere, when it closes. Had it moved to another
  // control of the screen, it would be left there.
  await userEvent.click(shown() as HTMLElement);
  act(() => manager.close());
  expect(document.activeElement).toBe(row);
});

it('is reached by the Tab key right after the row, past what follows the table', async () => {
  const row = screen.getByRole('button', { name: 'Row' });
  row.focus();
  const content = (
    <SidePanelFrame title="Core switch" onClose={() => manager.close()}>
      Online
    </SidePanelFrame>
  );
  open('DEVICE_DETAILS', { content });
  // The name travels by id: the panel hands its title id down through the context, and the frame's
  // heading takes it.
  expect(screen.getByRole('complementary', { name: 'Core switch' })).toBeDefined();
  // By itself Tab would go on to "Next page". The panel's key listener takes the key over because
  // the focus is still on the row.
  await userEvent.tab();
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Close' }));
  await userEvent.keyboard('{Enter}');
  expect(document.activeElement).toBe(row);
});

it('leaves the Tab key to the screen when no row has led to it', async () => {
  screen.getByRole('main').focus();
  open('DEVICE_DETAILS');
  await userEvent.tab();
  // `main` can't be a starting point with its negative tabIndex, so the listener lets the key pass
  // and Tab goes to the first button in it.
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Row' }));
});

it('gets the focus where it covers the page, and leaves it to the field that has it', async () => {
  // Answers every media query alike. `turn` changes `matches` before it sends the event, so that
  // whoever listens reads the new value.
  const media = Object.assign(new EventTarget(), { matches: true });
  vi.stubGlobal('matchMedia', () => media);
  const turn = (matches: boolean) =>
    act(() => void Object.assign(media, { matches }).dispatchEvent(new Event('change')));
  const fields = ['Name', 'Note'].map((name) => <input key={name} aria-label={name} />);
  open('DEVICE_DETAILS', { content: fields });
  expect(document.activeElement).toBe(screen.getByLabelText('Name'));
  screen.getByLabelText('Note').focus();
  // Covering the page again runs the focus effect again, but it moves nothing while the focus is
  // inside the panel.
  turn(false);
  turn(true);
  expect(document.activeElement).toBe(screen.getByLabelText('Note'));
  // The new record draws both fields anew. The focused "Note" is gone, so the first control gets
  // the focus.
  open('DEVICE_DETAILS', { content: fields, record: 2 });
  expect(document.activeElement).toBe(screen.getByLabelText('Name'));
});

it('keeps the focus when what had it is gone', async () => {
  const rows = (names: string[]) => (
    <SidePanelFrame title="Devices" onClose={() => {}}>
      {names.map((name) => (
        <button key={name} type="button">
          {name}
        </button>
      ))}
    </SidePanelFrame>
  );
  open('DEVICE_DETAILS', { content: rows(['Printer', 'Camera']) });
  screen.getByRole('button', { name: 'Printer' }).focus();
  // Same panel and same record, so the frame stays and only the focused button is taken out.
  open('DEVICE_DETAILS', { content: rows(['Camera']) });
  const next = screen.getByRole('button', { name: 'Camera' });
  await waitFor(() => expect(document.activeElement).toBe(next));
});

it('leaves with its screen and comes back as it was', async () => {
  const onClose = open('DEVICE_DETAILS', { options: { stateNames: ['inventory'] } });
  await userEvent.type(shown() as HTMLInputElement, 'port 7');
  // The panel is hidden, not closed: `Activity` keeps its input and the text in it, and `onClose`
  // is not called.
  await go('device');
  expect(shown()).toBeNull();
  await go('inventory');
  expect(shown()?.value).toBe('port 7');
  expect(onClose).not.toHaveBeenCalled();

  // Closed while it is hidden, it has nothing to slide out and must not return with its screen.
  await go('device');
  act(() => manager.close());
  await go('inventory');
  expect(shown()).toBeNull();
});

it('does not come back beside the same screen of another site', async () => {
  await go('log', { agentId: '1' });
  open('DEVICE_DETAILS', { options: { stateNames: ['log'] } });
  // The state is still `log`, but the panel keeps the site '1' that it was opened on, and '2'
  // differs from it.
  await go('log', { agentId: '2' });
  expect(shown()).toBeNull();
  await go('log', { agentId: '1' });
  expect(shown()).not.toBeNull();
});

it('goes along from screen to screen when it was opened outside of a site', async () => {
  // Opened where there is no `agentId`, so no later site counts as another one and the state names
  // alone decide.
  open('DEVICE_DETAILS', { options: { stateNames: ['inventory', 'log'] } });
  await go('log', { agentId: '1' });
  expect(shown()).not.toBeNull();
  await go('log', { agentId: '2' });
  expect(shown()).not.toBeNull();
});

it('slides out, with what it shows, while another one takes its place', async () => {
  let end = () => {};
  // Stays pending until `end` is called, which holds the former panel in its sliding out for as
  // long as the test needs.
  const finished = new Promise<void>((resolve) => {
    end = resolve;
  });
  vi.spyOn(Element.prototype, 'getAnimations').mockReturnValue([{ finished } as never]);
  open('DEVICE_DETAILS');
  // Written straight to the element: the text is still there later only if React moves this very
  // input along instead of drawing a new one.
  (shown() as HTMLInputElement).value = 'port 7';
  open('SENSORS_PANEL');
  // The leaving panel is drawn before the new one, so it comes first in the page.
  const [leaving, next] = document.querySelectorAll('aside');
  expect(leaving?.inert).toBe(true);
  expect(leaving?.querySelector('input')?.value).toBe('port 7');
  expect(next?.inert).toBe(false);
  // Once the animation has finished, `onLeft` clears the leaving panel and one is left.
  await act(async () => end());
  expect(screen.getAllByRole('complementary')).toEqual([next]);
  vi.restoreAllMocks();
});

it('stays folded away for the next panel, unless that one must be seen', async () => {
  open('DEVICE_DETAILS');
  await userEvent.click(screen.getByRole('button', { name: 'Collapse' }));
  // Whether the panel is folded is state of the provider, not of one panel, so the next one takes
  // it over.
  open('SENSORS_PANEL');
  expect(screen.getByTestId('resizable-box-collapsed')).toBeDefined();
  open('INTEGRATION_PANEL', { options: { forceExpand: true } });
  expect(screen.getByTestId('resizable-box-expanded')).toBeDefined();
});
