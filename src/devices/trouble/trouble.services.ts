/*
 * Lists the trouble texts in a manifest for the platform.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { troubleTexts } from './trouble.texts';

export const manifest: ServiceManifest = { texts: [troubleTexts] };
