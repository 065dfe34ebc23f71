import type { ComponentType } from 'react';
import { renewable } from '@/platform/lifetime';
import { focusedWindow, type NewWindowContext } from './useNewWindow';

/** What an opened component gets from whoever draws it. */
export interface OpenedProps {
  show: boolean;
  onCloseClick(value?: never): void;
}

type Own<Props> = Omit<Props, keyof OpenedProps>;
type ClosingValue<Props extends OpenedProps> = Parameters<Props['onCloseClick']>[0];

interface OpenedLayer<Value> {
  close(value?: Value): void;
  /** The value it closed with, or nothing. */
  closed: Promise<Value | undefined>;
}

interface ListedLayer {
  id: number;
  Component: ComponentType<OpenedProps>;
  props: object;
  show: boolean;
  window: NewWindowContext;
  close(value?: unknown): void;
}

/** Closed content stays this long, so that it can leave in peace. */
const DROP_DELAY = 500;

let lastId = 0;

/** Layers that code opens by a call; a component somewhere in the page draws them. */
export function createLayerList() {
  let layers: readonly ListedLayer[] = [];
  const readers = new Set<() => void>();
  const untilCloseAll = renewable();
  const untilPageCloses = renewable(untilCloseAll);
  const set = (next: readonly ListedLayer[]) => {
    layers = next;
    for (const read of readers) read();
  };

  return {
    read: () => layers,
    subscribe(reader: () => void) {
      readers.add(reader);
      return () => void readers.delete(reader);
    },
    open<Props extends OpenedProps>(
      Component: ComponentType<Props>,
      props: Own<Props>,
      window = focusedWindow(),
    ): OpenedLayer<ClosingValue<Props>> {
      const id = ++lastId;
      let close: (value?: ClosingValue<Props>) => void = () => {};
      const closed = new Promise<ClosingValue<Props> | undefined>((settle) => {
        close = (value) => {
          if (!layers.some((layer) => layer.id === id && layer.show)) return;
          set(layers.map((layer) => (layer.id === id ? { ...layer, show: false } : layer)));
          setTimeout(() => {
            set(layers.filter((layer) => layer.id !== id));
            // React holds on to what it drew the time before, and with it to passwords of the former user.
            setTimeout(() => set([...layers]));
          }, DROP_DELAY);
          settle(value);
        };
      });
      window.document?.defaultView?.addEventListener('pagehide', () => close());
      const layer = { id, Component, props, show: true, window, close };
      set([...layers, layer as unknown as ListedLayer]);
      return { close, closed };
    },
    /** Ends when all of a window are closed at once: what waits for its turn there must not come after. */
    untilClosed: (window: NewWindowContext): AbortSignal =>
      (window.document ? untilCloseAll : untilPageCloses).signal,
    closeAll() {
      untilCloseAll.end();
      for (const { close } of layers) close();
    },
    /** Those of the main window. In others people go on with what they have begun. */
    closeOnPage() {
      untilPageCloses.end();
      for (const { window, close } of layers) if (!window.document) close();
    },
  };
}

export type LayerList = ReturnType<typeof createLayerList>;
