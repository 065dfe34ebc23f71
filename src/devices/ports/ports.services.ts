/*
 * Lists the port texts in the manifest for the platform's services.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { portsTexts } from './ports.texts';

export const manifest: ServiceManifest = { texts: [portsTexts] };
