/** A customer of the provider, as searches tell it. */
export interface OrganizationRecord {
  id: number;
  name?: string | null;
  external_reference?: string | null;
  licence_owner_id?: number;
  creation_time?: string;
  /** The ids of its sites. */
  details?: { agents?: number[] | null } | null;
  counters?: { contacts?: number | null } | null;
}

/** A person to turn to there. */
export interface ContactRecord {
  id: number;
  name?: string | null;
  email?: string | null;
  mobile_phone?: string | null;
  phone?: string | null;
}
