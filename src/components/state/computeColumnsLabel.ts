import { useMemo } from 'react';

interface LabelledColumn {
  id: string;
  label: string;
}

/** Columns that a person has renamed also say what they are: "Load (CPU)". Without columns there is nothing. */
export function computeColumnsLabel<Column extends LabelledColumn>(
  columns: readonly Column[] | undefined,
  references: readonly LabelledColumn[],
): Column[] | undefined {
  return columns?.map((column) => {
    const reference = references.find(({ id }) => id === column.id);
    return reference && reference.label !== column.label
      ? { ...column, label: `${reference.label} (${column.label})` }
      : column;
  });
}

const none: never[] = [];

export function useComputeColumnsLabel<Column extends LabelledColumn>(
  columns: readonly Column[] = none,
  references: readonly LabelledColumn[] = none,
): Column[] {
  return useMemo(() => computeColumnsLabel(columns, references) ?? [], [columns, references]);
}
