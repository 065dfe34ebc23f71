/*
 * Hands the texts of the widgets to the platform in a manifest.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { widgetTexts } from './widgets.texts';

export const manifest: ServiceManifest = { texts: [widgetTexts] };
