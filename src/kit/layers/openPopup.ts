import { ClassicPopup } from './ClassicPopup';
import { openLayer, openLayers } from './openLayer';
import type { TvxPopupButton, TvxPopupOptions } from './tvxPopupOptions';
import { focusedWindow, type NewWindowContext } from './useNewWindow';

/** The open and waiting popups that have a `popupId`. */
export const popups: Record<string, { close(): void } | undefined> = {};

interface ShownPopup {
  isWorking: boolean;
}

interface Queue {
  shown: Set<ShownPopup>;
  waiting: (() => void)[];
}

/** What is left open in one window holds up nobody in another. */
const queues = new WeakMap<NewWindowContext, Queue>();

function queueOf(window: NewWindowContext): Queue {
  const queue = queues.get(window) ?? { shown: new Set(), waiting: [] };
  queues.set(window, queue);
  return queue;
}

/** Nothing stands in the way; what a button asks while it works must not wait for that button. */
const isFree = ({ shown }: Queue) => [...shown].every((popup) => popup.isWorking);

/**
 * Shows a popup in the window that the person works in, once the one before it is closed there. Settles with
 * what the popup closes with.
 */
export function openPopup({ popupId, forceOpening, ...options }: TvxPopupOptions) {
  return new Promise<unknown>((resolve) => {
    const window = focusedWindow();
    const queue = queueOf(window);
    let close = () => {
      queue.waiting = queue.waiting.filter((other) => other !== show);
      settle(undefined);
    };
    const entry = { close: () => close() };
    if (popupId) popups[popupId] = entry;

    function settle(value: unknown) {
      // A newer popup may have taken the id since.
      if (popupId && popups[popupId] === entry) delete popups[popupId];
      resolve(value);
    }

    function show() {
      const popup: ShownPopup = { isWorking: false };
      queue.shown.add(popup);
      const buttons = options.buttons?.map((button) => watched(button, popup));
      const layer = openLayer(ClassicPopup, { ...options, buttons }, window);
      close = layer.close;
      layer.closed.then((value) => {
        queue.shown.delete(popup);
        settle(value);
        if (isFree(queue)) queue.waiting.shift()?.();
      });
    }

    if (forceOpening || isFree(queue)) return show();
    queue.waiting.push(show);
    openLayers.untilClosed(window).addEventListener('abort', entry.close, { once: true });
    window.document?.defaultView?.addEventListener('pagehide', entry.close);
  });
}

function watched(button: TvxPopupButton, popup: ShownPopup): TvxPopupButton {
  const { onTap } = button;
  if (!onTap) return button;
  return {
    ...button,
    onTap(event) {
      popup.isWorking = true;
      const rest = () => {
        popup.isWorking = false;
      };
      const result = onTap(event);
      if (result instanceof Promise) result.then(rest, rest);
      else rest();
      return result;
    },
  };
}
