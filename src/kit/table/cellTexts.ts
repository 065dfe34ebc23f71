import { createContext, use, useState } from 'react';

/** What is typed in the cells of a table, by the keys that the cells give it. */
export const CellTextsContext = createContext(new Map<string, string>());

/**
 * A text that people edit in a cell. It is kept by the table: the row may be out of sight for a while.
 * Once `undefined` is put in its place, the stored one shows again.
 */
export function useCellText(key: string, stored: string) {
  const texts = use(CellTextsContext);
  const [typed, setTyped] = useState(texts.get(key));
  function change(text: string | undefined) {
    if (text === undefined) texts.delete(key);
    else texts.set(key, text);
    setTyped(text);
  }
  return [typed ?? stored, change] as const;
}
