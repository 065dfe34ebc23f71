/*
 * Hands the texts of the site to the platform as a manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { siteTexts } from './site.texts';

export const manifest: ServiceManifest = { texts: [siteTexts] };
