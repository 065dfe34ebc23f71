import { type ReactNode, useMemo } from 'react';
import { richUnitParser } from '@/kit/values/richUnitParser';
import type { Instant } from '@/platform/dates';
import { variableTimeText } from './variableTime';

/** What a table shows of a device's variable: a time on the site's clock, or a value with its unit. */
export function useCellUnitFormatter(
  agentTimezone: string | undefined,
  variableName: string | null | undefined,
  variableUnit: string | null | undefined,
  value: Instant,
): ReactNode {
  return useMemo(
    () =>
      variableName?.endsWith('DATETIME')
        ? variableTimeText(value, agentTimezone)
        : richUnitParser(value, variableUnit),
    [agentTimezone, variableName, variableUnit, value],
  );
}
