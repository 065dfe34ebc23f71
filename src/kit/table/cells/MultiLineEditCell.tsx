/*
 * Shows one or two lines of text in a cell that takes the click as a whole: the button and the
 * offer inside get no handler here, so a press on them counts by reaching the cell around them.
 * With no text at all the offer to add stands there, and the hover button is left out.
 */
import type { BoxProps } from '../../Box';
import type { LabelProps as SecondaryProps } from '../../Label';
import type { IconName } from '../../SvgIcon';
import { translate } from '../table.texts';
import { NoItemsNode } from './NoItemsNode';
import { TwoLineCell } from './TwoLineCell';
import { WithHoverCell, WithHoverCellButton } from './WithHoverCell';

interface MultiLineEditCellProps {
  primary?: string | undefined;
  secondary?: string | undefined;
  onClick?: BoxProps['onClick'];
  /** Those of the second line. */
  LabelProps?: SecondaryProps | undefined;
  bold?: boolean | undefined;
  hoverButtonIconName?: IconName | undefined;
  /**
   * Takes away the icon only; the word stays.
   */
  hoverButtonShowIcon?: boolean | undefined;
}

/** Two lines that a click lets people edit, or the offer to add them. */
export function MultiLineEditCell({
  primary,
  secondary,
  onClick,
  LabelProps,
  bold = false,
  hoverButtonIconName = 'edit',
  hoverButtonShowIcon = true,
}: MultiLineEditCellProps) {
  // An empty string counts as absent, as it does in `TwoLineCell`. One line is enough: '' over
  // 'Site' is filled.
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
        <TwoLineCell {...{ primary, secondary, bold }} secondaryProps={LabelProps} />
      ) : (
        <NoItemsNode />
      )}
    </WithHoverCell>
  );
}
