/*
 * Hands the texts of the options bar to the platform.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { optionTexts } from './options.texts';

export const manifest: ServiceManifest = { texts: [optionTexts] };
