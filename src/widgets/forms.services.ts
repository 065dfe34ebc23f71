/*
 * Hands the form texts to the platform; it registers no services.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { formTexts } from './forms.texts';

export const manifest: ServiceManifest = { texts: [formTexts] };
