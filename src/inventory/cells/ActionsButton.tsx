import { useRowPanels } from '@/components/sidePanel/useRowPanels';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import type { RowId } from '@/kit/table/useRows';
import { translate } from '../inventory.texts';

interface ActionsButtonProps {
  row: RowId;
  /** Of the site or device that it acts on. */
  name: string;
  onClick: () => void;
}

/** Opens what can be done for a row, beside the table. */
export const ActionsButton = ({ row, name, onClick }: ActionsButtonProps) => (
  <Button
    type="navigation"
    height="small"
    selected={useRowPanels().openRow === row}
    aria-label={translate('SITE_ACTIONS.OF', { name })}
    onClick={onClick}
  >
    <SvgIcon iconName="more" />
  </Button>
);
