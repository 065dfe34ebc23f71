import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { store } from '@/domain/core/store';
import { selectCollaborationRequestCount } from '@/domain/organizations/tableSelectors';
import { CREATE_OR_UPDATE_USER } from '@/domain/people/userRow';
import { selectCurrentUser } from '@/domain/people/userSelectors';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { useHasSites } from '@/sites/list/useHasSites';
import { cancelAgentCheckPolling, newAgentCheckPolling } from '@/sites/newSiteCheck';
import type { MenuEntry } from './menuEntry';

/**
 * Users without any site are led to their first one wherever a screen needs one, until it is there.
 * Returns what to call before the menu leads to another screen.
 */
export function useFirstSiteLead(open: MenuEntry | undefined): (next: MenuEntry) => void {
  const hasSites = useHasSites();
  const user = useSelector(selectCurrentUser);
  const id = user?.id;
  const isLed = user?.shouldSeeInstallAgentModal;
  // Who was offered a site accepts it where the others see theirs.
  const hasOffers = useSelector(selectCollaborationRequestCount) > 0;
  const isLeaving = useLive(() =>
    Boolean(inject('userService').getUser().request?.opted_out_request_time),
  );
  const needsSites = open && !open.worksWithoutSites && !hasOffers && !isLeaving;

  useEffect(() => {
    if (!id || !isLed) return;
    const isOver = { shouldSeeInstallAgentModal: false, installAgentModalIsOpen: false };
    if (hasSites) store.dispatch(CREATE_OR_UPDATE_USER({ id, ...isOver }));
    else if (needsSites !== undefined) {
      store.dispatch(CREATE_OR_UPDATE_USER({ id, installAgentModalIsOpen: needsSites }));
    }
  }, [id, isLed, hasSites, needsSites]);

  return (next) => {
    if (!isLed) return;
    if (next.worksWithoutSites && user.installAgentModalIsOpen) cancelAgentCheckPolling();
    if (!next.worksWithoutSites && !user.installAgentModalIsOpen) newAgentCheckPolling();
  };
}
