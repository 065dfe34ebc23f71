/*
 * Opens popups through the manager, as a screen would, and awaits the result each one closes with.
 * `provide` mounts the hooks inside a `PopupProvider`, whose list draws what `open` adds to it.
 * The cases follow that result through an answer, a cancel, a common close, an unmount and a
 * component that throws while it renders.
 */
import { cleanup, renderHook, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { ApiFailure } from '@/api/failure';
import { loadTranslations } from '@/platform/texts';
import '@/kit/kit.texts';
import { Button } from '../Button';
import type { OpenedProps } from './layerList';
import { Popup } from './Popup';
import { PopupProvider, usePopupManager } from './PopupProvider';
import { useGenericErrorAlert } from './useGenericErrorAlert';

const user = userEvent.setup();
afterEach(cleanup);

interface ChoiceProps {
  question: string;
  show: boolean;
  /**
   * The argument becomes the popup's result; without one the result is undefined.
   */
  onCloseClick(answer?: string): void;
}

function Choice({ question, show, onCloseClick }: ChoiceProps) {
  // Closing goes through a wrapper without arguments, so Cancel gives undefined, while the primary
  // button answers "NEXT".
  return (
    <Popup.Confirm
      show={show}
      onCloseClick={() => onCloseClick()}
      title={question}
      primaryButton={<Button onClick={() => onCloseClick('NEXT')}>Next</Button>}
    />
  );
}

function provide() {
  // Both hooks run in one render, so the alarm and the manager use the same provider.
  return renderHook(() => ({ manager: usePopupManager(), alarm: useGenericErrorAlert() }), {
    wrapper: PopupProvider,
  });
}

it.each([
  ['what it was closed with', 'Next', 'NEXT'],
  ['nothing when it was cancelled', 'Cancel', undefined],
])('an opened popup gives %s', async (_, button, expected) => {
  const { manager } = provide().result.current;
  const { onCloseClick } = manager.open(Choice, { question: 'Which site?' });
  await user.click(await screen.findByRole('button', { name: button }));
  // This `onCloseClick` is the one `open` returned. It doesn't close anything; it hands back the
  // result to wait for.
  expect(await onCloseClick()).toBe(expected);
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});

it('nobody waits for ever for popups that are closed together or go with their screen', async () => {
  const { result, unmount } = provide();
  const { manager } = result.current;
  const first = manager.open(Choice, { question: 'First?' });
  manager.closeAll();
  expect(await first.onCloseClick()).toBeUndefined();
  const second = manager.open(Choice, { question: 'Second?' });
  // The provider closes its popups when it unmounts. Without that, the wait below would never end.
  unmount();
  expect(await second.onCloseClick()).toBeUndefined();
});

it('an error is told in the words of its code, or in those of the screen', async () => {
  loadTranslations({ 'ERROR_CODES.DEVICE_LOCKED': 'The device is locked' });
  const { alarm } = provide().result.current;
  const locked = new ApiFailure('PUT', '/device/7', 409, { error: { code: 'DEVICE_LOCKED' } });
  // The title comes from the caller, while the message is looked up by the failure's code, here
  // `DEVICE_LOCKED`.
  alarm(locked, { title: 'Core switch' });
  const alert = await screen.findByRole('alertdialog', { name: 'Core switch' });
  expect(alert.textContent).toContain('The device is locked');
});

function Broken(): never {
  throw new Error('One record was odd');
}
/**
 * Here the popup itself renders and only its message throws; `Broken` on its own fails before
 * there is any popup.
 */
const BrokenContent = ({ show, onCloseClick }: OpenedProps) => (
  <Popup.Alert show={show} onCloseClick={() => onCloseClick()} message={<Broken />} />
);

it.each([
  ['a popup whose content breaks', BrokenContent],
  ['one that breaks as a whole', Broken],
])('%s says so, and closes', async (_, Component) => {
  // The errors are thrown on purpose, so the console and the global reporter are silenced for
  // them.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.stubGlobal('reportError', vi.fn());
  const { manager } = provide().result.current;
  const { onCloseClick } = manager.open(Component, {});
  expect((await screen.findByRole('alert')).textContent).toContain("This can't be shown now");
  await user.click(screen.getByRole('button', { name: 'Close' }));
  // Even a popup that broke must settle its result, or whoever opened it would keep waiting.
  await onCloseClick();
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});
