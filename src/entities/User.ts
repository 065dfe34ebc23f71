import type { UserFeatures, UserRecord, UserType } from '@/api/userRecord';
import { Live } from '@/platform/live';

/** The signed-in user; before sign-in and after sign-out an empty one. */
export class User extends Live {
  id?: number;
  name?: string;
  type?: UserType;
  partner_id?: number | null;
  features: UserFeatures = {};
  settings: object = {};
  profile: object = {};
  customizations: object = {};
  alertDigest: object = {};
  /** The person behind the account, when someone acts as another user. */
  impersonatedBy: User | null = null;

  constructor(record: Partial<UserRecord> = {}) {
    super();
    Object.assign(this, record);
  }

  isLogged(): boolean {
    return this.id !== undefined;
  }

  getId(): number | undefined {
    return this.id;
  }

  getUsername(): string | undefined {
    return this.name;
  }

  getType(): UserType | undefined {
    return this.type;
  }

  getPartnerId(): number | null | undefined {
    return this.partner_id;
  }

  setUserSettings(settings: object): void {
    this.settings = settings;
  }

  setProfile(profile: object): void {
    this.profile = profile;
  }

  setCustomizations(customizations: object): void {
    this.customizations = customizations;
  }

  setAlertDigest(alertDigest: object): void {
    this.alertDigest = alertDigest;
  }

  getImpersonator(): User | null {
    return this.impersonatedBy;
  }

  isDeputy(): boolean {
    return this.type === 'DEPUTY';
  }

  hasSitesExplorer(): boolean {
    return Boolean(this.features.sites_explorer?.visible);
  }
}
