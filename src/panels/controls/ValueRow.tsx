import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { SvgIcon } from '@/kit/SvgIcon';

interface ValueRowProps {
  name: string;
  value: string;
  disabled: boolean;
  onClick: () => void;
}

/** A setting with its present value, which leads to the choice of another one. */
export const ValueRow = ({ name, value, disabled, onClick }: ValueRowProps) => (
  <CardRow name={name}>
    <Button
      height="small"
      rightIcon={<SvgIcon iconName="sort" size={1} />}
      aria-label={`${name}: ${value}`}
      disabled={disabled}
      onClick={onClick}
    >
      {value}
    </Button>
  </CardRow>
);
