import type { Condition } from '@/requests/search/condition';

/** Whether there are some of what a field counts. */
export const some = (field: string): Condition => ({
  field,
  values: ['0'],
  operation: 'GREATER_THAN',
});

export const noneOf = (field: string): Condition => ({
  field,
  values: ['0'],
  operation: 'NOT_GREATER_THAN',
});

/** Whether a rule asks exactly this. */
export const says = (condition: Condition | undefined, { values, operation }: Condition): boolean =>
  condition !== undefined &&
  condition.operation === operation &&
  String(condition.values) === String(values);
