/*
 * Hands the texts about variables to the platform in a manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { variableTexts } from './variables.texts';

export const manifest: ServiceManifest = { texts: [variableTexts] };
