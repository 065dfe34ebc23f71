import { siteLifetime } from '@/domain/sites/siteLifetime';
import { inject } from '@/platform/injector';
import { siteResource } from '@/requests/sites/siteResource';

declare module '@/platform/injector' {
  interface Services {
    manufacturersService: ReturnType<typeof createManufacturersService>;
  }
}

/** A maker of devices. Those with a support user can be let in on a site. */
export interface Manufacturer {
  name: string;
  user?: { name: string } | null;
  /** Other features set it once somebody has asked the maker for help. */
  collaboration?: boolean;
}

const manufacturers = siteResource('/manufacturer');

/** The makers that offer support on the open site. */
export function createManufacturersService() {
  const data = {
    /** The site that the manufacturers were read for. */
    siteId: undefined as number | undefined,
    manufacturers: [] as Manufacturer[],
    /** Their places in the list, by the names of their support users. */
    supportedManufacturers: {} as Record<string, number>,
  };
  return {
    data,

    async fetchManufacturers(
      agent_id = inject('agentService').getCurrentAgentID(),
      lifetime = siteLifetime.signal,
    ): Promise<Manufacturer[]> {
      const answer = await manufacturers.query<Manufacturer[]>({ agent_id }, undefined, lifetime);
      data.siteId = agent_id;
      data.manufacturers = answer
        .filter(({ name }) => name && typeof name === 'string')
        .map((manufacturer) => ({ ...manufacturer, collaboration: false }));
      data.supportedManufacturers = Object.fromEntries(
        data.manufacturers.flatMap(({ user }, place) => (user?.name ? [[user.name, place]] : [])),
      );
      return data.manufacturers;
    },

    getManufacturerSupportForVendor: (vendor?: string | null): Manufacturer | null =>
      data.manufacturers.findLast(({ name }) => name === (vendor ?? '').trim()) ?? null,
  };
}
