/*
 * Takes the map's colours by role from the root element's styles, as they stand when it is called.
 */
import { plotColors } from '@/kit/chart/plotColors';

/** What the map is drawn with. */
export function readColors() {
  const { role } = plotColors(document.documentElement);
  return {
    surface: role('surface'),
    line: role('field-line'),
    ink: role('ink'),
    soft: role('ink-soft'),
    accent: role('accent-ink'),
    offline: role('offline'),
    offlineFill: role('offline-opaque-10'),
    offlineInk: role('offline-ink'),
  };
}

/**
 * Derived from the function, so a colour added there is in the type too.
 */
export type MapColors = ReturnType<typeof readColors>;
