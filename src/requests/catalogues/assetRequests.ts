/*
 * Reads lists from the asset catalogue through one generic getter.
 */
import { httpClient } from '@/api/sessionClient';
import { inject } from '@/platform/injector';

/** A service that answers on a port, such as SSH. */
export interface TcpServiceAsset {
  id: number;
  name: string;
  description: string;
  default_port: number;
}

/**
 * The address is put together at each call, so the configuration service isn't needed while this
 * module loads. `Entry` is only a promise to the compiler.
 */
const catalogue = <Entry>(name: string, lifetime?: AbortSignal) =>
  httpClient.get<Entry[]>(`${inject('configService').getUrl()}assets/${name}`, { lifetime });

export const fetchTcpServices = (lifetime?: AbortSignal) =>
  catalogue<TcpServiceAsset>('tcp-service', lifetime);

export const getSoftwareIntegrationAssets = (lifetime?: AbortSignal) =>
  catalogue<{ name: string; type: string }>('software-integrations', lifetime);
