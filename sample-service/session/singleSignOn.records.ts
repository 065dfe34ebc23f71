import type { AuthKey } from './session.records';

/** One visit to the identity provider, from the application and back. */
interface SingleSignOn {
  name: string;
  /** Where the application wants the browser to come back to. */
  state: string;
  /** The application waits elsewhere and asks how it went. */
  needsPolling: boolean;
  outcome?: AuthKey | 'REFUSED';
}

declare module '../core/records' {
  interface Records {
    /** By token. */
    singleSignOns: Map<string, SingleSignOn>;
  }
}

export const records = { singleSignOns: () => new Map<string, SingleSignOn>() };
