import type uPlot from 'uplot';

type Handler = (event: Pick<MouseEvent, 'clientX' | 'clientY'>) => unknown;

/**
 * Gives the plot the pointer, whatever it is: a mouse, a finger or a pen, also outside of the plot and in
 * a second window. The library itself follows the mouse of the main window only.
 */
export function pointerBinding(onZoom: () => void) {
  const handlers = new Map<string, Handler>();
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

  function follow(plot: uPlot): void {
    const { over } = plot;
    let isPressed = false;
    const tell = (name: string, { clientX, clientY }: MouseEvent) => {
      const { left, right, top, bottom } = over.getBoundingClientRect();
      handlers.get(name)?.({
        clientX: Math.min(Math.max(clientX, left), right),
        clientY: Math.min(Math.max(clientY, top), bottom),
      });
    };
    over.addEventListener('pointerdown', (event) => {
      if (event.button !== 0 || !event.isPrimary) return;
      over.setPointerCapture(event.pointerId);
      tell('move', event);
      tell('press', event);
      isPressed = true;
    });
    over.addEventListener('pointermove', (event) => event.isPrimary && tell('move', event));
    const release = (event: PointerEvent) => {
      if (!isPressed) return;
      isPressed = false;
      // The page scrolls instead.
      if (event.type === 'pointercancel') plot.setSelect(nothing, false);
      const { width, height } = plot.select;
      tell('release', event);
      if (width > 0 && height > 0) onZoom();
    };
    over.addEventListener('pointerup', release);
    over.addEventListener('pointercancel', release);
    over.addEventListener('pointerleave', (event) => {
      // What a tap has shown stays.
      if (event.pointerType === 'mouse' && !isPressed) handlers.get('leave')?.(event);
    });
  }
  return { bind, follow };
}

const nothing = { left: 0, top: 0, width: 0, height: 0 };
