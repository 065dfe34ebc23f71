/*
 * Checks when an explanation appears beside its trigger, when it goes, and what it keeps
 * meanwhile. Fake timers stand in for the waiting, so the tests can stop one millisecond short of
 * the default delays, 500 to show and 400 to hide. Pointer events go to the wrapper that
 * `OverlayTrigger` draws, not to the child it explains.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { Button } from '../Button';
import { OverlayTrigger } from './OverlayTrigger';
import { Popup } from './Popup';
import { Tooltip } from './Tooltip';

beforeEach(() => void vi.useFakeTimers());
// Unmounting comes first, so that timers still pending are cleared on the fake clock that set
// them.
afterEach(() => {
  cleanup();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * Asks for the visible wrapper, because the overlay stays mounted after its first showing and
 * finding its content would prove nothing.
 */
const isShown = () => screen.queryByTestId('tooltip-wrapper-visible') !== null;
/**
 * Runs inside `act`, so what a timer changes is rendered before the next line looks.
 */
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));

it('shows to whoever stays, and stays for whoever comes back', async () => {
  render(
    <OverlayTrigger overlay={<Tooltip>Offline since 14:05</Tooltip>}>
      <button type="button">AP Reception</button>
    </OverlayTrigger>,
  );
  const trigger = screen.getByTestId('OverlayTrigger');
  fireEvent.mouseEnter(trigger);
  // One millisecond short of 500. Leaving then clears the timer, so the further 1000 bring
  // nothing.
  await pass(499);
  fireEvent.mouseLeave(trigger);
  await pass(1000);
  expect(isShown()).toBe(false);

  fireEvent.mouseEnter(trigger);
  await pass(500);
  expect(isShown()).toBe(true);
  // The description belongs on the button, the wrapper's first element child, since that is what
  // takes the focus.
  expect(screen.getByRole('button').getAttribute('aria-describedby')).toBe(
    screen.getByRole('tooltip').id,
  );
  fireEvent.mouseLeave(trigger);
  // At 399 of 400 the pointer is back: the hide timer is cleared and no new one starts, so the
  // overlay outlasts the next 1000.
  await pass(399);
  fireEvent.mouseEnter(trigger);
  await pass(1000);
  expect(isShown()).toBe(true);
  fireEvent.mouseLeave(trigger);
  await pass(400);
  expect(isShown()).toBe(false);
});

/**
 * Holds its text in its own state, which would be lost if the overlay were mounted anew.
 */
function Notes() {
  const [text, setText] = useState('');
  return (
    <input aria-label="Notes" value={text} onChange={(event) => setText(event.target.value)} />
  );
}

it('comes with its first showing, and keeps what was done in it', async () => {
  render(<OverlayTrigger overlay={<Notes />}>34</OverlayTrigger>);
  expect(screen.queryByLabelText('Notes')).toBeNull();
  const trigger = screen.getByTestId('OverlayTrigger');
  fireEvent.mouseEnter(trigger);
  await pass(500);
  fireEvent.change(screen.getByLabelText('Notes'), { target: { value: 'port 7' } });
  fireEvent.mouseLeave(trigger);
  await pass(400);
  expect(isShown()).toBe(false);
  fireEvent.mouseEnter(trigger);
  await pass(500);
  expect(screen.getByLabelText<HTMLInputElement>('Notes').value).toBe('port 7');
});

it('is gone at Escape, which leaves the popup around it open', async () => {
  const onCloseClick = vi.fn();
  const onSave = vi.fn();
  render(
    <Popup.Config
      show
      onCloseClick={onCloseClick}
      variant="negative"
      primaryButton={
        <OverlayTrigger overlay={<Tooltip>12 devices</Tooltip>}>
          <Button onClick={onSave}>Delete</Button>
        </OverlayTrigger>
      }
    />,
  );
  fireEvent.mouseEnter(screen.getByTestId('OverlayTrigger'));
  await pass(500);
  expect(isShown()).toBe(true);
  // Fired on the dialog, not on the trigger: the overlay listens on the document in the capture
  // phase and so gets the key first. It hides at once, without the 400 milliseconds.
  fireEvent.keyDown(screen.getByRole('dialog'), { key: 'Escape' });
  expect(isShown()).toBe(false);
  expect(onCloseClick).not.toHaveBeenCalled();

  // With the overlay gone, Enter still reaches the button through the trigger wrapped around it,
  // and so does the popup's `negative` variant.
  fireEvent.keyDown(screen.getByRole('dialog'), { key: 'Enter' });
  expect(onSave).toHaveBeenCalledOnce();
  expect(screen.getByText('Delete').closest('.tvx-button--negative')).not.toBeNull();
});

it('tells a component on which side it stands', async () => {
  render(
    <OverlayTrigger overlay={({ placement }) => <p>on the {placement}</p>} placement="left">
      34
    </OverlayTrigger>,
  );
  fireEvent.mouseEnter(screen.getByTestId('OverlayTrigger'));
  await pass(500);
  expect(screen.getByText('on the left')).toBeDefined();
});

it('leaves its children alone on a touch screen and when it is not active', () => {
  const { container, rerender } = render(
    <OverlayTrigger active={false} overlay={<Tooltip>7</Tooltip>}>
      34 devices
    </OverlayTrigger>,
  );
  // Comparing the whole markup shows that not even a wrapper is drawn.
  expect(container.innerHTML).toBe('34 devices');
  // More than 0 touch points is enough to count as a touch screen.
  vi.spyOn(navigator, 'maxTouchPoints', 'get').mockReturnValue(5);
  rerender(<OverlayTrigger overlay={<Tooltip>7</Tooltip>}>34 devices</OverlayTrigger>);
  expect(container.innerHTML).toBe('34 devices');
});
