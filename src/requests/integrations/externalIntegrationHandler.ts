import { actingUser } from '@/api/actingUser';
import { create } from '@/api/created';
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
const one = tvxResource('user/:user_id/documentation-system/:system', {
  defaults: actingUser,
  actions: { create },
});

export const externalIntegrationHandler = {
  getConnectedServices: () => systems.query<ConnectedService[]>(),
  connectService: (system: string, credentials: Record<string, string>) =>
    one.create<{ id: number }>({ system }, credentials),
  disconnectService: (system: string) => one.delete({ system }),
};
