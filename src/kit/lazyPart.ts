import { type ComponentType, lazy, type ReactNode } from 'react';
import { logFailure } from '@/api/failure';

const Nothing = () => null;

/**
 * A part that its screen can do without. If its script does not arrive, as after an update of the
 * service, something else stands in its place, and the rest of the screen stays.
 */
export const lazyPart = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Missing: () => ReactNode = Nothing,
) =>
  lazy(async (): Promise<{ default: ComponentType<Props> }> => {
    try {
      return { default: await load() };
    } catch (error) {
      logFailure('A part of the screen is missing', error);
      return { default: Missing };
    }
  });
