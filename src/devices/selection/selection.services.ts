/*
 * Offers the selection texts through the manifest as its one entry.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { selectionTexts } from './selection.texts';

export const manifest: ServiceManifest = { texts: [selectionTexts] };
