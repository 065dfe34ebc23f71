/*
 * Hands the wording of the alert settings to the platform's services.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { settingsTexts } from './settings.texts';

export const manifest: ServiceManifest = { texts: [settingsTexts] };
