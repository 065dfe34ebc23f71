import { question } from '@/api/question';
import { store } from '@/domain/core/store';
import { driverAssociationsActions } from '../associations/driverAssociationsActions';

/** Asks which scripts a device has, and whether they still run; the store keeps the answer. */
export const scriptsOnDevice = question(
  'scriptsOnDevice',
  (lifetime, agentId: number, deviceId: number) =>
    store.dispatch(
      driverAssociationsActions.getDeviceAssociations({ agentId, deviceId }, lifetime),
    ),
);
