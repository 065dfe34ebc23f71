import { ContainerRegistry, ContainerToken, TarvexHostToken } from './containerRegistry';
import { createHttpClient } from './httpClientService';
import { AuthService } from './sessionDescriptor';
import { createToken, TokenContainer } from './tokenContainer';

/** What modules that are built apart import by the name "tarvex-frontend-host". */
export const tarvexFrontendHost = {
  version: '3.6.0',
  createToken,
  TokenContainer,
  ContainerRegistry,
  ContainerToken,
  TarvexHostToken,
  AuthService,
  HttpClientService: { create: createHttpClient },
  /** Makes the container in which the session is left after the sign-in. */
  bootstrap(): void {
    ContainerRegistry.get(ContainerToken.TarvexHost);
  },
};
