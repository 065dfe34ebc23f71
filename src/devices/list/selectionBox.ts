export type SelectionBox = 'empty' | 'partly' | 'ticked';

/** The box over a list. It is ticked only when nothing at all is left out. */
export function selectionBoxOf(selected: number, all: number, isNarrowed = false): SelectionBox {
  if (selected === 0) return 'empty';
  return isNarrowed || selected !== all ? 'partly' : 'ticked';
}
