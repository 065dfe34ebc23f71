import { keptQuestion } from '@/api/question';
import { store } from '@/domain/core/store';
import { deviceSelectors } from '../store/deviceSelectors';
import { deviceThunks } from '../store/deviceThunks';

/** The services of a device that are watched on their ports, with who is told. The store keeps them. */
export const tcpSensors = keptQuestion(
  'tcpSensors',
  (_lifetime, agentId: number, deviceId: number) =>
    store.dispatch(deviceThunks.loadAllTcpSensorsForDevice({ agentId, deviceId })),
  {
    kept: (_agentId, deviceId) =>
      deviceSelectors.selectTcpSensorByDeviceId(store.getState(), deviceId),
  },
);
