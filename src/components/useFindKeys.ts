import { type RefObject, useLayoutEffect } from 'react';
import { isOnTop } from '@/kit/layers/layerStack';
import { isFindKey } from '@/platform/isFindKey';

/**
 * Lets Ctrl+F and Cmd+F lead to the search field of a screen: the browser's own search can't see rows
 * that are not drawn.
 */
export function useFindKeys(field: RefObject<HTMLInputElement | null>): void {
  // Who sees the field may press them at once.
  useLayoutEffect(() => {
    const find = (event: KeyboardEvent) => {
      if (!isFindKey(event) || !field.current || !isOnTop(field.current)) return;
      event.preventDefault();
      // Not every browser takes the focus to what it selects.
      field.current.focus();
      field.current.select();
    };
    document.addEventListener('keydown', find);
    return () => document.removeEventListener('keydown', find);
  }, [field]);
}
