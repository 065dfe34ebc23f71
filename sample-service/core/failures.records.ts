/** An answer that goes wrong on purpose. */
export interface Failure {
  /** Part of the request's path; `*` stands for any text. Without it every path fails. */
  path?: string;
  method?: string;
  /** Part of what the request sends, such as a name that a service may not know. */
  sends?: string;
  /** Without a status, and without `noAnswer`, the request is only delayed. */
  status?: number;
  body?: unknown;
  /** Records that stand before all others of the list, however broken they are. */
  adds?: unknown[];
  /** The connection breaks. */
  noAnswer?: boolean;
  /** Milliseconds before anything happens. */
  delay?: number;
  /** How many answers; without it, all of them until the failure is taken back. */
  times?: number;
}

declare module './records' {
  interface Records {
    failures: Failure[];
  }
}

export const records = { failures: (): Failure[] => [] };
