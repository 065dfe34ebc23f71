/*
 * Holds in the store whether the map of sites is visible, at first not. `setMapVisibility`
 * replaces the flag, and the selectors read it from the `sitesExplorer` part of the state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '@/domain/core/store';

/**
 * Extends only the type; the reducer has to be registered under this same key, or the selectors
 * find nothing.
 */
declare module '@/domain/core/store' {
  interface RootState {
    sitesExplorer: SitesExplorerState;
  }
}

interface SitesExplorerState {
  /** On phones the map is hidden until somebody asks for it. */
  isMapVisible: boolean;
}

const initialState: SitesExplorerState = { isMapVisible: false };

const slice = createSlice({
  name: 'sitesExplorer',
  initialState,
  reducers: {
    setMapVisibility: (state, { payload }: PayloadAction<boolean>) => {
      state.isMapVisible = payload;
    },
  },
});

export const sitesExplorerReducer = slice.reducer;
export const sitesExplorerActions = slice.actions;
export const selectSliceState = ({ sitesExplorer }: RootState): SitesExplorerState => sitesExplorer;
export const sitesExplorerSelectors = {
  selectIsMapVisible: (state: RootState): boolean => selectSliceState(state).isMapVisible,
};
