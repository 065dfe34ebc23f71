import { actingUser } from '@/api/actingUser';
import { tvxResource } from '@/api/tvxResource';

/** A documentation system that the account has connected. */
export interface ConnectedService {
  id: number;
  /** Such as "ITGLUE". */
  name: string;
  url?: string;
  public_key?: string;
  company_id?: string;
}

const systems = tvxResource('user/:user_id/documentation-system', { defaults: actingUser });

export const externalIntegrationHandler = {
  getConnectedServices: () => systems.query<ConnectedService[]>(),
};
