import './session.texts';
import { inAddress } from '@/components/inAddress';
import type { Feature } from '@/platform/feature';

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
      component: async () => (await import('./signUp/signUpScreens')).SignUpScreen,
      access: { isPublic: true },
    },
    {
      name: 'marketplace',
      url: '/marketplace?u&t',
      title: 'SIGN_UP',
      component: async () => (await import('./signUp/signUpScreens')).MarketplaceScreen,
      access: { isPublic: true },
    },
  ],
};
