import { Checkbox } from '@/kit/Checkbox';

interface SelectionBoxProps {
  isSelected: boolean;
  isDisabled?: boolean;
}

/** Shows that a row is selected; the row itself takes the press. */
export function SelectionBox({ isSelected, isDisabled = false }: SelectionBoxProps) {
  return <Checkbox aria-hidden tabIndex={-1} checked={isSelected} disabled={isDisabled} />;
}
