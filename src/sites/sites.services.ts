import type { ServiceManifest } from '@/platform/serviceManifest';
import { siteTexts } from './sites.texts';

export const manifest: ServiceManifest = { texts: [siteTexts] };
