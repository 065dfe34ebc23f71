/*
 * Offers the texts of the device information in a service manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { informationTexts } from './information.texts';

export const manifest: ServiceManifest = { texts: [informationTexts] };
