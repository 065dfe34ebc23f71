import { createContext } from 'react';

interface FormState {
  /** Somebody tried to send it: from then on every field tells what is wrong with it. */
  isSent: boolean;
  /** It can't be sent before all is right, so its fields say at once what is wrong. */
  checksTyping: boolean;
}

export const FormContext = createContext<FormState>({ isSent: false, checksTyping: false });
