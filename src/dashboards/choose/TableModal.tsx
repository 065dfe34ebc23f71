import type { ReactNode } from 'react';
import { getIconByCategory } from '@/components/getIconByCategory';
import { Modal } from '@/kit/layers/Modal';
import { HeaderIcon } from '@/kit/rows/HeaderIcon';
import './TableModal.css';

interface TableModalProps {
  show: boolean;
  onCloseClick: () => void;
  heightFitContent?: boolean | undefined;
  'data-testid'?: string | undefined;
  /** Chooses the icon. */
  category: string;
  /** That of the table. */
  name: string;
  /** What it is about. */
  subTitle: ReactNode;
  children: ReactNode;
}

/** Asks something about a table of a dashboard, and names it above. */
export const TableModal = ({ category, name, subTitle, children, ...modal }: TableModalProps) => (
  <Modal
    {...modal}
    blockDropdownClick
    className="tvx-table-modal"
    title={
      <span className="tvx-table-modal__heading">
        <HeaderIcon iconName={getIconByCategory(category)} />
        <span>
          <b>{name}</b>
          <small>{subTitle}</small>
        </span>
      </span>
    }
  >
    {children}
  </Modal>
);
