import type { OpenedProps } from './layerList';
import { Modal } from './Modal';
import type { PopupContent } from './tvxPopupOptions';

export interface TvxModalOptions {
  contentTemplate: PopupContent;
  title?: string;
  modalId?: string;
  onClose?(): void;
}

export function ClassicModal({
  contentTemplate,
  title,
  modalId,
  show,
  onCloseClick,
}: TvxModalOptions & OpenedProps) {
  return (
    <Modal show={show} onCloseClick={() => onCloseClick()} title={title} id={modalId}>
      {typeof contentTemplate === 'function'
        ? contentTemplate({ close: onCloseClick })
        : contentTemplate}
    </Modal>
  );
}
