import { type ComponentProps, type RefObject, useRef } from 'react';
import { createPortal } from 'react-dom';
import { Label } from '../Label';
import { ActionRow } from '../rows/ActionRow';
import type { Spacing } from '../spacing';
import { translate } from './upload.texts';
import { useDragAndDropUpload } from './useDragAndDropUpload';
import './DragAndDropUpload.css';

interface DragAndDropUploadProps {
  onUpload(files: File[]): void;
  title?: string;
  subtitle?: string;
  multiFileUpload?: boolean;
  /** Further files are left out. */
  maxNumberOfFiles?: number;
  /** Where files can be dropped; else on the row alone. */
  dropZone?: RefObject<HTMLElement | null>;
  /** Shows the area as soon as a file is held anywhere over the page. */
  isCalling?: boolean;
  dropAreaLabel?: string;
  dropLabelOffsetTop?: Spacing;
  actionRowProps?: Partial<ComponentProps<typeof ActionRow>>;
}

/** A row that opens the file chooser, and an area to drop files on. */
export function DragAndDropUpload({
  onUpload,
  title = translate('UPLOAD.TITLE'),
  subtitle = '',
  multiFileUpload = false,
  maxNumberOfFiles = 1,
  dropZone,
  isCalling = false,
  dropAreaLabel = translate('UPLOAD.DROP_HERE'),
  dropLabelOffsetTop = 3,
  actionRowProps,
}: DragAndDropUploadProps) {
  const row = useRef<HTMLElement>(null);
  const input = useRef<HTMLInputElement>(null);
  const area = dropZone ?? row;
  const isOver = useDragAndDropUpload(area, onUpload, maxNumberOfFiles, isCalling);

  return (
    <>
      <ActionRow
        p="sm"
        title={title}
        description={subtitle}
        titleStyle="normal"
        {...actionRowProps}
        ref={row}
        onRowClick={() => input.current?.click()}
      />
      <input
        ref={input}
        type="file"
        hidden
        data-testid="hidden-file-upload"
        multiple={multiFileUpload}
        onChange={({ target }) => {
          const files = [...(target.files ?? [])].slice(0, maxNumberOfFiles);
          // So that the same file can be chosen again.
          target.value = '';
          if (files.length > 0) onUpload(files);
        }}
      />
      {isOver &&
        area.current &&
        createPortal(
          <div className="tvx-drop-area">
            <Label Component="p" size="big" fontStyle="bold" mt={dropLabelOffsetTop}>
              {dropAreaLabel}
            </Label>
          </div>,
          area.current,
        )}
    </>
  );
}
