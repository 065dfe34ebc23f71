/** What is chosen: by group, the name of each chosen option with its value. */
export type Selection = Record<string, Record<string, unknown>>;

export interface PanelState {
  selected: Selection;
  /** In lower case. */
  search: string;
  /** What the options answered to the search. */
  result: {
    hasResult: boolean;
    /** How many match. */
    count?: number;
    visibleGroups?: Record<string, boolean>;
    /** The row that Enter takes while somebody searches. */
    firstRow?: string | undefined;
  };
}

export type PanelAction =
  | { type: 'CHECKED'; groupId: string; name: string; value: unknown }
  | { type: 'UNCHECKED'; groupId: string; name: string }
  | { type: 'SEARCH'; search: string }
  | {
      type: 'FOUND';
      groupId: string;
      hasResult: boolean;
      visible: boolean;
      /** Only of one that can be chosen. */
      row?: string | undefined;
    };

export const defaultInitialState: PanelState = {
  selected: {},
  search: '',
  result: { hasResult: true },
};

export function defaultReducer(state: PanelState, action: PanelAction): PanelState {
  switch (action.type) {
    case 'CHECKED':
      return { ...state, selected: withOption(state.selected, action) };
    case 'UNCHECKED': {
      const selected = withoutOption(state.selected, action);
      if (Object.keys(selected[action.groupId] ?? {}).length === 0) delete selected[action.groupId];
      return { ...state, selected };
    }
    case 'SEARCH':
      // Options answer each search once: the same one again would find nothing.
      if (action.search === state.search) return state;
      return { ...state, search: action.search, result: { hasResult: false } };
    case 'FOUND': {
      const { hasResult, count = 0, visibleGroups = {}, firstRow } = state.result;
      const visible = visibleGroups[action.groupId] || action.visible;
      return {
        ...state,
        result: {
          hasResult: hasResult || action.hasResult,
          count: count + Number(action.hasResult),
          visibleGroups: { ...visibleGroups, [action.groupId]: visible },
          firstRow: firstRow ?? action.row,
        },
      };
    }
  }
}

export function withOption(
  selected: Selection,
  { groupId, name, value }: { groupId: string; name: string; value: unknown },
): Selection {
  return { ...selected, [groupId]: { ...selected[groupId], [name]: value } };
}

export function withoutOption(
  selected: Selection,
  { groupId, name }: { groupId: string; name: string },
): Selection {
  const { [name]: _removed, ...others } = selected[groupId] ?? {};
  return { ...selected, [groupId]: others };
}
