/*
 * Lists the texts of the device rows in a service manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { rowTexts } from './row.texts';

export const manifest: ServiceManifest = { texts: [rowTexts] };
