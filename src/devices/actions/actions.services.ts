/*
 * Hands the texts of the device actions to the platform.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { actionTexts } from './actions.texts';

export const manifest: ServiceManifest = { texts: [actionTexts] };
