/*
 * Hands the texts of live ping to the platform's service manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { livePingTexts } from './livePing.texts';

export const manifest: ServiceManifest = { texts: [livePingTexts] };
