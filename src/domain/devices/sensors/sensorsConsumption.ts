import { createAction } from '@/domain/core/createAction';
import type { SensorsConsumption } from '@/requests/sites/siteSensorRequests';

/** The sensors of a site were counted: one answer, from which sites and devices take their figures. */
export const sensorsCounted = createAction<SensorsConsumption>(
  'agentSlice/updateSensorsConsumption',
);
