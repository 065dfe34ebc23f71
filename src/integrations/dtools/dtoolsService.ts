import { buildAddress } from '@/api/address';
import { httpClient } from '@/api/sessionClient';
import { settings } from '@/platform/settings';

declare module '@/platform/injector' {
  interface Services {
    dtoolsService: typeof dtoolsService;
  }
}

/** As the planning service writes it. */
export interface PlannedProject {
  Id: string;
  Name?: string;
  Client?: string;
}

export interface PlannedItem {
  Id: string;
  Name?: string;
  Manufacturer?: string;
  Model?: string;
  Room?: string;
}

/** With the key that the user has there, and nothing of our own session. */
const ask = async <Answer>(apiKey: string, parameters?: { id: string }): Promise<Answer> => {
  const url = buildAddress(`${settings.DTOOLS_API}Subscribe/Projects`, parameters);
  const headers = { 'X-DTSI-ApiKey': apiKey };
  return (await httpClient.get<Answer>(url, { isAnonymous: true, headers })).data;
};

/** Projects of an integrator, as the planning service keeps them. */
export const dtoolsService = {
  getProjects: (apiKey: string) => ask<{ Projects?: PlannedProject[] | null }>(apiKey),
  getProjectById: (apiKey: string, id: string) =>
    ask<PlannedProject & { Items?: PlannedItem[] | null }>(apiKey, { id }),
};
