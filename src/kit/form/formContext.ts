import { createContext } from 'react';

interface FormState {
  /** It was sent with something wrong in it: from then on every field tells what is wrong with it. */
  hasProblems: boolean;
  /** It can't be sent before all is right, so its fields say at once what is wrong. */
  checksTyping: boolean;
}

export const FormContext = createContext<FormState>({ hasProblems: false, checksTyping: false });
