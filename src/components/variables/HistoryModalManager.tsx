import { createContext, type ReactNode, use, useMemo, useState } from 'react';
import { Modal } from '@/kit/layers/Modal';
import { VariableHistory, type VariableHistoryProps } from './VariableHistory';

interface HistoryModalProps extends VariableHistoryProps {
  /** The name of the device or site whose value it is. */
  modalTitle?: string | undefined;
}

interface HistoryModal {
  /** Absent where no `HistoryModalManager` is around. */
  showModal?: (isShown: boolean, props: HistoryModalProps) => void;
}

const HistoryModalContext = createContext<HistoryModal>({});

/** Opens the history of a variable in the nearest `HistoryModalManager`. */
export const useHistoryModalManager = (): HistoryModal => use(HistoryModalContext);

/** Holds the one window that shows the history of whatever variable inside it is asked about. */
export function HistoryModalManager({ children }: { children: ReactNode }) {
  const [{ modalTitle, ...history }, setModalProps] = useState<HistoryModalProps>({});
  const [isModalShown, setModalShown] = useState(false);
  const manager = useMemo<HistoryModal>(
    () => ({
      showModal(isShown, props) {
        setModalProps(props);
        setModalShown(isShown);
      },
    }),
    [],
  );
  return (
    <HistoryModalContext value={manager}>
      {children}
      <Modal
        show={isModalShown}
        title={modalTitle}
        heightFitContent
        onCloseClick={() => setModalShown(false)}
      >
        <VariableHistory key={history.variableId} {...history} />
      </Modal>
    </HistoryModalContext>
  );
}

export { HistoryModalManager as HistoryModalProvider };
