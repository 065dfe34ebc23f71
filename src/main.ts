// First: what a hand-off carries is out of the address before other code can read it.
import './session/handOff/hideHandOver';
import './kit/base.css';
import { type Feature, installFeatures } from './platform/feature';
import './shell/doorServices';
import { startApplication } from './shell/startApplication';

const features = import.meta.glob<Feature>('./**/*.module.ts', { eager: true, import: 'feature' });
installFeatures(Object.values(features));

const container = document.getElementById('main-app');
if (container) startApplication(container);
