/*
 * Hands the alert texts to the platform as a service manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { deviceAlertTexts } from './deviceAlerts.texts';

export const manifest: ServiceManifest = { texts: [deviceAlertTexts] };
