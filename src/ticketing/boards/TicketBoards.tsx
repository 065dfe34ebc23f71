/*
 * Reads the boards of a ticket system and brings together the sites without a board, the boards,
 * and the form for the chosen one. The inner component holds the ticks, the chosen board and what
 * was filled in; lists and form report to it. People tick sites and choose a board in either
 * order, then submit. Which sites are free is derived from the boards at each render, so a fresh
 * answer moves sites between the lists.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { isFailure } from '@/api/failure';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useLive } from '@/platform/live';
import type { TicketBoard } from '@/requests/integrations/boardRecords';
import { BoardList } from './BoardList';
import { BoardSetup } from './BoardSetup';
import { ticketBoards } from './boardQuestions';
import type { ChosenIds } from './boardRules';
import { translate } from './boards.texts';
import { FreeSite } from './FreeSite';
import { listedSites } from './listedSites';
import { removeDeletedBoards } from './removeDeletedBoards';
import { SiteList } from './SiteList';
import './TicketBoards.css';

interface TicketBoardsProps {
  system: string;
  /** The status with which the connection closes tickets. */
  closedStatus?: { id: number } | undefined;
  /** The ticket system doesn't let us in any more. */
  onInvalid: () => void;
}

/** People see first that the boards are missing, then why. */
const UNTIL_SEEN = 1500;

/** On which boards the alerts of which sites open their tickets. */
export function TicketBoards({ system, closedStatus, onInvalid }: TicketBoardsProps) {
  const reply = useAnswer(ticketBoards(system));
  const isInvalid = isFailure(reply.error, 400);
  const tell = useEffectEvent(onInvalid);
  // If the component goes or the failure clears within the 1500 ms, the clean-up stops the timer
  // and the parent isn't told.
  useEffect(() => {
    if (!isInvalid) return;
    const telling = setTimeout(tell, UNTIL_SEEN);
    return () => clearTimeout(telling);
  }, [isInvalid]);
  return (
    <Loaded reply={reply}>
      {(boards) => <BoardsAndSites {...{ system, closedStatus, boards, onInvalid }} />}
    </Loaded>
  );
}

interface BoardsAndSitesProps extends TicketBoardsProps {
  boards: readonly TicketBoard[];
}

function BoardsAndSites({ system, closedStatus, boards, onInvalid }: BoardsAndSitesProps) {
  const sites = useLive(listedSites);
  // Holds ids in the order of ticking. Some may belong to sites that aren't free any more, so the
  // sites to connect are taken from `ticked`.
  const [tickedIds, setTickedIds] = useState<readonly number[]>([]);
  const [chosenUid, setChosenUid] = useState<string>();
  // By board: a look at another one takes nothing away.
  const [choices, setChoices] = useState<Readonly<Record<string, ChosenIds>>>({});
  // Boards with the sites 1, 2 and 3 leave 4 and 5 free out of five. Deleted boards count as well,
  // so their sites aren't free until they are let go.
  const taken = new Set(boards.flatMap(({ agents }) => agents));
  const free = sites.filter(({ id }) => !taken.has(id));
  // Looks each id up among the free sites and drops those not found. Ticks on 5 and 4 leave just 5
  // once a colleague has put 4 on a board.
  const ticked = tickedIds.flatMap((id) => free.find((site) => site.id === id) ?? []);
  // Undefined also when a fresh answer has no board with this uid; the hint then takes the place
  // of the form.
  const chosen = boards.find(({ uid }) => uid === chosenUid);

  // An effect event, so it works with the boards and sites of the latest render though the effect
  // depends on the count alone.
  const cleanUp = useEffectEvent(() => void removeDeletedBoards(system, boards, sites));
  const deletedCount = boards.filter(({ status }) => status === 'deleted').length;
  // Runs when the number of deleted boards changes, so a new answer with the same number doesn't
  // start the clean-up again.
  useEffect(() => {
    if (deletedCount > 0) cleanUp();
  }, [deletedCount]);

  // The form's `key` is the uid, so another board gets a form of its own. The choices are kept up
  // here and outlive it.
  return (
    <div className="tvx-ticket-boards">
      <SiteList
        system={system}
        list="agents"
        title={translate('BOARDS.FREE_SITES')}
        sites={free}
        empty={translate('BOARDS.NO_FREE_SITES')}
      >
        {(site) => (
          <FreeSite
            site={site}
            isTicked={tickedIds.includes(site.id)}
            onTick={(isOn) =>
              setTickedIds(
                isOn ? [...tickedIds, site.id] : tickedIds.filter((id) => id !== site.id),
              )
            }
          />
        )}
      </SiteList>
      <BoardList
        {...{ system, boards, chosenUid }}
        isConnecting={ticked.length > 0}
        onChoose={setChosenUid}
      />
      {chosen ? (
        <BoardSetup
          key={chosen.uid}
          {...{ system, closedStatus, onInvalid }}
          board={chosen}
          sites={ticked}
          chosen={choices[chosen.uid]}
          onChoose={(choice) => setChoices({ ...choices, [chosen.uid]: choice })}
          onCancel={() => setChosenUid(undefined)}
          onConnected={(ids) => {
            // With 4 and 5 ticked and only 4 connected, 5 stays ticked and the form stays open for
            // another try. It closes once no tick is left.
            const left = tickedIds.filter((id) => !ids.includes(id));
            setTickedIds(left);
            if (left.length === 0) setChosenUid(undefined);
          }}
        />
      ) : (
        <p className="tvx-ticket-boards__hint">
          {translate(ticked.length > 0 ? 'BOARDS.CHOOSE_BOARD' : 'BOARDS.CHOOSE_SITES')}
        </p>
      )}
    </div>
  );
}
