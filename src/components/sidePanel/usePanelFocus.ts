import { type RefObject, useEffect } from 'react';
import { CONTROLS } from '@/kit/controls';

interface PanelFocusOptions {
  record: string | number;
  isLeaving: boolean;
  coversPage: boolean;
}

/**
 * A panel stands at the end of the page, but the Tab key leads to it right from the row that it tells about,
 * and whoever closes it is back there. Nobody is moved into it where rows stand beside it: people walk on
 * through them while it is open.
 */
export function usePanelFocus(
  box: RefObject<HTMLElement | null>,
  { record, isLeaving, coversPage }: PanelFocusOptions,
): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: each record is opened from a row of its own
  useEffect(() => {
    const panel = box.current;
    const { activeElement: opener, body } = document;
    if (isLeaving || opener === body || !(opener instanceof HTMLElement)) return;
    const table = opener.closest('[role="grid"]');
    // The screen as a whole has the focus after a press beside its controls: from there Tab leads into it.
    const start = table ?? (opener.tabIndex >= 0 ? opener : undefined);

    function onKey(event: KeyboardEvent) {
      if (event.key !== 'Tab' || event.shiftKey || event.ctrlKey || event.altKey) return;
      // A table keeps the key as long as it leads from one control of a cell to the next. The last one may
      // be gone by now: some are drawn only while their cell has the focus.
      if (event.defaultPrevented || !start || !event.composedPath().includes(start)) return;
      if (enter(panel)) event.preventDefault();
    }
    document.addEventListener('keydown', onKey);
    return () => {
      document.removeEventListener('keydown', onKey);
      const focused = document.activeElement;
      if (focused !== body && !panel?.contains(focused)) return;
      if (opener.isConnected) return opener.focus();
      // On the way to another screen: a link that is hidden with the panel would keep the focus from that one.
      if (focused instanceof HTMLElement) focused.blur();
      // A row out of sight is not drawn. The stop behind the table leads to it, once React can draw again.
      queueMicrotask(() => (table?.nextElementSibling as HTMLElement | null)?.focus());
    };
  }, [record, isLeaving]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what had the focus goes with its record
  useEffect(() => {
    // Whoever turns the phone goes on typing.
    if (coversPage && !box.current?.contains(document.activeElement)) enter(box.current);
  }, [record, coversPage]);
}

/** Gives the focus to the first control that takes it: those of a folded panel don't. */
function enter(panel: HTMLElement | null): boolean {
  return [...(panel?.querySelectorAll<HTMLElement>(CONTROLS) ?? [])].some((control) => {
    control.focus();
    return document.activeElement === control;
  });
}
