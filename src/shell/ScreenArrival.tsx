import {
  createContext,
  type ReactNode,
  type RefObject,
  useEffect,
  useReducer,
  useState,
} from 'react';

/** A screen calls it once it stands and the page has its title. */
export const ArrivalContext = createContext<() => void>(() => {});

interface ScreenArrivalProps {
  screen: RefObject<HTMLElement | null>;
  children: ReactNode;
}

/** For people who don't see that another screen has come: its title is read out, and the focus leads into it. */
export function ScreenArrival({ screen, children }: ScreenArrivalProps) {
  const [arrival, countArrival] = useReducer((count: number) => count + 1, 0);
  const [said, say] = useState({ arrival, title: '' });
  useEffect(() => {
    if (arrival === 0) return;
    // What had the focus went away with the screen before.
    if (document.activeElement === document.body) screen.current?.focus({ preventScroll: true });
    say({ arrival, title: document.title });
  }, [arrival, screen]);
  return (
    <ArrivalContext value={countArrival}>
      {children}
      <div role="status" className="tvx-only-read">
        {/* Two devices have the same title: the second is read out only if it comes anew. */}
        <span key={said.arrival}>{said.title}</span>
      </div>
    </ArrivalContext>
  );
}
