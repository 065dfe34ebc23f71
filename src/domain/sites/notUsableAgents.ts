/*
 * Loads the sites that the user can't use and sorts them into two tables of the store, expired
 * ones and proposed ones. The request can be started ahead through `notUsableSites`; the thunk
 * takes its answer and files it.
 */
import { sessionLifetime } from '@/platform/lifetime';
import { sameValues } from '@/platform/live';
import { settings } from '@/platform/settings';
import { fetchNotUsableUserAgents, type NotUsableSite } from '@/requests/sites/siteRequests';
import { askedAhead } from '../core/askedAhead';
import type { AppThunk } from '../core/store';
import { notUsableAgentActions } from '../organizations/notUsableAgentTables';
import { selectCollaborationRequest, selectInactiveAgent } from '../organizations/tableSelectors';

/** Files the sites that were only offered and those whose time has run out; usable ones are none. */
export const notUsableAgentsLoaded =
  (sites: NotUsableSite[]): AppThunk =>
  (dispatch, getState) => {
    // Cut down to the three fields that are compared below, so that other fields of an answer
    // don't count as a change.
    const records = sites.map(({ id, display_name, access_right }) => ({
      id,
      display_name,
      access_right,
    }));
    const inactive = records.filter(({ access_right }) => access_right?.mode === 'EXPIRED');
    const requests = records.filter(({ access_right }) => access_right?.status === 'PROPOSED');

    // The store names these fields differently, so they are turned back into the shape of the
    // records before comparing.
    const known = selectCollaborationRequest(getState()).map((request) => ({
      id: request.id,
      display_name: request.displayName,
      access_right: request.accessRight,
    }));
    // An unchanged list is not dispatched again. An empty one still is when the table held
    // something, which clears it.
    if (!sameValues(inactive, selectInactiveAgent(getState()))) {
      dispatch(notUsableAgentActions.INACTIVE_AGENTS_LOADED(inactive));
    }
    if (!sameValues(requests, known)) {
      dispatch(notUsableAgentActions.COLLABORATION_REQUESTS_LOADED(requests));
    }
  };

export const notUsableSites = askedAhead(() => {
  const size = settings.CONFIGURATIONS.USER_AGENTS_MAX_SIZE;
  return fetchNotUsableUserAgents({ size }, sessionLifetime.signal);
});

export const LOAD_NOT_USABLE_AGENTS = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(notUsableAgentsLoaded(await notUsableSites.take()));
};
