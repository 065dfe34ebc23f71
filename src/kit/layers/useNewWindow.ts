import { createContext, use } from 'react';

export interface NewWindowContext {
  /** The page of the pop-out window; absent outside of one. */
  document?: Document;
  isOpen: boolean;
}

const mainWindow: NewWindowContext = { isOpen: false };

export const NewWindowContext = createContext(mainWindow);

/** Tells a component which window it stands in. */
export function useNewWindow(): NewWindowContext {
  return use(NewWindowContext);
}

/** The pop-out windows that are open. */
export const popOutWindows = new Set<NewWindowContext>();

/** The window that the person works in: what code opens belongs there. */
export function focusedWindow(): NewWindowContext {
  return [...popOutWindows].find((popOut) => popOut.document?.hasFocus()) ?? mainWindow;
}
