import { useTransitionHook } from '@uirouter/react';
import { type RefObject, useEffect, useReducer, useState } from 'react';

/**
 * For people who don't see that another screen has come: its title is read out, and the focus leads into it.
 * Stands behind the screen, which gives the page its title.
 */
export function ScreenArrival({ screen }: { screen: RefObject<HTMLElement | null> }) {
  const [arrival, countArrival] = useReducer((count: number) => count + 1, 0);
  const [said, say] = useState({ arrival, title: '' });
  useTransitionHook('onSuccess', {}, (transition) => {
    if (!transition.dynamic()) countArrival();
  });
  useEffect(() => {
    // What had the focus went away with the screen before.
    if (document.activeElement === document.body) screen.current?.focus({ preventScroll: true });
    say({ arrival, title: document.title });
  }, [arrival, screen]);
  return (
    <div role="status" className="tvx-only-read">
      {/* Two devices have the same title: the second is read out only if it comes anew. */}
      <span key={said.arrival}>{said.title}</span>
    </div>
  );
}
