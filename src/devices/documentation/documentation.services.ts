/*
 * Hands the documentation texts to the platform in a manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { documentationTexts } from './documentation.texts';

export const manifest: ServiceManifest = { texts: [documentationTexts] };
