import type { BoxProps } from '../../Box';
import type { IconName } from '../../SvgIcon';
import { translate } from '../table.texts';
import { NoItemsNode } from './NoItemsNode';
import { TwoLineCell } from './TwoLineCell';
import { WithHoverCell, WithHoverCellButton } from './WithHoverCell';

interface MultiLineEditCellProps {
  primary?: string | undefined;
  secondary?: string | undefined;
  onClick?: BoxProps['onClick'];
  bold?: boolean | undefined;
  hoverButtonIconName?: IconName | undefined;
  hoverButtonShowIcon?: boolean | undefined;
}

/** Two lines that a click lets people edit, or the offer to add them. */
export function MultiLineEditCell({
  primary,
  secondary,
  onClick,
  bold = false,
  hoverButtonIconName = 'edit',
  hoverButtonShowIcon = true,
}: MultiLineEditCellProps) {
  const isFilled = Boolean(primary || secondary);
  return (
    <WithHoverCell
      onClick={onClick}
      hoverButton={
        isFilled && (
          <WithHoverCellButton iconName={hoverButtonIconName} showIcon={hoverButtonShowIcon}>
            {translate('TABLE.EDIT')}
          </WithHoverCellButton>
        )
      }
    >
      {isFilled ? (
        <TwoLineCell primary={primary} secondary={secondary} bold={bold} />
      ) : (
        <NoItemsNode />
      )}
    </WithHoverCell>
  );
}
