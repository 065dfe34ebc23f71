import { createContext } from 'react';

interface CallToAction {
  /** What the rows of the table or panel are. */
  entityName?: 'AGENT' | 'DEVICE';
  /** What a monitoring table is about, such as "NETWORK_TROUBLESHOOTING". */
  category?: string | undefined;
}

/** Tells the cells of variables where they stand. */
export const CallToActionContext = createContext<CallToAction>({});
