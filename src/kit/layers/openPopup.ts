import { ClassicPopup } from './ClassicPopup';
import { openLayer, openLayers } from './openLayer';
import type { TvxPopupButton, TvxPopupOptions } from './tvxPopupOptions';

/** The open and waiting popups that have a `popupId`. */
export const popups: Record<string, { close(): void } | undefined> = {};

interface ShownPopup {
  isWorking: boolean;
}

const shown = new Set<ShownPopup>();
let waiting: (() => void)[] = [];

/** Nothing stands in the way; what a button asks while it works must not wait for that button. */
const isFree = () => [...shown].every((popup) => popup.isWorking);

/** Shows a popup once the one before it is closed. Settles with what the popup closes with. */
export function openPopup({ popupId, forceOpening, ...options }: TvxPopupOptions) {
  return new Promise<unknown>((resolve) => {
    let close = () => {
      waiting = waiting.filter((other) => other !== show);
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
      shown.add(popup);
      const buttons = options.buttons?.map((button) => watched(button, popup));
      const layer = openLayer(ClassicPopup, { ...options, buttons });
      close = layer.close;
      layer.closed.then((value) => {
        shown.delete(popup);
        settle(value);
        if (isFree()) waiting.shift()?.();
      });
    }

    if (forceOpening || isFree()) return show();
    waiting.push(show);
    openLayers.untilCloseAll.signal.addEventListener('abort', entry.close, { once: true });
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
