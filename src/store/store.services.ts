import type { ServiceManifest } from '@/platform/serviceManifest';
import { agentsReducer } from './agentsSlice';
import { systemReducer } from './systemReducer';
import { userReducer } from './userReducer';

export const manifest: ServiceManifest = {
  reducers: { user: userReducer, agents: agentsReducer, system: systemReducer },
};
