/*
 * Registers the delay texts with the platform through a service manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { delayTexts } from './delay.texts';

export const manifest: ServiceManifest = { texts: [delayTexts] };
