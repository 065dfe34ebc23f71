import './session.texts';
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
  ],
};
