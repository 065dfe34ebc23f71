import { HttpClientService } from '@/api/host/httpClientService';
import { userAddress } from '@/api/userAddress';
import type { AssociationParameter, AssociationRecord, DriverCredentials } from './scriptRecords';

const client = () => HttpClientService.getClient();
const library = (path: string, parameters: Record<string, string | number | boolean>) =>
  userAddress(`custom-driver${path}`, parameters);

export interface NewAssociation {
  driverId: number;
  agentId: number;
  deviceId: number;
  credentials?: DriverCredentials | undefined;
  parameters?: AssociationParameter[] | undefined;
}

interface AssociationPlace {
  driverId: number;
  associationId: number;
}

export interface AssociationChanges {
  sample_period?: number;
  status?: string;
  parameters?: AssociationParameter[];
}

const one = '/:driverId/association/:associationId';

/** Scripts on devices. */
export const driverAssociationsApi = {
  getCustomDriverAssociation: (driverId: number, lifetime?: AbortSignal) =>
    client().get<AssociationRecord[]>(library('/:driverId/association', { driverId }), {
      lifetime,
    }),
  getAssociationInfo: (place: AssociationPlace) =>
    client().get<AssociationRecord>(library(one, { ...place })),
  getDeviceDriverAssociations: (site: number, device: number, lifetime?: AbortSignal) =>
    client().get<AssociationRecord[]>(
      library('/agent/:site/device/:device/association', { site, device }),
      { lifetime },
    ),
  getCustomDriversAssociationWithStatus: (site: number, enabled: boolean, lifetime?: AbortSignal) =>
    client().get<AssociationRecord[]>(library('/agent/:site/association', { site, enabled }), {
      lifetime,
    }),
  /** The check of the script decides whether it fits the device. Resolves with the new id. */
  handleDeviceAssociation: async ({
    driverId,
    agentId: site,
    deviceId: device,
    credentials,
    parameters,
  }: NewAssociation) => {
    const { data } = await client().post<{ result: number }>(
      library('/:driverId/agent/:site/device/:device/association', { driverId, site, device }),
      { credentials, parameters },
    );
    return data.result;
  },
  handleUpdateAssociation: (place: AssociationPlace, changes: AssociationChanges) =>
    client().put(library(one, { ...place }), changes),
  handleRemoveAssociation: (place: AssociationPlace) => client().delete(library(one, { ...place })),
};
