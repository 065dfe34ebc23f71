/*
 * Takes the place of the map when its code can't be loaded; SitesLayout passes it to lazyPart.
 */
import { Box } from '@/kit/Box';
import { NotLoaded } from '@/kit/NotLoaded';
import { translate } from '../sites.texts';

export const MapMissing = () => (
  <Box p="lg">
    <NotLoaded
      iconName="no-network"
      title={translate('SITES.NO_MAP')}
      hint={translate('SITES.NO_MAP_HINT')}
    />
  </Box>
);
