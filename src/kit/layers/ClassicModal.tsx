import type { ReactNode } from 'react';
import type { OpenedProps } from './layerList';
import { Modal } from './Modal';

export interface TvxModalOptions {
  contentTemplate: ReactNode | ((modal: { closeModal(): void }) => ReactNode);
  title?: string;
  modalId?: string;
  /** Runs once it is closed, whoever closed it. */
  onClose?(): void;
}

/** The modal of classic screens: as large as the window. */
export function ClassicModal({
  contentTemplate,
  title,
  modalId,
  show,
  onCloseClick,
}: TvxModalOptions & OpenedProps) {
  const closeModal = () => onCloseClick();
  return (
    <Modal
      id={modalId}
      show={show}
      onCloseClick={closeModal}
      title={title}
      className="tvx-modal--full"
    >
      {typeof contentTemplate === 'function' ? contentTemplate({ closeModal }) : contentTemplate}
    </Modal>
  );
}
