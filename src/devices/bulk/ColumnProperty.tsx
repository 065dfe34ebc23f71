import type { ReactNode } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { SvgIcon } from '@/kit/SvgIcon';
import type { ColumnValue } from './columnValue';
import './ColumnProperty.css';

interface ColumnPropertyProps {
  /** The caption. */
  property: string;
  /** Undefined while the selection is read. */
  value?: ColumnValue | undefined;
  value2?: ColumnValue | undefined;
  /** Opens what changes it: the whole line is a button then. */
  onEdit?: (() => void) | undefined;
  isBusy?: boolean;
  /** A control that changes the value by itself. */
  children?: ReactNode;
}

/** One field of a selection: a definite value stands out from the words for "none" and "several". */
export function ColumnProperty({
  property,
  value,
  value2,
  onEdit,
  isBusy = false,
  children,
}: ColumnPropertyProps) {
  const label = [value?.label, value2?.label].filter(Boolean).join(' / ');
  const values = value && (
    <>
      <ValueLabel {...value} />
      {value2 && (
        <>
          {' / '}
          <ValueLabel {...value2} />
        </>
      )}
    </>
  );
  return (
    <div
      className={classNames(
        'tvx-column-property',
        value?.unique && 'tvx-column-property--definite',
      )}
    >
      <dt>{property}</dt>
      <dd>
        {!value && <span className="tvx-column-property__awaited" />}
        {value && children}
        {value && !children && onEdit && !value.disabled && (
          <button
            type="button"
            aria-label={`${property}: ${label}`}
            disabled={isBusy}
            onClick={onEdit}
          >
            <EditableValue>{values}</EditableValue>
          </button>
        )}
        {!children && (!onEdit || value?.disabled) && values}
      </dd>
    </div>
  );
}

const ValueLabel = ({ label, unique }: ColumnValue) => (
  <span className={classNames('tvx-column-value', unique && 'tvx-column-value--definite')}>
    {label}
  </span>
);

/** Shows by a pencil that it can be changed. */
export function EditableValue({ children }: { children?: ReactNode }) {
  return (
    <span className="tvx-column-property__editable">
      <span>{children}</span>
      <SvgIcon iconName="edit" size="extra-small" />
    </span>
  );
}
