/*
 * Translates a variable as the service names its fields into the props of the cell, and tells
 * whether its history is kept; both accept a missing variable.
 */
import type { ShownVariable } from './CallToActionContainer';

interface KnownVariable {
  id: number;
  path: string;
  metric: string;
  value: string | null;
  value_update_time: string;
}

/** What `WithCallToActionCell` has to know of a variable. */
export const aboutVariable = (variable: KnownVariable | undefined): ShownVariable => ({
  variableId: variable?.id,
  variablePath: variable?.path,
  variableMetric: variable?.metric,
  variableValue: variable?.value,
  variableValueUpdateTime: variable?.value_update_time,
});

/**
 * Missing, null and empty settings count as not kept, just like "NEVER"; every other text counts
 * as kept.
 */
export const keepsHistory = (variable: { save_history?: string | null } | undefined): boolean =>
  Boolean(variable?.save_history) && variable?.save_history !== 'NEVER';
