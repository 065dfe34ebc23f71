import {
  autoUpdate,
  flip,
  type Middleware,
  offset,
  type Placement,
  shift,
  size,
  useFloating,
} from '@floating-ui/react-dom';
import { useFollowSize } from '../useFollowSize';
import { useNewWindow } from './useNewWindow';

/** Free pixels towards the edges of the window. */
const WINDOW_PADDING = 24;

/** Cut to the room on one side, a layer would seem to fit there: what is cut off counts, too. */
const wholeHeight: Middleware = {
  name: 'wholeHeight',
  fn({ middlewareData, rects, elements: { floating } }) {
    // Once for each position: then the layer is cut to the side that was chosen.
    if (middlewareData.wholeHeight) return {};
    // One that is lower than the room has a limit of its own, and scrolls on either side.
    const room = Number.parseFloat(floating.style.getPropertyValue('--available-height'));
    const isCut = Math.ceil(rects.floating.height) >= room;
    if (!isCut) return {};
    const height = rects.floating.height + floating.scrollHeight - floating.clientHeight;
    return { reset: { rects: { ...rects, floating: { ...rects.floating, height } } } };
  },
};

interface PositionOptions {
  anchor: Element | null;
  floating: HTMLElement | null;
  placement: Placement;
  /** Pixels between the two. */
  distance: number;
  isOpen: boolean;
}

/** Keeps a layer beside its anchor, on the other side when there is no room, within the window. */
export function usePosition({ anchor, floating, placement, distance, isOpen }: PositionOptions) {
  const { document: popOut } = useNewWindow();
  const followSize = useFollowSize();
  const follow: typeof autoUpdate = (reference, layer, update) => {
    const stops = [
      autoUpdate(reference, layer, update),
      // It follows sizes in the main window alone.
      ...(popOut ? [reference, layer] : []).map((element) =>
        followSize(element as Element, update),
      ),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  };
  return useFloating({
    placement,
    strategy: 'fixed',
    // Without an anchor nothing is measured, which would make the browser lay the page out early.
    elements: { reference: isOpen ? anchor : null, floating },
    middleware: [
      wholeHeight,
      offset(distance),
      flip({ padding: WINDOW_PADDING }),
      shift({ padding: WINDOW_PADDING }),
      size({
        padding: WINDOW_PADDING,
        apply({ availableHeight, rects, elements }) {
          const { style } = elements.floating;
          style.setProperty('--available-height', `${availableHeight}px`);
          style.setProperty('--anchor-width', `${rects.reference.width}px`);
        },
      }),
    ],
    ...(isOpen && { whileElementsMounted: follow }),
  });
}
