declare module '../core/records' {
  interface Records {
    /** Keys and passwords of ticket systems, by channel. */
    ticketSecrets: Map<number, Record<string, unknown>>;
  }
}

export const records = { ticketSecrets: () => new Map([[307, { private_key: 'kept-secret' }]]) };
