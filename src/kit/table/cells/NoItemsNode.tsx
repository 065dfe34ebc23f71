/*
 * Draws a small button inside a box that takes all the remaining props. The button has no click
 * handler of its own, so a press is handled by the box or by what stands around it, as in
 * `MultiLineEditCell`. A text of its own replaces the plus, too.
 */
import { Box, type BoxProps } from '../../Box';
import { Button } from '../../Button';
import { translate } from '../../kit.texts';
import { SvgIcon } from '../../SvgIcon';

interface NoItemsNodeProps extends BoxProps {
  /** The button's text in place of "Add". */
  customText?: string | undefined;
  isDisabled?: boolean | undefined;
  loading?: boolean | undefined;
}

/** Offers to fill a cell that has nothing yet. */
export function NoItemsNode({
  customText,
  isDisabled = false,
  loading = false,
  ...props
}: NoItemsNodeProps) {
  return (
    <Box {...props}>
      <Button
        data-testid="multiBadgeNoItems"
        height="small"
        type="option"
        variant="positive"
        disabled={isDisabled}
        loading={loading}
        leftIcon={!customText && <SvgIcon iconName="plus" size={1} />}
      >
        {customText ?? translate('KIT.ADD')}
      </Button>
    </Box>
  );
}
