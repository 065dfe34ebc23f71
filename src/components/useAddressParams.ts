import type { RawParams } from '@uirouter/core';
import { useOnStateChanged, useRouter } from '@uirouter/react';
import { useCallback, useRef, useState } from 'react';

/**
 * What the address of the calling screen says behind the "?": its filters, its order. A change replaces
 * the address, so that the back button leads to the screen before, and back again to the same view.
 * The parameters are dynamic ones of the screen's state.
 */
export function useAddressParams(): [RawParams, (changes: RawParams) => void] {
  const { globals, stateService } = useRouter();
  const [screen] = useState(() => globals.current.name);
  const [params, setParams] = useState<RawParams>(() => globals.params);
  const wanted = useRef(params);
  useOnStateChanged((state, next) => {
    // The next screen has parameters of its own.
    if (state.name !== screen) return;
    wanted.current = next;
    setParams(next);
  });

  const change = useCallback(
    (changes: RawParams) => {
      const isLeaving = globals.transition && !globals.transition.dynamic();
      if (!screen || isLeaving || globals.current.name !== screen) return;
      // A change may come before the last one has arrived in the address.
      wanted.current = { ...wanted.current, ...changes };
      stateService.go(screen, wanted.current, { location: 'replace' });
    },
    [globals, stateService, screen],
  );
  return [params, change];
}
