import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** What the service sends about a site that can't be used yet, or no longer. */
interface NotUsableAgentRecord {
  id: number;
  display_name: string;
  access_right?: {
    mode?: string;
    status?: string;
    /** Who was invited. */
    target_user_id?: number;
    /** Who offers the site. */
    granting_user?: { name: string } | null;
  } | null;
}

/** A site that another user offers to this one. */
export interface CollaborationRequest {
  id: number;
  displayName: string;
  accessRight: NotUsableAgentRecord['access_right'];
}

const inactiveAgents = createEntityAdapter<NotUsableAgentRecord>();
const requests = createEntityAdapter<CollaborationRequest>();

export const inactiveAgentTable = createSlice({
  name: 'orm/InactiveAgent',
  initialState: inactiveAgents.getInitialState(),
  reducers: {
    INACTIVE_AGENTS_LOADED: (state, { payload }: PayloadAction<NotUsableAgentRecord[]>) =>
      inactiveAgents.setAll(state, payload),
  },
});

export const collaborationRequestTable = createSlice({
  name: 'orm/CollaborationRequest',
  initialState: requests.getInitialState(),
  reducers: {
    COLLABORATION_REQUESTS_LOADED: (state, { payload }: PayloadAction<NotUsableAgentRecord[]>) =>
      requests.setAll(
        state,
        payload.map(({ id, display_name, access_right }) => ({
          id,
          displayName: display_name,
          accessRight: access_right,
        })),
      ),
    COLLABORATION_REQUEST_ANSWERED: requests.removeOne,
  },
});

export const notUsableAgentActions = {
  ...inactiveAgentTable.actions,
  ...collaborationRequestTable.actions,
};
