import type { ReactNode } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { Label } from '@/kit/Label';
import { SvgIcon } from '@/kit/SvgIcon';
import type { ColumnValue } from './columnValue';
import './ColumnProperty.css';

interface ColumnPropertyProps {
  /** The caption. */
  property: string;
  /** Absent while it is looked up. */
  value?: ColumnValue | undefined;
  value2?: ColumnValue | undefined;
  /** Takes a whole line, for values that tend to be long. */
  isWide?: boolean;
  /** A control that changes the value and shows it as `EditableValue`. */
  children?: ReactNode;
}

/** One field of a selection: a definite value stands out from the words for "none" and "several". */
export function ColumnProperty({ property, value, value2, isWide, children }: ColumnPropertyProps) {
  return (
    <div
      className={classNames(
        'tvx-column-property',
        isWide && 'tvx-column-property--wide',
        value?.unique && 'tvx-column-property--definite',
      )}
    >
      <dt>{property}</dt>
      <dd>
        {!value && <span className="tvx-column-property__awaited" />}
        {value && (children || <ValueLabel {...value} />)}
        {value2 && <ValueLabel {...value2} />}
      </dd>
    </div>
  );
}

function ValueLabel({ label, unique }: ColumnValue) {
  return (
    <Label color={unique ? 'light-blue' : 'medium-gray'} fontStyle={unique ? undefined : 'italic'}>
      {label}
    </Label>
  );
}

export function EditableValue({ children }: { children?: ReactNode }) {
  return (
    <span className="tvx-column-property__editable">
      {children}
      <SvgIcon iconName="edit" size="extra-small" />
    </span>
  );
}
