/*
 * Hands the texts of the device lists to the platform as a service manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { devicesTexts } from './devices.texts';

export const manifest: ServiceManifest = { texts: [devicesTexts] };
