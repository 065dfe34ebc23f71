/*
 * Lists the header's texts in a manifest for the platform.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { headerTexts } from './header.texts';

export const manifest: ServiceManifest = { texts: [headerTexts] };
