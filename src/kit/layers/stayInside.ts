import type { DOMAttributes, SyntheticEvent } from 'react';
import { passKey } from './layerStack';

const names = [
  'onBlur',
  'onChange',
  'onClick',
  'onContextMenu',
  'onDoubleClick',
  'onFocus',
  'onInput',
  'onKeyDown',
  'onKeyUp',
  'onMouseDown',
  'onMouseUp',
  'onPointerDown',
  'onPointerUp',
  'onSubmit',
  'onTouchEnd',
  'onTouchStart',
] as const;

/**
 * The handlers of a layer's outermost element. The layer is drawn elsewhere, but its events would
 * still reach the row or the form that it is declared in.
 */
export function stayInside(own: DOMAttributes<Element>): DOMAttributes<Element> {
  const handlers = names.map((name) => [
    name,
    (event: SyntheticEvent) => {
      (own[name] as ((event: SyntheticEvent) => void) | undefined)?.(event);
      if (name === 'onKeyDown') passKey(event.nativeEvent as KeyboardEvent);
      event.stopPropagation();
    },
  ]);
  return Object.fromEntries(handlers);
}
