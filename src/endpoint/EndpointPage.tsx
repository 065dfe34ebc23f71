import type { ComponentType } from 'react';
import { question } from '@/api/question';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { loadModule } from './loadModule';

const endpointPage = question('endpointPage', () =>
  loadModule<{ default: ComponentType }>('endpoint', './EndpointPage'),
);

/** The pages of the endpoint-security product, which is deployed apart. */
export const EndpointPage = () => (
  <Loaded reply={useAnswer(endpointPage())}>{({ default: Page }) => <Page />}</Loaded>
);
