/*
 * Offers the texts of the ignored devices in a service manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { ignoredTexts } from './ignored.texts';

export const manifest: ServiceManifest = { texts: [ignoredTexts] };
