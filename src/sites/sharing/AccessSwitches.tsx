import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { type Reply, useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useAnswerBelow } from '@/components/useAnswerBelow';
import type { RootState } from '@/domain/core/store';
import type { AccessRecord } from './accessHandlers';
import { siteAccesses, supportTeams } from './sharingQuestions';
import './AccessSwitches.css';

interface AccessSwitchesProps<Offered> {
  siteId: number;
  /** Those who could be let in. */
  offered: Reply<Offered[]>;
  /** Said when there is nobody. */
  none: string;
  children: (
    offered: Offered,
    accesses: { guestList: AccessRecord[]; manufacturerSupport: AccessRecord[] },
  ) => ReactNode;
}

/** A switch for each of those who can be let in on a site with one press. */
export function AccessSwitches<Offered>({
  siteId,
  offered,
  none,
  children,
}: AccessSwitchesProps<Offered>) {
  // For those who may share, the cards above list the teams, and the guests apart from them.
  const mayShare = useSelector(({ dashboard }: RootState) => dashboard.tiles.accessManagement);
  const reply = useAnswer(siteAccesses(siteId));
  const accesses = useAnswerBelow(
    // Before it is known whom they are for, there are no switches that could move.
    { ...reply, answer: offered.answer && reply.answer },
    useAnswer(mayShare ? supportTeams() : undefined),
  );
  return (
    <Loaded reply={offered}>
      {(all) => {
        if (all.length === 0) return <small>{none}</small>;
        return (
          <Loaded reply={accesses}>
            {(known) => (
              <div className="tvx-access-switches">{all.map((one) => children(one, known))}</div>
            )}
          </Loaded>
        );
      }}
    </Loaded>
  );
}
