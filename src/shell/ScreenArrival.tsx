import {
  createContext,
  type ReactNode,
  type RefObject,
  useCallback,
  useEffect,
  useState,
} from 'react';

/** A screen tells its title once it stands. */
export const ArrivalContext = createContext<(title: string) => void>(() => {});

interface ScreenArrivalProps {
  screen: RefObject<HTMLElement | null>;
  children: ReactNode;
}

/** For people who don't see that another screen has come: its title is read out, and the focus leads into it. */
export function ScreenArrival({ screen, children }: ScreenArrivalProps) {
  const [{ arrival, title }, arrive] = useState({ arrival: 0, title: '' });
  const tellArrival = useCallback(
    (next: string) => arrive((before) => ({ arrival: before.arrival + 1, title: next })),
    [],
  );
  useEffect(() => {
    // What had the focus went away with the screen before.
    if (arrival > 0 && document.activeElement === document.body) {
      screen.current?.focus({ preventScroll: true });
    }
  }, [arrival, screen]);
  return (
    <ArrivalContext value={tellArrival}>
      {children}
      <div role="status" className="tvx-only-read">
        {/* Two devices have the same title: the second is read out only if it comes anew. */}
        <span key={arrival}>{title}</span>
      </div>
    </ArrivalContext>
  );
}
