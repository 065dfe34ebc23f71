export type UserType =
  | 'STANDARD'
  | 'PARTNER'
  | 'TEAM_LEADER'
  | 'DEPUTY'
  | 'MINION'
  | 'DIRECTOR'
  | 'MANAGER'
  | 'AREA_MEMBER'
  | 'CUSTOMER';

export interface UserFeatures {
  sites_explorer?: { visible?: boolean; fetch?: boolean };
  endpoint_module?: { visible?: boolean };
  disable_keep_logged_in?: boolean;
  [name: string]: unknown;
}

/** What the service sends about a user. */
export interface UserRecord {
  id: number;
  /** The e-mail address that signs in. */
  name: string;
  type: UserType;
  partner_id?: number | null;
  features?: UserFeatures;
}
