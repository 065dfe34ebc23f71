/*
 * Hands the texts about merging to the platform as a service manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { mergedTexts } from './merged.texts';

export const manifest: ServiceManifest = { texts: [mergedTexts] };
