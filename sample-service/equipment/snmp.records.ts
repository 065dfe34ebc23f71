import type { SnmpCredentials } from './createSnmpCredentials';

declare module '../core/records' {
  interface Records {
    /** How collectors read devices without credentials of their own, by site. */
    snmp_defaults: Map<number, SnmpCredentials>;
  }
}

export const records = { snmp_defaults: () => new Map<number, SnmpCredentials>() };
