import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { SvgIcon } from '@/kit/SvgIcon';
import './AddEntry.css';

interface AddEntryProps {
  name: string;
  hint: string;
  onClick: () => void;
}

/** Leads to what can be added. It is pressed anywhere; its button is for the keyboard. */
export const AddEntry = ({ name, hint, onClick }: AddEntryProps) => (
  <ul className="tvx-add-entry">
    <CardRow name={name} hint={hint}>
      <Button type="option" variant="positive" aria-label={name} onClick={onClick}>
        <SvgIcon iconName="plus" />
      </Button>
    </CardRow>
  </ul>
);
