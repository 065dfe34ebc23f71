import { type RefObject, useEffect, useEffectEvent, useState } from 'react';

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
      // Otherwise the browser opens the file and leaves the page.
      event.preventDefault();
      setOver(true);
    });
    on('dragleave', ({ relatedTarget }) => {
      // From one part of the area to the next nothing is left.
      if (!element.contains(relatedTarget as Node | null)) setOver(false);
    });
    on('drop', (event) => {
      event.preventDefault();
      setOver(false);
      take(event.dataTransfer?.files);
    });
    // A file that misses the area would replace the page, too.
    const stay = (event: DragEvent) => event.preventDefault();
    for (const name of ['dragover', 'drop'] as const) {
      element.ownerDocument.addEventListener(name, stay, { signal: listening.signal });
    }
    return () => listening.abort();
  }, [area]);
  return isOver;
}
