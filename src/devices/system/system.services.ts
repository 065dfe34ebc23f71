/*
 * Hands the texts of the system tab over in a manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { systemTexts } from './system.texts';

export const manifest: ServiceManifest = { texts: [systemTexts] };
