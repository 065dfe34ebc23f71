import { type ReactNode, useMemo } from 'react';
import { richUnitParser } from '@/kit/values/richUnitParser';
import { type Instant, momentText } from '@/platform/dates';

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
        ? momentText(value, agentTimezone)
        : richUnitParser(value, variableUnit),
    [agentTimezone, variableName, variableUnit, value],
  );
}
