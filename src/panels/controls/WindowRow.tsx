import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { translate } from '../panels.texts';

interface WindowRowProps {
  name: string;
  hint?: string | undefined;
  onClick: () => void;
}

/** What would make its card too long stands in a window. */
export const WindowRow = ({ name, hint, onClick }: WindowRowProps) => (
  <CardRow name={name} hint={hint}>
    <Button height="small" aria-label={translate('PANELS.SHOW_WHAT', { name })} onClick={onClick}>
      {translate('PANELS.SHOW')}
    </Button>
  </CardRow>
);
