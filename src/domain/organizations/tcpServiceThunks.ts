import { keptQuestion } from '@/api/question';
import { readTcpCatalogue } from '@/domain/devices/sensors/tcpCatalogue';
import { sessionLifetime } from '@/platform/lifetime';
import { type AppThunk, store } from '../core/store';
import { selectTcpService } from './tableSelectors';
import { tcpServiceActions } from './tcpServiceTable';

/** What TCP sensors can watch: they themselves are told by number only. */
export const FETCH_TCP_SERVICES = (): AppThunk<Promise<void>> => async (dispatch) => {
  const session = sessionLifetime.signal;
  const catalogue = await readTcpCatalogue(true);
  if (session.aborted) return;
  const tcpServices = Object.values(catalogue);
  dispatch(tcpServiceActions.CREATE_TCP_SERVICES({ tcpServices }));
};

const knownServices = () => {
  const services = selectTcpService(store.getState());
  return services.length > 0 ? services : undefined;
};

/** Asked again where it is needed, if it could not be read at the sign-in. */
export const tcpCatalogue = keptQuestion(
  'tcpCatalogue',
  async () => {
    await store.dispatch(FETCH_TCP_SERVICES());
    if (!knownServices()) throw new Error('The catalogue of TCP services is empty');
  },
  { kept: knownServices, isLasting: true },
);
