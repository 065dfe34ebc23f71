import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'session',
  states: [
    {
      name: 'welcome',
      url: '/welcome',
      params: { stateToGo: '', stateToGoParams: {}, loginRetry: false },
      title: 'LOGIN.TITLE',
      component: async () => (await import('./SignInScreen')).SignInScreen,
      access: { isPublic: true },
    },
  ],
};
