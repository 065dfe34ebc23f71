/*
 * Builds an xlsx workbook in memory out of five small XML texts, which are encoded as UTF-8 and
 * zipped under the paths that the format expects. The root relation leads to the workbook, and the
 * workbook's own relation leads to the sheet. Cells carry their text inline, so no table of shared
 * strings is needed.
 */
import { strToU8, zipSync } from 'fflate';

const OFFICE = 'application/vnd.openxmlformats-officedocument';
export const SHEET_TYPE = `${OFFICE}.spreadsheetml.sheet`;

const MAIN = 'http://schemas.openxmlformats.org/spreadsheetml/2006/main';
const RELATIONS = 'http://schemas.openxmlformats.org/officeDocument/2006/relationships';
const PACKAGE = 'http://schemas.openxmlformats.org/package/2006';

/**
 * One pass over the value, so the ampersand of a fresh escape is not escaped again. Quotes stay as
 * they are, which suits text between tags but not attributes.
 */
const text = (value: string) =>
  value.replace(/[&<>]/g, (one) => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;' })[one] ?? one);
const cell = (value: string) => `<c t="inlineStr"><is><t>${text(value)}</t></is></c>`;
const part = (name: string, type: string) =>
  `<Override PartName="/${name}" ContentType="${OFFICE}.spreadsheetml.${type}+xml"/>`;
/**
 * The id is fixed, and the workbook names its sheet by the same rId1; change both together.
 */
const relations = (type: string, target: string) =>
  `<Relationships xmlns="${PACKAGE}/relationships"><Relationship Id="rId1" Type="${RELATIONS}/${type}" Target="${target}"/></Relationships>`;

/** A workbook with one sheet of texts. */
export function createSheet(rows: readonly string[][]): Uint8Array<ArrayBuffer> {
  const lines = rows.map((row) => `<row>${row.map(cell).join('')}</row>`).join('');
  const files = {
    '[Content_Types].xml': `<Types xmlns="${PACKAGE}/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/>${part('xl/workbook.xml', 'sheet.main')}${part('xl/sheet.xml', 'worksheet')}</Types>`,
    '_rels/.rels': relations('officeDocument', 'xl/workbook.xml'),
    'xl/workbook.xml': `<workbook xmlns="${MAIN}" xmlns:r="${RELATIONS}"><sheets><sheet name="Network" sheetId="1" r:id="rId1"/></sheets></workbook>`,
    'xl/_rels/workbook.xml.rels': relations('worksheet', 'sheet.xml'),
    'xl/sheet.xml': `<worksheet xmlns="${MAIN}"><sheetData>${lines}</sheetData></worksheet>`,
  };
  return new Uint8Array(
    zipSync(Object.fromEntries(Object.entries(files).map(([name, xml]) => [name, strToU8(xml)]))),
  );
}
