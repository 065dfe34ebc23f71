import type uPlot from 'uplot';
import { countTold } from './timeSeriesData';

/** The place of the time that is told where the pointer is at this one. */
export function toldPlace({ data: [times, ...values] }: uPlot, place: number): number {
  return Math.min(place, countTold(times, values) - 1);
}

type Handler = (event: Pick<MouseEvent, 'clientX' | 'clientY'>) => unknown;

/**
 * Gives the plot the pointer, whatever it is: a mouse, a finger or a pen, also outside of the plot and in
 * a second window. The library itself follows the mouse of the main window only.
 */
export function pointerBinding(onZoom: () => void) {
  const handlers = new Map<string, Handler>();
  let isPressed = false;
  const keep =
    (name: string): uPlot.Cursor.MouseListenerFactory =>
    (_plot, _target, handler) => {
      handlers.set(name, handler as Handler);
      return null;
    };
  const bind: uPlot.Cursor.Bind = {
    mousedown: keep('press'),
    mousemove: keep('move'),
    mouseup: keep('release'),
    mouseleave: keep('leave'),
    dblclick: () => null,
  };

  /** The line stands at the time whose values are told, but a part to zoom into begins anywhere. */
  const move: uPlot.Cursor.MousePosRefiner = (plot, left, top) => {
    const time = plot.data[0][toldPlace(plot, plot.posToIdx(left))];
    const isFree = isPressed || left < 0 || time === undefined;
    return [isFree ? left : plot.valToPos(time, 'x'), top];
  };

  function follow(plot: uPlot): void {
    const { over } = plot;
    const tell = (name: string, { clientX, clientY }: MouseEvent) => {
      const { left, right, top, bottom } = over.getBoundingClientRect();
      // It hears of no scrolling there either.
      plot.syncRect(true);
      handlers.get(name)?.({
        clientX: Math.min(Math.max(clientX, left), right),
        clientY: Math.min(Math.max(clientY, top), bottom),
      });
    };
    over.addEventListener('pointerdown', (event) => {
      if (event.button !== 0 || !event.isPrimary) return;
      over.setPointerCapture(event.pointerId);
      tell('move', event);
      isPressed = true;
      tell('press', event);
    });
    over.addEventListener('pointermove', (event) => event.isPrimary && tell('move', event));
    const release = (event: PointerEvent) => {
      if (!isPressed) return;
      isPressed = false;
      // The page scrolls instead.
      const isCancelled = event.type === 'pointercancel';
      if (isCancelled) plot.setSelect(nothing, false);
      const { width, height } = plot.select;
      tell('release', event);
      if (isCancelled) handlers.get('leave')?.(event);
      if (width > 0 && height > 0) onZoom();
    };
    over.addEventListener('pointerup', release);
    over.addEventListener('pointercancel', release);
    over.addEventListener('pointerleave', (event) => {
      // What a tap has shown stays.
      if (event.pointerType === 'mouse' && !isPressed) handlers.get('leave')?.(event);
    });
  }
  return { cursor: { bind, move }, follow };
}

const nothing = { left: 0, top: 0, width: 0, height: 0 };
