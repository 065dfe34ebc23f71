import { useLayoutEffect, useRef } from 'react';
import { DragAndDropUpload } from '@/kit/upload/DragAndDropUpload';

interface TvxFileProps {
  onChangeCallback: (files: File[]) => void;
  label: string;
  /** Invites to drop a file. */
  dropLabel: string;
  /** Stands over the area while a file is held over it. */
  dropHereLabel: string;
  /** The id of a larger area to drop on, elsewhere on the page. */
  dropAreaId?: string | undefined;
}

/** A file to choose or to drop; of several that are dropped it takes the first. */
export function TvxFile({
  onChangeCallback,
  label,
  dropLabel,
  dropHereLabel,
  dropAreaId,
}: TvxFileProps) {
  const area = useRef<HTMLElement | null>(null);
  useLayoutEffect(() => {
    area.current = document.getElementById(dropAreaId ?? '');
  }, [dropAreaId]);
  return (
    <DragAndDropUpload
      onUpload={onChangeCallback}
      isCalling
      title={label}
      subtitle={dropLabel}
      dropAreaLabel={dropHereLabel}
      {...(dropAreaId && { dropZone: area })}
    />
  );
}
