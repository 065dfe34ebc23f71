import { readTcpCatalogue } from '@/domain/devices/sensors/tcpCatalogue';
import { sessionLifetime } from '@/platform/lifetime';
import type { AppThunk } from '../core/store';
import { tcpServiceActions } from './tcpServiceTable';

/** What TCP sensors can watch: they themselves are told by number only. */
export const FETCH_TCP_SERVICES = (): AppThunk<Promise<void>> => async (dispatch) => {
  const session = sessionLifetime.signal;
  const catalogue = await readTcpCatalogue(true);
  if (session.aborted) return;
  const tcpServices = Object.values(catalogue);
  dispatch(tcpServiceActions.CREATE_TCP_SERVICES({ tcpServices }));
};
