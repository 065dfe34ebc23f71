/*
 * Passes the texts of the blocking schedule to the platform.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { blockingTexts } from './blocking.texts';

export const manifest: ServiceManifest = { texts: [blockingTexts] };
