/*
 * Lists the outlet texts in the manifest for the platform's services.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { outletTexts } from './outlets.texts';

export const manifest: ServiceManifest = { texts: [outletTexts] };
