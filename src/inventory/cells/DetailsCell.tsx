import type { ReactNode } from 'react';
import { WithHoverCell, WithHoverCellButton } from '@/kit/table/cells/WithHoverCell';
import { translate } from '../inventory.texts';

interface DetailsCellProps {
  onClick: () => void;
  /** Without a value the cell is a button itself. */
  hasValue?: boolean;
  className?: string;
  'data-testid'?: string;
  children: ReactNode;
}

/** A value that a click tells more about. */
export const DetailsCell = ({ hasValue = true, children, ...props }: DetailsCellProps) => (
  <WithHoverCell
    {...props}
    hoverButton={hasValue && <WithHoverCellButton>{translate('VIEW_DETAILS')}</WithHoverCellButton>}
  >
    {children}
  </WithHoverCell>
);
