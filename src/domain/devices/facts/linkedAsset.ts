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
  const before = device.linkedAsset?.uid;
  const { asset, isRead } = await readAsset(system, organizationId, uid);
  // Somebody may have linked the device with another page meanwhile.
  if (isLinked && device.linkedAsset?.uid !== before) return undefined;
  device.linkedAsset = asset;
  return isRead ? asset : undefined;
}

/** Deleted over there, or out of reach: what stands in the place of its name says so. */
export const isLostAsset = ({ name }: DocumentationAsset): boolean =>
  name === translate('ITGLUE.CONFIGURATION_DELETED') ||
  name === translate('UNABLE_TO_RETRIEVE_DATA');

async function readAsset(
  system: string,
  organizationId: string,
  uid: string,
): Promise<{ asset: DocumentationAsset; isRead: boolean }> {
  const { getAssetDetail } = externalIntegrationOrganizationAssetHandler;
  try {
    const asset = await getAssetDetail(system, organizationId, uid);
    if (asset.name) return { asset: { ...asset, uid }, isRead: true };
    return { asset: { uid, name: translate('UNABLE_TO_RETRIEVE_DATA') }, isRead: false };
  } catch (error) {
    const reason = isFailure(error, 404)
      ? 'ITGLUE.CONFIGURATION_DELETED'
      : 'UNABLE_TO_RETRIEVE_DATA';
    return { asset: { uid, name: translate(reason) }, isRead: false };
  }
}
