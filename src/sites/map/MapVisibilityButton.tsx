/*
 * Switches the map on and off through a flag in the store. SitesLayout reads the same flag, so a
 * press here makes the map appear or go there.
 */
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/kit/Button';
import { translate } from '../sites.texts';
import { sitesExplorerActions, sitesExplorerSelectors } from './sitesExplorerSlice';
import { useMapPlace } from './useMapPlace';

/** On a phone the map takes room from the list, so it comes and goes. */
export function MapVisibilityButton() {
  const dispatch = useDispatch();
  const isVisible = useSelector(sitesExplorerSelectors.selectIsMapVisible);
  // When the map is beside the list, SitesLayout draws it whatever the flag says, so there is
  // nothing to switch.
  if (useMapPlace() !== 'above') return null;
  return (
    <Button
      type="option"
      variant="dark"
      width={100}
      aria-expanded={isVisible}
      onClick={() => dispatch(sitesExplorerActions.setMapVisibility(!isVisible))}
    >
      {translate(isVisible ? 'SITES_EXPLORER.MAP_BUTTON.HIDE' : 'SITES_EXPLORER.MAP_BUTTON.SHOW')}
    </Button>
  );
}
