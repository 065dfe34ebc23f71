import { siteResource } from '../sites/siteResource';

const dtools = siteResource('/import-data/dtools', { put: { method: 'PUT', timeout: 15_000 } });

export const agentImportDataHandler = {
  /** Gives a site what was planned for it in D-Tools. */
  importDataFromDtools: (agent_id: number, data: object) => dtools.put({ agent_id }, data),
};
