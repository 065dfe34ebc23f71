import { httpClient } from '@/api/sessionClient';
import { inject } from '@/platform/injector';

/** A service that answers on a port, such as SSH. */
interface TcpServiceAsset {
  id: number;
  name: string;
  description: string;
  default_port: number;
}

const catalogue = <Entry>(name: string) =>
  httpClient.get<Entry[]>(`${inject('configService').getUrl()}assets/${name}`);

export const fetchTcpServices = () => catalogue<TcpServiceAsset>('tcp-service');

export const getSoftwareIntegrationAssets = () =>
  catalogue<{ name: string; type: string }>('software-integrations');
