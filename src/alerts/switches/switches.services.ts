/*
 * Hands the texts of the switches to the service manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { switchTexts } from './switches.texts';

export const manifest: ServiceManifest = { texts: [switchTexts] };
