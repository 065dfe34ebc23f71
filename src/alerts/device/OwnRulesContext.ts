import { createContext } from 'react';

/** Where people edit the rules that a device has of its own, whichever it follows now. */
export const OwnRulesContext = createContext(false);
