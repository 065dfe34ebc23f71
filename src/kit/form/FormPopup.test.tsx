/*
 * Checks what is told in a banner when people leave a form whose request is still open. The same
 * form is put in a popup, in a modal and on a card, all with the same props, so `draw` can render
 * each of them. It hands back `refuse`, and the request stays open until a test calls that.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import { registerServices } from '@/platform/injector';
import { Modal } from '../layers/Modal';
import { Form } from './Form';
import { FormPopup } from './FormPopup';

const pushMessage = vi.fn((_message: object) => () => {});
// Registered once for all tests here, so they share one mock; without the `mockClear` after each
// test its calls would add up.
registerServices({ messageBannerListService: () => ({ pushMessage }) as never });
afterEach(() => {
  cleanup();
  pushMessage.mockClear();
});

const user = userEvent.setup();
const press = (name: string) => user.click(screen.getByRole('button', { name }));

function draw(Shown: typeof InPopup) {
  let refuse = (_reason: Error) => {};
  // The executor runs at once, so `refuse` is the real `reject` before anything is rendered. The
  // promise is never fulfilled.
  const answer = new Promise<void>((_, reject) => {
    refuse = reject;
  });
  const onClose = vi.fn();
  render(<Shown onSubmit={() => answer} onClose={onClose} />);
  return { refuse, onClose };
}
interface Shown {
  onSubmit: () => Promise<void>;
  onClose: () => void;
}

function InPopup({ onSubmit, onClose }: Shown) {
  const [open, setOpen] = useState(true);
  const close = () => {
    setOpen(false);
    onClose();
  };
  const form = { submitText: 'Save', failed: 'ERROR', onSubmit } as const;
  return (
    <FormPopup {...form} title="Rename" open={open} onClose={close}>
      {null}
    </FormPopup>
  );
}

function InModal({ onSubmit, onClose }: Shown) {
  const form = { submitText: 'Save', failed: 'ERROR', onSubmit } as const;
  return (
    <Modal show title="Rename" onCloseClick={onClose}>
      <Form {...form} onCancel={onClose}>
        {null}
      </Form>
    </Modal>
  );
}

function OnCard({ onSubmit, onClose }: Shown) {
  // One change keeps the buttons visible. Discarding sets it to 0, which hides the end of the form
  // while the form itself stays mounted.
  const [changeCount, setChangeCount] = useState(1);
  const discard = () => {
    setChangeCount(0);
    onClose();
  };
  const form = { submitText: 'Save', failed: 'ERROR', onSubmit, changeCount } as const;
  return (
    <Form {...form} onCancel={discard}>
      {null}
    </Form>
  );
}

// The button goes through the form's own cancel, Escape through the layer around it. Both ways
// have to tell it, and only once.
it.each([
  ['a popup by its button', InPopup, () => press('Close')],
  ['a popup by Escape', InPopup, () => user.keyboard('{Escape}')],
  ['a modal by Escape', InModal, () => user.keyboard('{Escape}')],
])('says that a change goes on when people close %s meanwhile', async (_, Shown, close) => {
  const { onClose } = draw(Shown);
  await press('Save');
  await close();
  expect(onClose).toHaveBeenCalledOnce();
  expect(pushMessage).toHaveBeenCalledOnce();
});

it('says nothing when nothing was sent', async () => {
  const { onClose } = draw(InPopup);
  // The button is called "Cancel" only while nothing is being sent; during a request it is
  // "Close".
  await press('Cancel');
  expect(onClose).toHaveBeenCalledOnce();
  expect(pushMessage).not.toHaveBeenCalled();
});

it.each([
  ['the popup is fading away', InPopup],
  ['the changes on a card are discarded', OnCard],
])('tells a refusal that comes when %s', async (_, Shown) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // An animation that never finishes keeps the popup in its fading, so the refusal arrives while
  // the form is still there.
  vi.spyOn(Element.prototype, 'getAnimations').mockReturnValue([
    { finished: new Promise(() => {}) } as never,
  ]);
  const { refuse } = draw(Shown);
  await press('Save');
  await press('Close');
  // `act` lets the rejection and the updates that follow it settle before the check.
  await act(async () => refuse(new Error('refused')));
  // Looks at the last message only, since closing during the request may already have pushed one.
  expect(pushMessage).toHaveBeenLastCalledWith(expect.objectContaining({ bannerType: 'negative' }));
  vi.restoreAllMocks();
});
