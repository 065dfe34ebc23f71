import { inject } from '@/platform/injector';
import {
  type GraphqlAnswer,
  type GraphqlOptions,
  HttpClientService,
} from './host/httpClientService';

/** The label names the request in the log. */
type Ask = <Data>(options: GraphqlOptions, label?: string) => Promise<GraphqlAnswer<Data>>;

/** A door of the service that takes queries; a deputy asks at its partner's. */
const contextOf = (door: string) => ({
  endpoint: `/user-api/v1/user/${inject('userService').getRequestId()}/${door}`,
});

export const queryAt =
  (door: string): Ask =>
  (options, label) =>
    HttpClientService.getClient().query({
      ...options,
      operationName: label,
      context: contextOf(door),
    });

export const graphqlQuery = queryAt('graphql');
export const searchQuery = queryAt('search');

export const graphqlMutate: Ask = (options, label) =>
  HttpClientService.getClient().mutate({
    ...options,
    operationName: label,
    context: contextOf('graphql'),
  });
