import './kit/base.css';
import { manifest as kit } from './kit/kit.services';
import { type Feature, installFeatures } from './platform/feature';
import { manifest as platform } from './platform/platform.services';
import { manifest as session } from './session/session.services';
import { installManifest } from './shell/installManifest';
import { manifest as shell } from './shell/shell.services';
import { startApplication } from './shell/startApplication';

const features = import.meta.glob<Feature>('./**/*.module.ts', { eager: true, import: 'feature' });
installFeatures(Object.values(features));

// What the way in needs; all other services come once somebody signs in.
for (const manifest of [platform, kit, session, shell]) installManifest(manifest);

const container = document.getElementById('main-app');
if (container) startApplication(container);
