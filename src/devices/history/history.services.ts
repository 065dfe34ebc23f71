/*
 * Hands the history texts to the platform in a manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { historyTexts } from './history.texts';

export const manifest: ServiceManifest = { texts: [historyTexts] };
