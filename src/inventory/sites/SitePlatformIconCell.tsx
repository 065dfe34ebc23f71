/*
 * Draws the icon of a site's platform. The platform comes from the row, but whether it is a Tarvex
 * box comes from the store, and both icon and label depend on the two together.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { getPlatformIcon } from '@/domain/sites/getPlatformIcon';
import { Box } from '@/kit/Box';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { platformLabel } from '@/sites/platformLabel';

interface SitePlatformIconCellProps {
  site: Pick<SearchedSite, 'id' | 'platform'>;
}

/** What the collector runs on. */
export function SitePlatformIconCell({ site: { id, platform } }: SitePlatformIconCellProps) {
  const isTarvexBox = useSelector((state: RootState) =>
    agentsSelectors.selectIsTarvexBoxById(state, id),
  );
  // Used twice below: as the tooltip for the mouse and as the label for screen readers.
  const text = platformLabel(platform, Boolean(isTarvexBox));
  return (
    <Box center="vertically" title={text}>
      <SvgIcon
        iconName={getPlatformIcon({ platform, isTarvexBox }) as IconName}
        size={2}
        aria-label={text}
      />
    </Box>
  );
}
