/*
 * Offers the element texts to the platform through a service manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { elementTexts } from './elements.texts';

export const manifest: ServiceManifest = { texts: [elementTexts] };
