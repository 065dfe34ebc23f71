import { type RefObject, useEffect, useEffectEvent, useState } from 'react';

/** Texts, links and pictures of the page can be dragged, too. */
const holdsFiles = ({ dataTransfer }: DragEvent) => dataTransfer?.types.includes('Files');

/**
 * Takes the files that are dropped on an element; tells whether one is held over it, or anywhere over
 * the page when the element calls for it.
 */
export function useDragAndDropUpload(
  area: RefObject<HTMLElement | null>,
  onUpload: (files: File[]) => void,
  maxNumberOfFiles: number,
  isCalling = false,
): boolean {
  const [isOver, setOver] = useState(false);
  const take = useEffectEvent((files: FileList | undefined) => {
    const taken = [...(files ?? [])].slice(0, maxNumberOfFiles);
    if (taken.length > 0) onUpload(taken);
  });

  useEffect(() => {
    const element = area.current;
    if (!element) return;
    const listening = new AbortController();
    const { signal } = listening;
    const page = element.ownerDocument;
    const watched = isCalling ? page.documentElement : element;
    watched.addEventListener(
      'dragover',
      (event) => {
        if (holdsFiles(event)) setOver(true);
      },
      { signal },
    );
    watched.addEventListener(
      'dragleave',
      ({ relatedTarget }) => {
        // From one part of the area to the next nothing is left.
        if (!watched.contains(relatedTarget as Node | null)) setOver(false);
      },
      { signal },
    );
    watched.addEventListener('drop', () => setOver(false), { signal });
    element.addEventListener('drop', ({ dataTransfer }) => take(dataTransfer?.files), { signal });
    // Otherwise the browser opens the file in place of the page, also one that misses the area.
    const stay = (event: DragEvent) => {
      if (holdsFiles(event)) event.preventDefault();
    };
    for (const name of ['dragover', 'drop'] as const) {
      page.addEventListener(name, stay, { signal });
    }
    return () => listening.abort();
  }, [area, isCalling]);
  return isOver;
}
