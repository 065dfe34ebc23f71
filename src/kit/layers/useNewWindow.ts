import { createContext, use } from 'react';

export interface NewWindowContext {
  /** The page of the pop-out window; absent outside of one. */
  document?: Document;
  isOpen: boolean;
}

export const NewWindowContext = createContext<NewWindowContext>({ isOpen: false });

/** Tells a component which window it stands in. */
export function useNewWindow(): NewWindowContext {
  return use(NewWindowContext);
}
