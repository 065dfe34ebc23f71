import type { World } from '../core/records';
import { demoPerson } from '../demo/demoAccount';
import { people } from './people';

/** Somebody who can sign in. What the service tells about them is in `userRecord`. */
export interface Account {
  id: number;
  /** The e-mail address that signs in. */
  name: string;
  /** Signs in too, where people need nothing to remember. */
  short_name?: string;
  display_name: string;
  password: string;
  type: string;
  /** The maker's partner whose programme the person takes part in, such as "saffron". */
  program?: string;
  /** Whose account a deputy works in. */
  partner_id: number | null;
  /** Whose sites they see; a deputy's own list holds only what was shared with them. */
  employer_id: number;
  /** Team members see the sites of their team; without a team, all of them. */
  team: string | null;
  authentication_type: 'BASIC' | 'SESSION' | '2FA';
  required_authentication_type: 'BASIC' | '2FA';
  isLocked: boolean;
  /** The company's identity provider signs them in; they have no password here. */
  usesSingleSignOn: boolean;
  features: Record<string, unknown>;
  /** Switches that differ from the application's own. */
  presentation_rules: object;
  alert_level: 'ALL' | 'NONE';
  profile: object;
  /** What the company changed about the application's look. */
  gui: object;
  settings: { importance_autodiscovery: boolean; dtools: boolean };
  alert_digest: { enabled: boolean; time: string; interval: { start?: string; end?: string } };
  accepted_conditions: AcceptedAgreement[];
  /** ISO code of the country, which decides about the agreements. */
  country: string;
  /** Other accounts that the person may act as. */
  aliases: number[];
  /** Prepared by a marketplace: the link in its mail carries the token until there is a password. */
  activationToken?: string;
  /** What people told about themselves when they joined. */
  signup_data?: Record<string, unknown>;
  /** The wish to have the account deleted. */
  request?: { opted_out_request_time: string };
}

export interface AcceptedAgreement {
  type: 'TC' | 'PP';
  version: string;
  creation_time: string;
}

declare module '../core/records' {
  interface Records {
    /** By id. */
    accounts: Map<number, Account>;
  }
}

export const records = {
  accounts: ({ main }: World) =>
    new Map((main.isDemo ? [demoPerson()] : people()).map((person) => [person.id, person])),
};
