/*
 * Checks modals in a rendered document: which events get out of them, which layer is asked to
 * close, and where the focus goes as they come and go. Mock callbacks and `rerender` play the
 * owner, so a modal that is asked to close stays up until the test passes `show` as false. Several
 * steps wait, because a layer leaves and hands back the focus asynchronously.
 */
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { StrictMode } from 'react';
import { afterEach, describe, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { useOutsideClick } from '../useOutsideClick';
import { focusWhenFree } from './focusWhenFree';
import { Modal } from './Modal';
import { ModalFooter } from './ModalParts';

const user = userEvent.setup();
// Layers are portalled into the body, so a dialog left from one test would be found by the role
// queries of the next.
afterEach(cleanup);

// React events bubble along the component tree, not the document, so a portal alone would not keep
// them from the surrounding `div`. `user.type` clicks the field before it types, which covers
// mouse, key and change events at once.
it('keeps its events from the row and the form that it is declared in', async () => {
  const heard = vi.fn();
  render(
    // biome-ignore lint/a11y/noStaticElementInteractions: a row that opens on a click
    <div onClick={heard} onKeyDown={heard} onMouseDown={heard} onChange={heard}>
      <Modal show title="Note" onCloseClick={vi.fn()}>
        <input aria-label="Text" />
      </Modal>
    </div>,
  );
  await user.type(screen.getByLabelText('Text'), 'Replaced the antenna');
  expect(heard).not.toHaveBeenCalled();
});

/**
 * An empty element, so a press on anything else on the page counts as outside it.
 */
function Panel({ onOutside }: { onOutside(): void }) {
  return <div ref={useOutsideClick<HTMLDivElement>(onOutside)} />;
}

it('tells of presses inside it to its own panels, not to those below', async () => {
  const [below, inside] = [vi.fn(), vi.fn()];
  render(
    <>
      <Panel onOutside={below} />
      <Modal show title="Devices" onCloseClick={vi.fn()}>
        <Panel onOutside={inside} />
        <p>34 ports</p>
      </Modal>
    </>,
  );
  // The paragraph lies outside both panels, yet just the one in the modal may hear of it: 0 calls
  // below, 1 inside.
  await user.click(screen.getByText('34 ports'));
  expect([below, inside].map((heard) => heard.mock.calls.length)).toEqual([0, 1]);
});

// Child effects run before those of their parent, so two modals mounted together would stack the
// wrong way round if the content did not wait for its layer to stand. Strict mode also runs the
// effects twice, which puts the order to the test again.
it('opens what is declared inside it above itself, even when both are there from the start', async () => {
  const asked: string[] = [];
  const modal = (title: string) => ({
    show: true,
    title,
    onCloseClick: () => void asked.push(title),
  });
  render(
    <StrictMode>
      <Modal {...modal('Devices')}>
        <Modal {...modal('Details')}>34 ports</Modal>
      </Modal>
    </StrictMode>,
  );
  await user.keyboard('{Escape}');
  expect(asked).toEqual(['Details']);
});

describe('a modal asks once to be closed by', () => {
  const backButton = () => act(() => document.dispatchEvent(new Event('backbutton')));

  // The click beside it lands on the `dialog` element itself, which is how the layer recognises
  // its backdrop. The text sits in the card, so a click there has another target and asks 0 times.
  it.each([
    ['its button', () => user.click(screen.getByRole('button', { name: 'Close' })), 1],
    ['Escape', () => user.keyboard('{Escape}'), 1],
    ['a click beside it', () => user.click(screen.getByRole('dialog')), 1],
    ['the back button', backButton, 1],
    ['a click inside: never', () => user.click(screen.getByText('34 ports')), 0],
  ])('%s', async (_, close, times) => {
    const onCloseClick = vi.fn();
    render(
      <Modal show title="Details" onCloseClick={onCloseClick}>
        34 ports
      </Modal>,
    );
    await close();
    expect(onCloseClick).toHaveBeenCalledTimes(times);
    expect(screen.getByRole('dialog', { name: 'Details' })).toBeDefined();
  });
});

it('stands until its owner takes it away, also when the browser closes it', async () => {
  const onCloseClick = vi.fn();
  const modal = { title: 'Update', onCloseClick, children: '3 minutes left' };
  const { rerender } = render(<Modal show {...modal} />);
  // Closes the element directly, so no `cancel` event asks first. The layer's `close` listener has
  // to show it again and pass the request on.
  act(() => screen.getByRole<HTMLDialogElement>('dialog').close());
  expect(onCloseClick).toHaveBeenCalledOnce();
  expect(screen.getByRole<HTMLDialogElement>('dialog').open).toBe(true);
  rerender(<Modal show={false} {...modal} />);
  // The content goes once the exit animations have settled, which takes a promise even when there
  // are none.
  await waitFor(() => expect(screen.queryByText('3 minutes left')).toBeNull());
});

it('tells a footer with several buttons from one with a single one', () => {
  render(
    <>
      <ModalFooter>Save</ModalFooter>
      <ModalFooter>
        <i>Cancel</i>
        <b>Save</b>
      </ModalFooter>
    </>,
  );
  const isMultiple = (footer: HTMLElement) =>
    footer.classList.contains('modal__footer--multiple-child');
  expect(screen.getAllByTestId('modalFooter').map(isMultiple)).toEqual([false, true]);
});

// With "Password" no button has that name, so the fallback focuses the field itself: it then is
// both the opener and the field that waits for the focus.
it.each(['Sign in', 'Password'])(
  'a field to type anew has the focus once the layer over it has gone, opened from "%s"',
  async (opener) => {
    const page = (show: boolean) => (
      <>
        <button type="button">Sign in</button>
        <input aria-label="Password" defaultValue="wrong" />
        <Modal show={show} title="Signing in" onCloseClick={vi.fn()} />
      </>
    );
    const { rerender } = render(page(false));
    (screen.queryByRole('button', { name: opener }) ?? screen.getByLabelText(opener)).focus();
    rerender(page(true));
    const password = screen.getByLabelText<HTMLInputElement>('Password');
    // Called while the modal still stands, so the focus may not move yet; it has to follow when
    // the layer goes.
    focusWhenFree(password);
    expect(document.activeElement).not.toBe(password);
    rerender(page(false));
    // The layer gives the focus back a moment later, and must leave it here.
    await act(async () => {});
    // The selection runs from 0 to 5 because `wrong` has five characters.
    expect(document.activeElement).toBe(password);
    // What is typed replaces it.
    expect([password.selectionStart, password.selectionEnd]).toEqual([0, 5]);
  },
);

it('gives the focus back past the form that it was opened from while that was sent', async () => {
  const layers = (form: boolean, next: boolean) => (
    <>
      <button type="button">Add</button>
      <Modal show={form} title="Organization" onCloseClick={vi.fn()}>
        <input aria-label="Name" />
      </Modal>
      <Modal show={next} title="Sites" onCloseClick={vi.fn()} />
    </>
  );
  const { rerender } = render(layers(false, false));
  // The asynchronous `act` lets the promises of a leaving layer run before the next step.
  const show = (form: boolean, next: boolean) => act(async () => rerender(layers(form, next)));
  const opener = screen.getByRole('button', { name: 'Add' });
  opener.focus();
  await show(true, false);
  // The field is locked.
  screen.getByLabelText('Name').blur();
  await show(true, true);
  // The form goes while the second modal stands, so what that one was opened from no longer exists
  // when it closes. The focus must then go one step further back, to the "Add" button.
  await show(false, true);
  await show(false, false);
  await waitFor(() => expect(document.activeElement).toBe(opener));
});
