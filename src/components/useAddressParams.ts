import type { RawParams } from '@uirouter/core';
import { useOnStateChanged, useRouter } from '@uirouter/react';
import { useCallback, useRef, useState } from 'react';
import { afterPaint } from '@/platform/afterPaint';
import { sameValues } from '@/platform/live';

/**
 * What the address of the calling screen says behind the "?": its filters, its order. A change replaces
 * the address, so that the back button leads to the screen before, and back again to the same view; only
 * what people go to, such as another page, is a place of its own for that button.
 * The parameters are dynamic ones of the screen's state.
 */
export function useAddressParams(): [RawParams, (changes: RawParams, isPlace?: boolean) => void] {
  const { globals, stateService } = useRouter();
  const [screen] = useState(() => globals.current.name);
  const [params, setParams] = useState<RawParams>(() => globals.params);
  const wanted = useRef(params);
  const hasMoved = useRef(false);
  useOnStateChanged((state, next) => {
    // The next screen has parameters of its own.
    if (state.name !== screen) return;
    wanted.current = next;
    setParams((shown) => (sameValues(shown, next) ? shown : next));
  });

  const change = useCallback(
    (changes: RawParams, isPlace = false) => {
      const isHere = () =>
        globals.current.name === screen && (!globals.transition || globals.transition.dynamic());
      if (!screen || !isHere()) return;
      wanted.current = { ...wanted.current, ...changes };
      hasMoved.current ||= isPlace;
      setParams(wanted.current);
      afterPaint(() => {
        const location = hasMoved.current || 'replace';
        hasMoved.current = false;
        if (isHere()) stateService.go(screen, wanted.current, { location });
      });
    },
    [globals, stateService, screen],
  );
  return [params, change];
}
