// First: keys and tokens of a link are out of the address before other code can read it.
import './session/clearAddress';
import './platform/standIns';
import './kit/base.css';
import { neededScript } from './components/neededScript';
import { takeDemoSwitch } from './platform/demo';
import { type Feature, installFeatures } from './platform/feature';
import './shell/doorServices';
import { startApplication } from './shell/startApplication';

const features = import.meta.glob<Feature>('./**/*.module.ts', { eager: true, import: 'feature' });
installFeatures(Object.values(features));

async function start(container: HTMLElement): Promise<void> {
  if (takeDemoSwitch()) {
    // Before anything is asked. Without its script people are where they came from, and told why.
    await neededScript(() => import('./demo/openDemo')).then(
      ({ openDemo }) => openDemo(),
      () => {},
    );
  }
  startApplication(container);
}

const container = document.getElementById('main-app');
if (container) void start(container);
