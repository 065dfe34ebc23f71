import { classNames } from '@/kit/htmlEnhancer';
import { Label } from '@/kit/Label';
import { SvgIcon } from '@/kit/SvgIcon';
import '@/kit/Input.css';
import '@/kit/select/Select.css';

/** What choosers take over from the field they stand in. */
export interface ChooserProps {
  id?: string | undefined;
  disabled?: boolean | undefined;
  error?: boolean | undefined;
  'aria-describedby'?: string | undefined;
}

interface ChooserButtonProps extends ChooserProps {
  /** What is chosen, or the request to choose. */
  text: string;
  onClick: () => void;
}

/** Looks like a select, and opens a popup. */
export function ChooserButton({ text, error = false, ...props }: ChooserButtonProps) {
  return (
    <button
      type="button"
      aria-haspopup="dialog"
      {...props}
      className={classNames('tvx-select__button', error && 'tvx-input--error')}
    >
      <Label ellipsis>{text}</Label>
      <SvgIcon iconName="arrow-down" size="small" color="medium-gray" />
    </button>
  );
}
