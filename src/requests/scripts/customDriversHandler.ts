import { versionedClient } from '@/api/sessionClient';
import { userAddress } from '@/api/userAddress';
import { inject } from '@/platform/injector';
import { driverAssociationsApi } from './associationRequests';
import {
  customDriversApi,
  executionPath,
  handleFetchingAgentVariableCount,
} from './driverRequests';
import type { DriverFunction, ScriptRun } from './scriptRecords';

const openSite = () => inject('agentService').getCurrentAgentID() as number;

/** Scripts on the devices of the site that is open when they are called. */
export const customDriversHandler = {
  async executeFunction(
    deviceId: number,
    driverId: number,
    functionName: string,
    dryRun?: boolean,
  ): Promise<ScriptRun> {
    const address = executionPath(openSite(), deviceId, driverId, functionName, { dryRun });
    return (await versionedClient.post<ScriptRun>(address, { functionName, dryRun })).data;
  },
  getCustomDriverDetails: (driverId: number) => customDriversApi.getDriverDetails({ driverId }),
  getDeviceAssociation: async (deviceId: number) =>
    (await driverAssociationsApi.getDeviceDriverAssociations(openSite(), deviceId)).data,
  getCustomDriverLimits: async () => (await handleFetchingAgentVariableCount(openSite())).data,
  async inspectDriverFunctions(driverId: number): Promise<DriverFunction[]> {
    const path = 'custom-driver/inspection/driver/:driverId/custom-function';
    return (await versionedClient.get<DriverFunction[]>(userAddress(path, { driverId }))).data;
  },
};
