import { manifest as kit } from '@/kit/kit.services';
import { manifest as platform } from '@/platform/platform.services';
import { manifest as session } from '@/session/session.services';
import { installManifest } from './installManifest';

/** What the way in needs; all other services come once somebody signs in. */
for (const manifest of [platform, kit, session]) installManifest(manifest);
