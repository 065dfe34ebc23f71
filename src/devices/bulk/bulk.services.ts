/*
 * Hands the texts of bulk editing to the platform.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { bulkTexts } from './bulk.texts';

export const manifest: ServiceManifest = { texts: [bulkTexts] };
