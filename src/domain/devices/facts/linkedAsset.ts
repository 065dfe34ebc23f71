import { isFailure } from '@/api/failure';
import {
  type DocumentationAsset,
  externalIntegrationDeviceAssetHandler,
  externalIntegrationOrganizationAssetHandler,
} from '@/requests/integrations/documentationAssetHandlers';
import { translate } from '../../core/entities.texts';
import type { Device } from '../Device';

interface Link {
  system: string;
  organizationId: string;
  uid?: string | undefined;
  /** The service knows the link already: only the asset's name is missing. */
  isLinked?: boolean | undefined;
}

/** Links a device to its page in a documentation system and learns the page's name. */
export async function linkAsset(
  device: Device,
  link: Link,
): Promise<DocumentationAsset | undefined> {
  const { system, organizationId, isLinked } = link;
  const answer = isLinked
    ? undefined
    : await externalIntegrationDeviceAssetHandler.linkDeviceAsset(system, device, link.uid);
  const uid = link.uid ?? answer?.uid;
  if (!uid || (device.linkedAsset?.uid === uid && device.linkedAsset.name)) return undefined;
  try {
    device.linkedAsset = await externalIntegrationOrganizationAssetHandler.getAssetDetail(
      system,
      organizationId,
      uid,
    );
    return device.linkedAsset;
  } catch (error) {
    const reason = isFailure(error, 404)
      ? 'ITGLUE.CONFIGURATION_DELETED'
      : 'UNABLE_TO_RETRIEVE_DATA';
    device.linkedAsset = { uid, name: translate(reason) };
    return undefined;
  }
}
