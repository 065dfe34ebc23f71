/*
 * Describes the screens for signing in and signing up as public states, with their addresses and
 * parameters. Each screen is imported when its component is asked for, not with this list. Sign-up
 * and marketplace also wait for the services, which the other two do not load here.
 */
import './session.texts';
import { inAddress } from '@/components/inAddress';
import type { Feature } from '@/platform/feature';
import { loadServices } from '@/platform/serviceManifest';

export const feature: Feature = {
  name: 'session',
  states: [
    {
      name: 'welcome',
      url: '/welcome',
      params: { stateToGo: '', stateToGoParams: {}, loginRetry: false, agentInformation: null },
      title: 'LOGIN.TITLE',
      component: async () => (await import('./welcome/WelcomeScreen')).WelcomeScreen,
      access: { isPublic: true },
    },
    {
      name: 'sso',
      url: '/sso',
      title: 'LOGIN.TITLE',
      component: async () => (await import('./handOff/SingleSignOnLanding')).SingleSignOnLanding,
      access: { isPublic: true },
    },
    // Countries and agreements are asked before anybody is signed in.
    {
      name: 'signup',
      url: '/signup?signup_source&step',
      params: {
        signup_source: { value: 'tarvex', squash: true },
        step: inAddress,
        stateToGo: '',
        stateToGoParams: {},
      },
      title: 'SIGN_UP',
      component: async () => {
        // Both loads start together, and the screen is handed over only when both are done. If
        // either fails, the component rejects and no screen is returned.
        const [{ SignUpScreen }] = await Promise.all([
          import('./signUp/SignUpScreen'),
          loadServices(),
        ]);
        return SignUpScreen;
      },
      access: { isPublic: true },
    },
    {
      name: 'marketplace',
      url: '/marketplace?u&t',
      params: { u: inAddress, t: inAddress },
      title: 'SIGN_UP',
      component: async () => {
        const [{ MarketplaceScreen }] = await Promise.all([
          import('./signUp/MarketplaceScreen'),
          loadServices(),
        ]);
        return MarketplaceScreen;
      },
      access: { isPublic: true },
    },
  ],
};
