import { fetchTcpServices } from '@/requests/catalogues/assetRequests';
import { store } from '../store';
import { tcpServiceActions } from './tcpServiceTable';

/** What TCP sensors can watch: they themselves are told by number only. */
export async function loadTcpServices(lifetime: AbortSignal): Promise<void> {
  const { data: tcpServices } = await fetchTcpServices(lifetime);
  store.dispatch(tcpServiceActions.CREATE_TCP_SERVICES({ tcpServices }));
}
