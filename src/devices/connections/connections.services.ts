import type { ServiceManifest } from '@/platform/serviceManifest';
import { connectionTexts } from './connections.texts';

export const manifest: ServiceManifest = { texts: [connectionTexts] };
