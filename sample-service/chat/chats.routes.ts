/*
 * Answers the chat list from the sites that `sitesOf` gives for the account, joining each with the
 * time of its last status change.
 */
import type { AddRoutes } from '../core/routes';
import { sitesOf } from '../sharing/sitesOf';
import { isUsable } from '../sites/siteAccess';
import { isReadOnly } from './chats.records';

/** Running chats, and the sites of others, whose chats may only be read. */
export const addRoutes: AddRoutes = ({ user, world: { records } }) => {
  user.get('/chat', (c) => {
    const sites = sitesOf(records, c.var.user).filter(
      (site) => isUsable(site) && (isReadOnly(site) || site.chat_status !== 'NO_CHAT'),
    );
    // A site of others shows NO_CHAT even while its own status is WAITING_OPERATOR.
    return c.json(
      sites.map((site) => ({
        agent: { id: site.id },
        status: isReadOnly(site) ? 'NO_CHAT' : site.chat_status,
        last_status_change: records.chats.get(site.id).last_status_change,
      })),
    );
  });
};
