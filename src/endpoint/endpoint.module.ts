/*
 * Declares the endpoint state and its menu entry, both bound to `maySeeEndpoints`; page and title
 * are imported on demand.
 */
import { maySeeEndpoints } from '@/domain/people/userRights';
import { lazyPart } from '@/kit/lazyPart';
import type { Feature } from '@/platform/feature';
import { isNativeApp } from '@/platform/platformDetector';
import { translate } from './endpoint.labels.texts';

export const feature: Feature = {
  name: 'endpoint',
  states: [
    {
      name: 'app.endpoint',
      url: '/endpoint',
      title: 'BRONTEL_FOR_BUSINESS',
      headerName: 'BRONTEL_FOR_BUSINESS',
      component: async () => (await import('./EndpointPage')).EndpointPage,
      access: { isEntry: true, isAllowed: maySeeEndpoints },
    },
  ],
  menu: [
    {
      state: 'app.endpoint',
      label: 'BRONTEL_FOR_BUSINESS',
      Title: lazyPart(
        async () => (await import('./endpointTitle')).loadEndpointTitle(),
        () => translate('BRONTEL_FOR_BUSINESS'),
      ),
      icon: 'brontel-logo',
      worksWithoutSites: true,
      // A right is true or the key of a reason, and a key is truthy too, hence the strict
      // comparison. In the native app only the entry disappears.
      isVisible: (_flags, user) => maySeeEndpoints(user) === true && !isNativeApp(),
    },
  ],
};
