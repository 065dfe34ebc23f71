import { store } from '@/domain/core/store';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { ormReducer } from './ormReducer';
import { FETCH_TCP_SERVICES } from './tcpServiceThunks';

export const manifest: ServiceManifest = {
  reducers: { orm: ormReducer },
  moments: { signedIn: () => store.dispatch(FETCH_TCP_SERVICES()) },
};
