import { createContext, type ReactNode, use } from 'react';

export interface PanelDescriptor {
  /** The kind of panel. Opening the same kind again replaces the content without calling `onClose`. */
  panelId?: string | undefined;
  /** Whose details these are: for another record the content begins anew. */
  record: string | number;
  content: ReactNode;
  /** The panel was closed, or another one took its place. */
  onClose?: (() => void) | undefined;
  options?: PanelOptions | undefined;
}

interface PanelOptions {
  /** Unfolds a panel that was folded away. */
  forceExpand?: boolean | undefined;
  /** The states that it belongs to. On other screens it is hidden, and then comes back as it was. */
  stateNames?: readonly string[] | undefined;
  /**
   * Of the side menu while the panel is open: it shrinks to icons, for screens that need the room, or stays
   * as wide as it is, for people who go on pressing in the table, which must not move away.
   */
  menu?: 'shrinks' | 'stays' | undefined;
  /** Its width in pixels when it is folded away. */
  collapsedWidth?: number | undefined;
  /** The side of the button that folds it away: towards the screen unless told otherwise. */
  buttonPosition?: 'left' | 'right' | undefined;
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

/** The record that the panel shows, so that the table beside it can mark its row. */
export const OpenRecordContext = createContext<string | number | undefined>(undefined);

/** The id of the title that names the panel. */
export const PanelTitleContext = createContext<string | undefined>(undefined);

/** Opens and closes the panel beside the screen. */
export function useSidePanelManager(): SidePanelManager {
  const manager = use(SidePanelContext);
  if (!manager) throw new Error('There is no place for a side panel around this component');
  return manager;
}
