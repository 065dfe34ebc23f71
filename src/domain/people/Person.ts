/*
 * Holds the identity of an account and answers questions about it from its fields alone, with no
 * requests and no state besides them. The role tests compare the one type field with a fixed word,
 * so at most one of them is true at a time; isCorporate and getBadge are built on top of them.
 * Fields are optional because an instance may exist before anything is known of the user, and then
 * the role tests are false.
 */
import { Live } from '@/platform/live';
import type { RoleCandidate, UserRecord } from '@/requests/account/userRecord';

/** Somebody with an account: who they are, and what kind of user that makes them. */
export abstract class Person extends Live {
  id?: number;
  name?: string;
  type?: UserRecord['type'];
  partner_id?: UserRecord['partner_id'];
  partner?: UserRecord['partner'];
  country?: UserRecord['country'];
  authentication_type?: UserRecord['authentication_type'];
  membership?: UserRecord['membership'];
  request?: UserRecord['request'];
  role_candidates?: UserRecord['role_candidates'];
  details?: UserRecord['details'];

  /**
   * Only a missing id counts as not logged in, so an id of 0 would still pass. The type guard lets
   * callers use id as a number after the check.
   */
  isLogged(): this is { id: number } {
    return this.id !== undefined;
  }
  getId(): number | undefined {
    return this.id;
  }
  getUsername(): string | undefined {
    return this.name;
  }
  getType(): UserRecord['type'] | undefined {
    return this.type;
  }
  getPartnerId(): number | null | undefined {
    return this.partner_id;
  }
  get partnerUser(): UserRecord['partner'] {
    return this.partner;
  }
  /**
   * A role without candidates gives an empty list, so callers can loop without a check.
   */
  getRoleCandidates(role: string): RoleCandidate[] {
    return this.role_candidates?.[role] ?? [];
  }
  hasActivatedAgents(): boolean {
    return Boolean(this.details?.activated_agents);
  }
  /** Partners decide whether their deputies may invite guests. */
  canInviteToCollaborate(): boolean {
    // Only an explicit false stops a deputy: with no details, or without can_invite in them,
    // inviting is allowed.
    return !this.isDeputy() || this.details?.can_invite !== false;
  }

  isStandard(): boolean {
    return this.type === 'STANDARD';
  }
  isPartner(): boolean {
    return this.type === 'PARTNER';
  }
  isTeamLeader(): boolean {
    return this.type === 'TEAM_LEADER';
  }
  isDeputy(): boolean {
    return this.type === 'DEPUTY';
  }
  isMinion(): boolean {
    return this.type === 'MINION';
  }
  isDirector(): boolean {
    return this.type === 'DIRECTOR';
  }
  isManager(): boolean {
    return this.type === 'MANAGER';
  }
  isAreaMember(): boolean {
    return this.type === 'AREA_MEMBER';
  }
  isCustomer(): boolean {
    return this.type === 'CUSTOMER';
  }
  isManufacturer(): boolean {
    return this.type === 'MANUFACTURER';
  }
  /** Works in a company that is organised by regions and areas. */
  isCorporate(): boolean {
    return this.isDirector() || this.isManager() || this.isAreaMember();
  }
  isSaffron(): boolean {
    return this.membership?.program === 'saffron';
  }
  isNorbek(): boolean {
    return this.membership?.program === 'norbek';
  }
  isAmazon(): boolean {
    return this.membership?.program === 'amazon';
  }

  /** Names the user's role, for example ACME SUPER ADMIN. */
  getBadge(): string {
    const company = this.membership?.company?.name;
    const prefix = company ? `${company.toUpperCase()} ` : '';
    // The saffron program changes the word for managers and members, but not for directors.
    // Without a company the prefix is empty, so an AREA_MEMBER reads "AREA MEMBER".
    const area = this.isSaffron() ? 'REGIONAL' : 'AREA';
    if (this.isDirector()) return `${prefix}SUPER ADMIN`;
    if (this.isManager()) return `${prefix}${area} MANAGER`;
    if (this.isAreaMember()) return `${prefix}${area} MEMBER`;
    return 'PORTAL';
  }
}
