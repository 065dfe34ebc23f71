import { HttpClientService } from '@/api/host/httpClientService';
import { httpClient, versionedClient } from '@/api/sessionClient';
import { userAddress } from '@/api/userAddress';
import type {
  CodeInspection,
  CustomDriver,
  DriverCredentials,
  DriverParameter,
  ListedDriver,
  NewDriver,
  NewDriverParameter,
  ScriptRun,
  ScriptTemplate,
  TemplateSummary,
} from './scriptRecords';

const client = () => HttpClientService.getClient();

/** The library is always the partner's, whatever site is open. */
const library = (path = '', parameters = {}) => userAddress(`custom-driver${path}`, parameters);

export const customDriversApi = {
  getCustomDriversList: (lifetime?: AbortSignal) =>
    client().get<ListedDriver[]>(library(), { lifetime }),
  /** Resolves with the id of the new one. */
  createCustomDriver: async (driver: NewDriver) =>
    (await client().post<{ result: number }>(library(), { ...driver })).data.result,
  getDriverDetails: async ({ driverId }: { driverId: number }, lifetime?: AbortSignal) =>
    (await client().get<CustomDriver>(library('/:driverId', { driverId }), { lifetime })).data,
  putUpdateDriver: ({
    id,
    ...changes
  }: Partial<CustomDriver> & Pick<CustomDriver, 'id' | 'name'>) =>
    client().put(library('/:id', { id }), changes),
  deleteCustomDriver: (driverId: number) => client().delete(library('/:driverId', { driverId })),
};

const sentParameter = ({ name, label, value_type, value }: NewDriverParameter) => ({
  name,
  label,
  value_type,
  value,
});

export const driverParametersApi = {
  getDriverParameters: (driverId: number, lifetime?: AbortSignal) =>
    client().get<{ parameters: DriverParameter[] }>(library('/:driverId/parameter', { driverId }), {
      lifetime,
    }),
  addPostDriverParameter: (driverId: number, parameter: NewDriverParameter) =>
    client().post<{ result: number }>(
      library('/:driverId/parameter', { driverId }),
      sentParameter(parameter),
    ),
  updatePutDriverParameter: (driverId: number, { id, ...parameter }: DriverParameter) =>
    client().put(library('/:driverId/parameter/:id', { driverId, id }), sentParameter(parameter)),
  deleteCustomDriverParameter: (driverId: number, id: number) =>
    client().delete(library('/:driverId/parameter/:id', { driverId, id })),
};

/** Ready-made scripts; with a text only those that it is found in. */
export const fetchTemplateScripts = (search?: string, lifetime?: AbortSignal) =>
  httpClient.get<TemplateSummary[]>(library('/template', { search }), { lifetime });

export const fetchTemplateDetails = (id: number) =>
  httpClient.get<ScriptTemplate>(library('/template/:id', { id }));

export const inspectCustomDriverCode = (code: string) =>
  httpClient.post<CodeInspection>(library('/inspection'), { code });

/** How many readings scripts take on a site, and how many they may. */
export const handleFetchingAgentVariableCount = (site: number, lifetime?: AbortSignal) =>
  versionedClient.get<{ value: number; limit: number }>(
    library('/agent/:site/variable-count', { site }),
    { lifetime },
  );

interface RunRequest {
  agentId: number;
  deviceId: number;
  driverId: number;
  functionName: string;
  /** Of the script, in seconds. */
  timeout: number;
  credentials?: DriverCredentials | undefined;
  parameters?: DriverParameter[] | undefined;
}

export const executionPath = (
  site: number,
  device: number,
  driver: number,
  functionName: string,
  query: { dryRun?: boolean | undefined } = {},
) =>
  library('/execution/agent/:site/device/:device/driver/:driver/:function', {
    site,
    device,
    driver,
    function: functionName.replaceAll('_', '-'),
    ...query,
  });

/** For what the service does beside the script. */
const SECONDS_MORE = 10;

/** Runs one function of a script on a device. */
export const executeDriverCode = ({
  agentId,
  deviceId,
  driverId,
  functionName,
  timeout,
  credentials,
  parameters,
}: RunRequest) =>
  httpClient.post<ScriptRun>(
    executionPath(agentId, deviceId, driverId, functionName),
    { credentials, parameters },
    { timeout: (timeout + SECONDS_MORE) * 1000 },
  );

/** Lets a script that has stopped on a device run again, if the device accepts it. */
export const reEnableCustomDriver = (
  siteId: number,
  deviceId: number,
  driverId: number,
  credentials?: DriverCredentials,
) =>
  httpClient.post<ScriptRun>(executionPath(siteId, deviceId, driverId, 'validate'), {
    dryRun: false,
    credentials,
  });
