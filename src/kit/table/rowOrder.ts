import type { CellValue, Column } from './column';

const byText = new Intl.Collator('en', { numeric: true, sensitivity: 'base' });

/** Figures by size, texts as people order them: "port 9" comes before "port 10". */
export function compareValues(one: CellValue, other: CellValue): number {
  return typeof one === 'string' || typeof other === 'string'
    ? byText.compare(String(one), String(other))
    : Number(one) - Number(other);
}

/** The value to sort by; rows without one stand last in both directions. */
export const sortValue = <Row>(column: Column<Row>, row: Row): CellValue => {
  const value = column.value?.(row);
  return value === null || value === '' || Number.isNaN(value) ? undefined : value;
};
