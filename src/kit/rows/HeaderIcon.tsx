import { Box } from '../Box';
import { type IconName, SvgIcon } from '../SvgIcon';
import './HeaderIcon.css';

/** The icon that stands before the name of a thing. */
export function HeaderIcon({ iconName }: { iconName: IconName }) {
  return (
    <Box center="both" flexShrink="none" className="tvx-header-icon">
      <SvgIcon iconName={iconName} color="dark-blue" />
    </Box>
  );
}
