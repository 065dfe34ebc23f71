/*
 * Runs popups through `tvxPopup` as a person would use them: by buttons, keys and presses beside
 * them. Most tests start a popup with `opened`, act on it, and ask `outcome` what its promise
 * settled with or whether it is still pending. The popups and their queues live in modules,
 * outside React, so they outlast a rendered tree and have to be closed after each test.
 */
import { act, cleanup, render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { Layers } from './Layers';
import { openLayers } from './openLayer';
import { tvxPopup } from './tvxPopup';
import { popOutWindows } from './useNewWindow';

const user = userEvent.setup();
/**
 * Stands for a promise that is still pending; no popup here closes with this text.
 */
const open = 'still open';

/** Opens a popup and lets it appear. */
function opened(popup: () => Promise<unknown>): Promise<unknown> {
  let result: Promise<unknown> = Promise.resolve();
  act(() => {
    result = popup();
  });
  // Must not become an async function: that would adopt the popup's promise, and awaiting it would
  // wait until the popup closes.
  return result;
}

/** What the popup closed with, or that it didn't. */
function outcome(popup: Promise<unknown>): Promise<unknown> {
  // The third argument of `setTimeout` goes to `resolve`, so after 20 ms the race ends with
  // `open`. The popup's promise is left as it was and can be asked again later in the same test.
  return Promise.race([popup, new Promise((resolve) => setTimeout(resolve, 20, open))]);
}

const press = (name: string) => user.click(screen.getByRole('button', { name }));
/**
 * The target is the dialog element itself, not something inside it; that is what counts as a press
 * beside the content.
 */
const pressBackdrop = () => user.click(screen.getByRole('dialog'));

beforeEach(() => void render(<Layers />));
afterEach(async () => {
  // A popup left in the queue would hold back those of the next test. The timeout lets the promise
  // handlers finish while the tree is still mounted.
  openLayers.closeAll();
  await new Promise((resolve) => setTimeout(resolve));
  cleanup();
});

describe('a button of a popup', () => {
  // A plain `false` closes the popup and is its result, whereas a promised `false` keeps it open,
  // as a rejection does. Only `preventDefault` keeps it open without a promise.
  it.each([
    ['returns a value', () => 7, 7],
    ['returns false', () => false, false],
    ['does nothing', undefined, undefined],
    ['prevents the default', (event: Event) => event.preventDefault(), open],
    ['promises a true value', async () => 'saved', 'saved'],
    ['promises a false value', async () => false, open],
    ['promises and fails', () => Promise.reject(new Error('refused')), open],
  ])('that %s', async (_, onTap, expected) => {
    const popup = opened(() =>
      tvxPopup.custom({ buttons: [{ text: 'Go', onTap: onTap as never }] }),
    );
    await press('Go');
    expect(await outcome(popup)).toBe(expected);
  });

  it('runs once, however often it is pressed while it works', async () => {
    // Never settles, so the button is still at work during the second and third attempt.
    const onTap = vi.fn(() => new Promise(() => {}));
    opened(() => tvxPopup.custom({ buttons: [{ text: 'Save', onTap, isOkButton: true }] }));
    await press('Save');
    await user.keyboard('{Enter}');
    await press('Save');
    expect(onTap).toHaveBeenCalledOnce();
  });

  it('waits for valid fields where it is told to', async () => {
    const popup = opened(() =>
      tvxPopup.custom({
        contentTemplate: <input aria-label="Name" required />,
        buttons: [{ text: 'Save', onlyIfValid: true, onTap: () => 'saved' }],
      }),
    );
    await press('Save');
    // The required field is empty, so `onTap` has not run. The same popup is asked again once the
    // field is filled.
    expect(await outcome(popup)).toBe(open);
    await user.type(screen.getByLabelText('Name'), 'Core switch');
    await press('Save');
    expect(await outcome(popup)).toBe('saved');
  });
});

describe('a question', () => {
  // Escape and the cancel button answer `false`, but a press beside the question gives
  // `undefined`: a caller can tell a refusal from no answer.
  it.each([
    ['the confirming button', () => press('OK'), true],
    ['the cancel button', () => press('Cancel'), false],
    ['Enter', () => user.keyboard('{Enter}'), true],
    ['Escape', () => user.keyboard('{Escape}'), false],
    ['a press beside it', pressBackdrop, undefined],
  ])('is answered by %s', async (_, answer, expected) => {
    const popup = opened(() => tvxPopup.confirm({ title: 'Remove the site?' }));
    await answer();
    expect(await outcome(popup)).toBe(expected);
  });

  it('that must not be passed over closes by its buttons alone', async () => {
    const hidePopupCallback = vi.fn();
    const popup = opened(() =>
      tvxPopup.custom({
        preventClosing: true,
        hidePopupCallback,
        buttons: [{ text: 'Accept', onTap: () => 'accepted' }],
      }),
    );
    await pressBackdrop();
    await user.keyboard('{Escape}');
    expect(await outcome(popup)).toBe(open);
    await press('Accept');
    expect(await outcome(popup)).toBe('accepted');
    expect(hidePopupCallback).not.toHaveBeenCalled();
  });

  it('tells when it was closed without an answer, but not for a press that began inside', async () => {
    const hidePopupCallback = vi.fn();
    const popup = opened(() => tvxPopup.alert({ title: 'Selected text', hidePopupCallback }));
    const backdrop = screen.getByRole('dialog');
    // `>` keeps the mouse button down and `/` lets it go: the press starts on the title and ends
    // on the backdrop, as when someone selects text and slips outside.
    await user.pointer([
      { keys: '[MouseLeft>]', target: screen.getByText('Selected text') },
      { keys: '[/MouseLeft]', target: backdrop },
    ]);
    expect(await outcome(popup)).toBe(open);
    await user.click(backdrop);
    expect(await outcome(popup)).toBeUndefined();
    expect(hidePopupCallback).toHaveBeenCalledOnce();
  });
});

it('a popup of a kind that nobody knows is a neutral one', async () => {
  // `as never` gets a type past the compiler that the options don't allow.
  opened(() => tvxPopup.alert({ title: 'Moved', type: 'info' as never }));
  expect((await screen.findByRole('dialog')).className).toContain('tvx-neutral');
});

describe('several popups', () => {
  const isShown = (title: string) => screen.queryByRole('heading', { name: title }) !== null;

  it('come one after the other, unless one is urgent', async () => {
    opened(() => tvxPopup.alert({ title: 'First' }));
    opened(() => tvxPopup.alert({ title: 'Second' }));
    opened(() => tvxPopup.alert({ title: 'Urgent', forceOpening: true }));
    await screen.findByText('Urgent');
    expect([isShown('First'), isShown('Second')]).toEqual([true, false]);
    // Two popups are shown, so it takes two presses. After the first one is still open and the
    // queue isn't free; only when both are closed does "Second" get its turn.
    await user.keyboard('{Enter}');
    await user.keyboard('{Enter}');
    await waitFor(() => expect(isShown('Second')).toBe(true));
  });

  // The form waits for the promise of its button, and that promise waits for the question. If the
  // question queued behind the form, neither could ever close. "OK" gives `true`, which then
  // closes the form with `true` as well.
  it('that a button opens while it works are shown at once', async () => {
    const form = opened(() =>
      tvxPopup.custom({
        buttons: [{ text: 'Delete', onTap: () => tvxPopup.confirm({ title: 'Sure?' }) }],
      }),
    );
    await press('Delete');
    await press('OK');
    expect(await outcome(form)).toBe(true);
  });

  it('wait for those of their own window alone, and stay there', async () => {
    const page = document.implementation.createHTMLDocument();
    // A document made this way has no window, so it borrows that of the test.
    Object.defineProperty(page, 'defaultView', { value: window });
    const popOut = { document: page, isOpen: true };
    popOutWindows.add(popOut);
    const titles = () =>
      [document, page].map(({ body }) =>
        [...body.querySelectorAll('h2')].map(({ textContent }) => textContent),
      );
    // Where a popup goes is decided when it is opened, by which document has the focus then.
    page.hasFocus = () => true;
    opened(() => tvxPopup.alert({ title: 'There' }));
    opened(() => tvxPopup.alert({ title: 'There, too' }));
    page.hasFocus = () => false;
    opened(() => tvxPopup.alert({ title: 'Here' }));
    // "Here" doesn't wait for "There", as each window has its own queue; "There, too" waits in the
    // second one.
    await waitFor(() => expect(titles()).toEqual([['Here'], ['There']]));
    await user.click(within(page.body).getByRole('button', { name: 'OK' }));
    await waitFor(() => expect(titles()).toEqual([['Here'], ['There, too']]));
    popOutWindows.delete(popOut);
  });

  it('are closed by their id, also before they are shown', async () => {
    opened(() => tvxPopup.alert({ title: 'First' }));
    const waiting = opened(() => tvxPopup.alert({ title: 'Install', popupId: 'installAgent' }));
    // "Install" is still waiting behind "First". Closing it takes it out of the queue, settles it
    // with `undefined` and frees its id, so nothing follows when "First" closes.
    tvxPopup.popups.installAgent?.close();
    expect(await outcome(waiting)).toBeUndefined();
    expect(tvxPopup.popups.installAgent).toBeUndefined();
    await press('OK');
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  });

  it('are all gone once everything is closed, also those that wait', async () => {
    const popups = ['First', 'Second'].map((title) => opened(() => tvxPopup.alert({ title })));
    act(() => openLayers.closeAll());
    // "First" settles because its layer closes; "Second" never had a layer and settles through the
    // abort signal it listens to while waiting.
    expect(await Promise.all(popups.map(outcome))).toEqual([undefined, undefined]);
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  });

  it('with the same id leave the id to the newer one', async () => {
    const older = opened(() =>
      tvxPopup.alert({ title: 'Older', popupId: 'form', okText: 'Close older' }),
    );
    const newer = opened(() =>
      tvxPopup.alert({ title: 'Newer', popupId: 'form', forceOpening: true }),
    );
    // The older popup settles while the id already belongs to the newer one, so it must leave the
    // entry alone. Otherwise the `close` below would find nothing and the newer popup would stay
    // open.
    await press('Close older');
    await older;
    tvxPopup.popups.form?.close();
    expect(await outcome(newer)).toBeUndefined();
  });
});

it('offers sort orders: the present one turns round, another keeps the direction', async () => {
  const sortingOptionsCallback = vi.fn();
  const options = {
    sortingByOptions: [
      { property: 'name', name: 'Name' },
      { property: 'status', name: 'Status' },
    ],
    sortingUniqueKey: 'sorting.test',
    sortingOptionsSelected: { orderBy: 'name', reverse: false },
    sortingOptionsCallback,
  };
  // The order matters. "Name" is the present order, so `reverse` turns from false to true;
  // "Status" then keeps that true, although `options` was written with false.
  for (const choice of ['Name', 'Status']) {
    const popup = opened(() => tvxPopup.sorting(options));
    await press(choice);
    // Waits until this popup has closed before the next one with the same buttons opens.
    await popup;
  }
  expect(sortingOptionsCallback.mock.calls).toEqual([
    [{ orderBy: 'name', reverse: true }],
    [{ orderBy: 'status', reverse: true }],
  ]);
});
