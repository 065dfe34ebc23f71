/*
 * Opens `ClassicModal` as a layer and returns handles to close it. Every way of closing ends in
 * the one promise `closed`, from which `onClose` is called.
 */
import { ClassicModal, type TvxModalOptions } from './ClassicModal';
import { openLayer } from './openLayer';

declare module '@/platform/injector' {
  interface Services {
    tvxModal: typeof tvxModal;
  }
}

/** Full-screen modals for code that isn't a component. */
export const tvxModal = {
  new(options: TvxModalOptions) {
    const modalId = String(Math.floor(Math.random() * 1000));
    const { close, closed } = openLayer(ClassicModal, { modalId, ...options });
    // A promise settles once, so `onClose` runs once however often the modal is closed. Attached
    // before `hide` can be called, it also runs before code that awaits `hide()` goes on.
    closed.then(() => options.onClose?.());
    const hide = () => {
      close();
      return closed;
    };
    return { closeModal: close, hide, remove: close };
  },
};
