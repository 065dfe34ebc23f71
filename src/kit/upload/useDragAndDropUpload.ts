import { type RefObject, useEffect, useEffectEvent, useState } from 'react';

/** Texts, links and pictures of the page can be dragged, too. */
const holdsFiles = ({ dataTransfer }: DragEvent) => dataTransfer?.types.includes('Files');

/** Takes the files that are dropped on an element; tells whether one is held over it. */
export function useDragAndDropUpload(
  area: RefObject<HTMLElement | null>,
  onUpload: (files: File[]) => void,
  maxNumberOfFiles: number,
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
    const on = (name: 'dragover' | 'dragleave' | 'drop', listener: (event: DragEvent) => void) =>
      element.addEventListener(name, listener, { signal: listening.signal });
    on('dragover', (event) => {
      if (holdsFiles(event)) setOver(true);
    });
    on('dragleave', ({ relatedTarget }) => {
      // From one part of the area to the next nothing is left.
      if (!element.contains(relatedTarget as Node | null)) setOver(false);
    });
    on('drop', ({ dataTransfer }) => {
      setOver(false);
      take(dataTransfer?.files);
    });
    // Otherwise the browser opens the file in place of the page, also one that misses the area.
    const stay = (event: DragEvent) => {
      if (holdsFiles(event)) event.preventDefault();
    };
    for (const name of ['dragover', 'drop'] as const) {
      element.ownerDocument.addEventListener(name, stay, { signal: listening.signal });
    }
    return () => listening.abort();
  }, [area]);
  return isOver;
}
