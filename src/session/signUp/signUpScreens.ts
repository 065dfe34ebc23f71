import { loadServices } from '@/platform/serviceManifest';
import { MarketplaceScreen } from './MarketplaceScreen';
import { SignUpScreen } from './SignUpScreen';

// Countries and agreements are asked before anybody is signed in.
await loadServices();

export { MarketplaceScreen, SignUpScreen };
