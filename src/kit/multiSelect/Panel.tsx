/*
 * Holds the state that groups and rows share: the search, the result of it and, unless the caller
 * keeps it, the selection. Typing dispatches SEARCH, the rows answer with FOUND, and the result
 * decides which titles and notices appear. Toggles change the selection in the reducer, and an
 * effect then reports it; with selectedItems the rows call onChange themselves through the
 * context. Hiding the panel clears its search, and showing it again moves the focus.
 */
import {
  createContext,
  type Dispatch,
  type Ref,
  useEffect,
  useEffectEvent,
  useId,
  useReducer,
  useRef,
  useState,
} from 'react';
import { Box, type BoxProps } from '../Box';
import { classNames } from '../htmlEnhancer';
import { translate } from '../kit.texts';
import { Label } from '../Label';
import { focusChosen, listKeys } from '../listKeys';
import { SearchInput } from '../SearchInput';
import { SvgIcon } from '../SvgIcon';
import {
  defaultInitialState,
  defaultReducer,
  type PanelAction,
  type PanelState,
  type Selection,
} from './panelState';
import './Panel.css';

export interface PanelProps extends Omit<BoxProps, 'onChange'> {
  /** Receives the whole selection. */
  onChange?: ((selected: Selection) => void) | undefined;
  /** Receives the text of the filter field. */
  onFilter?: ((search: string) => void) | undefined;
  filterPlaceholder?: string | undefined;
  /**
   * A replacement has to deal with SEARCH and FOUND as well as CHECKED and UNCHECKED, since the
   * panel and its rows send all four.
   */
  reducer?: typeof defaultReducer | undefined;
  /**
   * Read at mount only; later changes to this prop have no effect.
   */
  initialState?: PanelState | undefined;
  /** The selection to show: the caller then keeps it, and the panel only asks for changes. */
  selectedItems?: Selection | undefined;
  showFilter?: boolean | undefined;
  /** Set by the dropdown that holds the panel. */
  isVisible?: boolean | undefined;
  noPadding?: boolean | undefined;
  background?: 'light' | 'dark' | undefined;
  ref?: Ref<HTMLElement> | undefined;
}

interface PanelContextValue {
  id: string;
  state: PanelState;
  dispatch: Dispatch<PanelAction>;
  /** The caller's selection when the panel is controlled. */
  selectedItems?: Selection | undefined;
  onChange?: ((selected: Selection) => void) | undefined;
}

export const PanelContext = createContext<PanelContextValue>({
  id: '',
  state: defaultInitialState,
  dispatch: () => {},
});

/**
 * Finds the inputs of visible options only, because a row hidden by the search renders nothing.
 */
const OPTIONS = '[data-testid="optionRow"] input';

/** Groups of options of which several can be chosen, with a field that filters them. */
export function Panel({
  onChange,
  onFilter,
  filterPlaceholder = 'Filter Items',
  reducer = defaultReducer,
  initialState = defaultInitialState,
  selectedItems,
  showFilter = true,
  isVisible = true,
  noPadding = false,
  background = 'light',
  className,
  children,
  ...props
}: PanelProps) {
  const id = useId();
  const [state, dispatch] = useReducer(reducer, initialState);
  const filter = useRef<HTMLInputElement>(null);
  // Keeps the text as typed, while state.search holds it in lower case: "SW" stays in the field
  // and "sw" is searched for.
  const [typed, setTyped] = useState(state.search);

  const reported = useRef(state.selected);
  const report = useEffectEvent((selected: Selection) => onChange?.(selected));
  useEffect(() => {
    // Skips the mount and actions that leave the selection object as it was, such as a search. A
    // changed selection must therefore be a new object, or it goes unreported.
    if (reported.current === state.selected) return;
    reported.current = state.selected;
    report(state.selected);
  }, [state.selected]);

  function search(text: string) {
    setTyped(text);
    dispatch({ type: 'SEARCH', search: text.toLowerCase() });
    onFilter?.(text.toLowerCase());
  }
  // Does nothing without an active search, so hiding an unfiltered panel does not call onFilter.
  // As an effect event it reads the current state without making the effect run on every search.
  const clearSearch = useEffectEvent(() => state.search && search(''));
  const panel = useRef<HTMLElement>(null);
  const wasHidden = useRef(false);
  // With a filter field, the field takes the focus at mount and on each return. Without one, the
  // options get it only on a return from hidden, so a panel that is simply part of a page leaves
  // the focus alone.
  useEffect(() => {
    if (!isVisible) clearSearch();
    else if (filter.current) filter.current.focus({ preventScroll: true });
    else if (wasHidden.current && panel.current) focusChosen(panel.current, OPTIONS);
    // Must come last: the branch above needs the value from the previous run.
    wasHidden.current = !isVisible;
  }, [isVisible]);

  return (
    <PanelContext value={{ id, state, dispatch, selectedItems, onChange }}>
      <Box
        ref={panel}
        flexDirection="column"
        width="100%"
        p={noPadding ? null : 'xs'}
        className={classNames('tvx-panel', background === 'dark' && 'tvx-night')}
        onKeyDown={(event) => listKeys(event, OPTIONS)}
      >
        {showFilter && (
          <Box
            data-testid="searchOption"
            mx="xs"
            mb="sm"
            className="tvx-panel__filter"
            // In a form it would send what is ticked so far.
            onKeyDown={(event) => event.key === 'Enter' && event.preventDefault()}
          >
            <SearchInput
              // What was typed right before the panel closed must not filter it later.
              key={String(isVisible)}
              ref={filter}
              value={typed}
              placeholder={filterPlaceholder}
              found={state.result.count ?? 0}
              onChange={search}
            />
          </Box>
        )}
        <Box
          display="block"
          data-testid="multiSelectPanel"
          className={classNames('tvx-options', className)}
          {...props}
        >
          {children}
          {!state.result.hasResult && (
            <Box flexDirection="column" center="both" gap="sm" p="md">
              <SvgIcon iconName="search" size={3} color="medium-gray" />
              <Label color="medium-gray">{translate('KIT.NOTHING_FOUND')}</Label>
            </Box>
          )}
        </Box>
      </Box>
    </PanelContext>
  );
}
