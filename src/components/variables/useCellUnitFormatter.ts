import { type ReactNode, useMemo } from 'react';
import { richUnitParser } from '@/kit/values/richUnitParser';
import { formatInTimezone, type Instant } from '@/platform/dates';

/** What a table shows of a device's variable: a time on the site's clock, or a value with its unit. */
export function useCellUnitFormatter(
  agentTimezone: string | undefined,
  variableName: string,
  variableUnit: string | null | undefined,
  value: Instant,
): ReactNode {
  return useMemo(
    () =>
      variableName.endsWith('DATETIME')
        ? formatInTimezone(value, agentTimezone, 'YYYY MMM DD hh:mm A (z)')
        : richUnitParser(value, variableUnit),
    [agentTimezone, variableName, variableUnit, value],
  );
}
