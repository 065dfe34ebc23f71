import { graphqlMutate } from '@/api/graphql';
import { soundRecords } from '@/api/soundRecords';
import { refusedKinds } from '../search/graphqlHandler';

/** Why the service didn't link a ready-made set of sensors: a device says it for itself, a site for several. */
export interface LinkError {
  error_code: 'AGENT_CONSUMPTION_LIMIT_EXCEEDED' | 'AGENT_MISSING_FEATURE' | (string & {});
  reason?: string | null;
  property?: string | null;
  device_id?: number | null;
  agent_id?: number | null;
  device_ids?: number[] | null;
}

const LINK = `mutation add_overlay_links(
  $deviceIds: [Int]!
  $customFilterId: Int
  $changes: DeviceInput!
) {
  update_devices(device_ids: $deviceIds, custom_filter_id: $customFilterId, device_data: $changes) {
    errors {
      error_code
      reason
      property
      ... on UpdateDeviceError { device_id }
      ... on UpdateAgentError { agent_id device_ids }
    }
  }
}`;

interface Links {
  deviceIds: readonly number[];
  overlayId: { overlay_id: number };
  /** Its devices are linked, too. */
  customFilterId?: number | undefined;
}

/** Resolves also when no device was linked: the errors tell. */
export async function addOverlayLinks({
  deviceIds,
  overlayId: changes,
  customFilterId,
}: Links): Promise<LinkError[]> {
  const { data } = await graphqlMutate<{ update_devices: { errors: LinkError[] } }>(
    {
      mutation: LINK,
      variables: { deviceIds, customFilterId, changes },
      fetchPolicy: 'no-cache',
    },
    'add_overlay_links',
  );
  const { errors } = data.update_devices;
  return soundRecords(errors, 'What was not linked', ['error_code'], refusedKinds);
}
