/*
 * Offers the texts of the schedule through its service manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { scheduleTexts } from './schedule.texts';

export const manifest: ServiceManifest = { texts: [scheduleTexts] };
