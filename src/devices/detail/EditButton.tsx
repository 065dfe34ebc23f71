import { SvgIcon } from '@/kit/SvgIcon';
import './EditButton.css';

interface EditButtonProps {
  label: string;
  /** There is no value yet, so the button says what it adds. */
  isEmpty?: boolean;
  onClick: () => void;
}

/** Stands beside a fact that people may change. */
export function EditButton({ label, isEmpty = false, onClick }: EditButtonProps) {
  return (
    <button
      type="button"
      className="tvx-edit-fact"
      aria-label={label}
      title={label}
      onClick={onClick}
    >
      {isEmpty ? label : <SvgIcon iconName="edit" size={1} />}
    </button>
  );
}
