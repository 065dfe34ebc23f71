/*
 * Asks for a site's sensor counts with one of two requests, chosen by a feature of the current
 * user, and announces the answer as `sensorsCounted` before returning it. On failure nothing is
 * announced, so the figures in the store stay.
 */
import { logFailure } from '@/api/failure';
import { sessionLifetime } from '@/platform/lifetime';
import {
  getAgentVigils,
  getSensorsConsumption,
  type SensorsConsumption,
} from '@/requests/sites/siteSensorRequests';
import type { AppThunk } from '../../core/store';
import { selectCurrentUserFeatures } from '../../people/userSelectors';
import { sensorsCounted } from './sensorsConsumption';

/** Counts the sensors of a site and of its devices. A failure has counts of its own, all zero. */
export const updateSensorsConsumption =
  (siteId: number): AppThunk<Promise<SensorsConsumption>> =>
  async (dispatch, getState) => {
    const { canSeeNewSensorLimits } = selectCurrentUserFeatures(getState());
    const count = canSeeNewSensorLimits ? getSensorsConsumption : getAgentVigils;
    try {
      const consumption = await count(siteId, sessionLifetime.signal);
      dispatch(sensorsCounted(consumption));
      return consumption;
    } catch (error) {
      logFailure(`Error - Failed to update agent vigils for agent ${siteId}`, error);
      // Callers catch a counts object here and not the error, which is why the error is logged
      // first.
      return Promise.reject(nothingCounted(siteId));
    }
  };

const nothingCounted = (id: number): SensorsConsumption => ({
  id,
  sensorsCount: 0,
  tcpCount: 0,
  snmpCount: 0,
  customDriversCount: 0,
  limit: 0,
  devices: [],
});
