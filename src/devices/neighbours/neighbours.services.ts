/*
 * Hands the texts about neighbours to the platform as a service manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { neighboursTexts } from './neighbours.texts';

export const manifest: ServiceManifest = { texts: [neighboursTexts] };
