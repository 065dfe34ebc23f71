/*
 * Hands the texts of the alert conditions to the platform.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { monitoringTexts } from './monitoring.texts';

export const manifest: ServiceManifest = { texts: [monitoringTexts] };
