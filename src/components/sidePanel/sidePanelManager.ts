import { createContext, type ReactNode, use } from 'react';

export interface PanelDescriptor {
  /** Another content under the same id takes the place of the former one without a word. */
  panelId?: string | undefined;
  /** Whose details these are: for another record the content begins anew. */
  record: string | number;
  content: ReactNode;
  /** The panel was closed, or another one took its place. */
  onClose?: (() => void) | undefined;
  options?: PanelOptions | undefined;
}

export interface PanelOptions {
  /** Unfolds a panel that was folded away. */
  forceExpand?: boolean | undefined;
  /** The screens beside which it may be seen. It goes with them, and comes back as it was. */
  stateNames?: readonly string[] | undefined;
  /** The screen beside it wants all the room there is: the menu shows icons only meanwhile. */
  shrinksMenu?: boolean | undefined;
  /** Pixels that are left of it when it is folded away. */
  collapsedWidth?: number | undefined;
  className?: string | undefined;
}

interface SidePanelManager {
  open(panel: PanelDescriptor): void;
  /** With an id, only the panel of that id. */
  close(panelId?: string): void;
  /** Closes the panel if it shows the details of one of these, which are gone. */
  forget(records: readonly (string | number)[]): void;
}

export const SidePanelContext = createContext<SidePanelManager | undefined>(undefined);

/** Whose details stand beside the screen that they were opened on. */
export const OpenRecordContext = createContext<string | number | undefined>(undefined);

/** Opens and closes the panel beside the screen. */
export function useSidePanelManager(): SidePanelManager {
  const manager = use(SidePanelContext);
  if (!manager) throw new Error('There is no place for a side panel around this component');
  return manager;
}
