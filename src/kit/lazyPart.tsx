import { type ComponentType, lazy, type ReactNode, useEffect, useState } from 'react';
import { logFailure } from '@/api/failure';
import { fetchScript } from './fetchScript';

const Nothing = () => null;

/**
 * A part that its screen can do without. If its script does not arrive, as after an update of the
 * service, something else stands in its place, and the rest of the screen stays. Whoever comes back to
 * the part gets it once the script is there again.
 */
export function lazyPart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Missing: () => ReactNode = Nothing,
): ComponentType<Props> {
  let isMissed = false;
  const MissedPart = () => {
    useEffect(() => {
      isMissed = true;
    }, []);
    return <Missing />;
  };
  const fetchPart = () =>
    lazy(async (): Promise<{ default: ComponentType<Props> }> => {
      try {
        return { default: await fetchScript(load) };
      } catch (error) {
        logFailure('A part of the screen is missing', error);
        return { default: MissedPart };
      }
    });
  let Latest = fetchPart();

  return function Part(props: Props) {
    const [Shown] = useState(() => {
      if (isMissed) Latest = fetchPart();
      isMissed = false;
      return Latest;
    });
    return <Shown {...props} />;
  };
}
