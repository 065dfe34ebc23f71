import { buildAddress } from '@/api/address';
import { inject } from '@/platform/injector';

const STORED = 'tarvex.wssEndpoint';

function findEndpoint(): string {
  const storage = inject('$localStorage');
  return (
    inject('configService').getWssEndpoint() ||
    storage.get(STORED) ||
    storage.get(STORED, undefined, true) ||
    ''
  );
}

export const chatSocketOpener = {
  /** Gives the websocket of the acting user's support chats at once, before it is open. */
  open: (): WebSocket =>
    new WebSocket(
      buildAddress(`${findEndpoint()}user/:user_id/chat`, {
        user_id: inject('userService').getRequestId(),
      }),
    ),
};
