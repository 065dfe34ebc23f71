import { inject } from '@/platform/injector';
import {
  type GraphqlAnswer,
  type GraphqlOptions,
  HttpClientService,
} from './host/httpClientService';

type Ask = <Data>(options: GraphqlOptions, operationName?: string) => Promise<GraphqlAnswer<Data>>;

const ask =
  (endpoint: 'graphql' | 'search'): Ask =>
  (options, operationName) =>
    HttpClientService.getClient().query({
      ...options,
      operationName,
      context: {
        endpoint: `/user-api/v1/user/${inject('userService').getRequestId()}/${endpoint}`,
      },
    });

export const graphqlQuery = ask('graphql');
export const searchQuery = ask('search');
