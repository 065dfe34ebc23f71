import { type EditableFields, readAgain } from './editableFields';
import type { RowCells } from './sheetCells';
import { AS_EXPORTED, workbookColumns } from './workbookColumns';

type Field = keyof EditableFields;

export const allFields: readonly Field[] = workbookColumns.flatMap(({ edits }) => edits ?? []);

interface EditedRow {
  /** The device that the row was written for. */
  id: unknown;
  /** The fields that say something else than then. */
  fields: readonly Field[];
}

/** What people have edited in a row since it was exported. Undefined where the file can't tell. */
export function editedSince(cells: RowCells): EditedRow | undefined {
  const exported = readExported(cells.text(AS_EXPORTED));
  if (!exported) return undefined;
  const edited = workbookColumns.flatMap(({ title, edits }) =>
    edits && cells.text(title) !== readAgain(exported[edits]) ? edits : [],
  );
  return { id: exported.id, fields: edited };
}

function readExported(text: string): Partial<Record<Field | 'id', unknown>> | undefined {
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
}
