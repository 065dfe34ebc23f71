export type UserType =
  | 'STANDARD'
  | 'PARTNER'
  | 'TEAM_LEADER'
  | 'DEPUTY'
  | 'MINION'
  | 'DIRECTOR'
  | 'MANAGER'
  | 'AREA_MEMBER'
  | 'CUSTOMER'
  | 'MANUFACTURER';

export interface UserFeatures {
  sites_explorer?: { visible?: boolean; fetch?: boolean };
  endpoint_module?: { visible?: boolean };
  disable_keep_logged_in?: boolean;
  [name: string]: unknown;
}

export interface Membership {
  company?: { id?: number; name?: string };
  /** The partner through whom the account came. */
  program?: 'saffron' | 'cobalt' | 'norbek' | 'amazon';
}

export interface RoleCandidate {
  id: number;
  name: string;
}

export interface UserSettings {
  importance_autodiscovery?: boolean;
  dtools?: boolean;
}

/** What the service sends about a user. */
export interface UserRecord {
  id: number;
  /** The e-mail address that signs in. */
  name: string;
  type: UserType;
  partner_id?: number | null;
  /** Whom a deputy acts for. */
  partner?: { id: number; name: string } | null;
  country?: { iso_code: string };
  authentication_type?: string;
  /** "ALL" when the account's alerts are on. */
  alert_level?: 'ALL' | 'NONE';
  membership?: Membership;
  /** The wish to have the account deleted. */
  request?: { opted_out_request_time?: string | null };
  /** Role name to the users who can take it. */
  role_candidates?: Record<string, RoleCandidate[]>;
  details?: { display_name?: string; activated_agents?: number; can_invite?: boolean };
  features?: UserFeatures;
}
