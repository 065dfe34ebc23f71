import { Box, type BoxProps } from '../Box';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';
import './Tooltip.css';

/** The usual overlay of an `OverlayTrigger`: a few words. */
export function Tooltip({ children, className, ...props }: BoxProps) {
  return (
    <Box {...props} center="vertically" className={classNames('tvx-tooltip', className)}>
      <Label fontStyle="bold" color="white" size="small">
        {children}
      </Label>
    </Box>
  );
}
