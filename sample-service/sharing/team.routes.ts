/*
 * Answers who belongs to the signed-in user's team and which sites the restricted members see.
 * Both routes start from membersOf and work out their answer from the records at each request.
 */
import type { Account } from '../accounts/accounts.records';
import type { AddRoutes } from '../core/routes';
import { isSeenBy } from '../sites/siteAccess';

/** The members of a company's team, and the sites on which those work who don't see all. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { records } = world;
  // The link to the company depends on the type: a MINION points to it by employer_id, a DEPUTY by
  // partner_id.
  const membersOf = ({ id }: Account) =>
    [...records.accounts.values()].filter(
      ({ type, employer_id, partner_id }) =>
        (type === 'MINION' && employer_id === id) || (type === 'DEPUTY' && partner_id === id),
    );

  user.get('/team-member', (c) =>
    c.json(
      membersOf(c.var.user).map(({ id, name, type, display_name }) => ({
        id,
        name,
        type,
        details: { display_name },
      })),
    ),
  );
  // A member who sees no site is still listed, with an empty "agent".
  user.get('/team-member/user-access', (c) =>
    c.json(
      membersOf(c.var.user)
        .filter(({ type }) => type === 'MINION')
        .map((member) => ({
          id: member.id,
          agent: [...records.sites.values()]
            .filter((site) => isSeenBy(site, member))
            .map(({ id, display_name }) => ({ id, display_name })),
        })),
    ),
  );
};
