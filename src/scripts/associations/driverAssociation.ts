import type { AssociationRecord, AssociationStatus } from '@/requests/scripts/scriptRecords';

/** A script on a device, as the store keeps it. */
export interface DriverAssociation extends Omit<AssociationRecord, 'status' | 'agent_id'> {
  customDriverId: number;
  agentId?: number;
  status: AssociationStatus;
}

interface Context {
  driverId?: number;
  siteId?: number;
  status?: AssociationStatus;
}

/** Some answers name the script, the site or the status only by what was asked for. */
export function associationFrom(
  { agent_id, status, custom_driver, ...record }: AssociationRecord,
  { driverId = custom_driver?.id, siteId = agent_id, status: asked = 'ENABLED' }: Context = {},
): DriverAssociation | undefined {
  if (driverId === undefined) return undefined;
  return {
    ...record,
    ...(custom_driver && { custom_driver }),
    ...(siteId !== undefined && { agentId: siteId }),
    customDriverId: driverId,
    status: status ?? asked,
  };
}
