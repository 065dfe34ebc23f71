/*
 * Offers the search texts through the manifest as its one entry.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { searchTexts } from './search.texts';

export const manifest: ServiceManifest = { texts: [searchTexts] };
