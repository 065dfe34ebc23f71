/*
 * Shows the form that connects the waiting sites to one board. A board not set up yet may first
 * need the data of its company, from which the fields and their first values are made; another
 * board just says which sites will be connected. First values and the choices kept by the parent
 * are merged at each render, and that result goes to `connectSites`. The parent then hears which
 * sites went through.
 */
import { useEffect, useEffectEvent } from 'react';
import { isFailure } from '@/api/failure';
import { useAnswer } from '@/api/useAnswer';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { Field } from '@/kit/form/Field';
import { Form } from '@/kit/form/Form';
import { LoadingBox } from '@/kit/LoadingBox';
import { Select } from '@/kit/select/Select';
import type { CompanyData, TicketBoard } from '@/requests/integrations/boardRecords';
import { companyData, ticketBoards } from './boardQuestions';
import { allowText, type ChosenIds, firstChoice, nameOfBoard } from './boardRules';
import { translate } from './boards.texts';
import { choicesFor } from './companyChoices';
import { connectSites } from './connectSites';
import type { ListedSite } from './listedSites';

interface BoardSetupProps {
  system: string;
  board: TicketBoard;
  /**
   * Goes into the first choice, so it matters just for a board that isn't set up.
   */
  closedStatus?: { id: number } | undefined;
  /** They wait to be connected. */
  sites: readonly ListedSite[];
  /** What somebody has chosen for the board. */
  chosen: ChosenIds | undefined;
  /**
   * Gets what was chosen by hand so far plus the changed field, built from `chosen` and not from
   * `choice`. First values stay out of it and are worked out again at the next render.
   */
  onChoose: (chosen: ChosenIds) => void;
  onConnected: (ids: readonly number[]) => void;
  onCancel: () => void;
  /** The ticket system doesn't let us in any more. */
  onInvalid: () => void;
}

/** What tickets on the board shall carry, if it isn't set up, and which sites open them there. */
export function BoardSetup({
  system,
  board,
  closedStatus,
  sites,
  chosen,
  onChoose,
  onConnected,
  onCancel,
  onInvalid,
}: BoardSetupProps) {
  // For another status no first choice is made and no fields are drawn, so `choice` holds just
  // what `chosen` brings.
  const isNew = board.status === 'incomplete';
  // Where this is false, no question goes to `useAnswer`, and the company data below is an empty
  // object at once.
  const hasQuestions = isNew && (system === 'connectwise' || system === 'kaseya');
  const reply = useAnswer(hasQuestions ? companyData(system, board.uid) : undefined);
  const isInvalid = isFailure(reply.error, 400);
  const tell = useEffectEvent(onInvalid);
  // Depends on the flag alone, so a parent that passes a new `onInvalid` at each render isn't told
  // again. The effect event still calls the latest one.
  useEffect(() => {
    if (isInvalid) tell();
  }, [isInvalid]);

  // Undefined means that the answer hasn't come or has failed: the form isn't ready then and shows
  // the loading box or the error. The empty object counts as true, so a board without questions
  // goes straight to the form.
  const company: CompanyData | undefined = hasQuestions ? reply.answer : {};
  // What somebody has chosen already outlives an answer that comes late.
  const choice = {
    ...(isNew && company && firstChoice(system, board, company, closedStatus)),
    ...chosen,
  };

  // Some sites may go through while others don't: with two sites and one refused, the parent gets
  // one id. Should `connectSites` throw, `onConnected` isn't reached and the parent keeps its
  // ticks.
  async function connect() {
    const { done } = await connectSites(system, board, choice, sites);
    onConnected(done.map(({ id }) => id));
  }

  // The function given as `ref` is defined outside the component, so it stays the same between
  // renders and React doesn't call it for each of them. One written in place could scroll the page
  // at every choice.
  return (
    <div className="tvx-board-setup" ref={bringIntoView}>
      <Form
        submitText={translate('BOARDS.ALLOW')}
        isReady={sites.length > 0 && company !== undefined}
        onSubmit={connect}
        onCancel={onCancel}
        failed="BOARDS.NOT_CONNECTED"
        renews={[ticketBoards(system)]}
      >
        <h3>{nameOfBoard(board)}</h3>
        {company ? (
          isNew &&
          choicesFor(system, board, company).map(
            ({ label, options, chosenId, take, isOptional }) => (
              <Field
                key={label}
                label={translate(label)}
                required={!isOptional}
                problem={
                  !isOptional && options.length === 0 ? translate('BOARDS.NONE_OFFERED') : undefined
                }
                value={chosenId(choice)}
                onChange={(id) => onChoose({ ...chosen, ...take(id) })}
              >
                {({ required: _required, ...control }) => (
                  <Select
                    {...control}
                    disabled={options.length === 0}
                    defaultOption={{
                      value: '',
                      title: translate(isOptional ? 'BOARDS.NONE' : 'BOARDS.CHOOSE'),
                    }}
                    groups={[{ key: label, items: options }]}
                  />
                )}
              </Field>
            ),
          )
        ) : reply.hasFailed ? (
          <ErrorPlaceholder show onTryAgainClickCallback={reply.askAgain} />
        ) : (
          <LoadingBox loading center="both" />
        )}
        <p>
          {sites.length > 0
            ? allowText(
                system,
                sites.map(({ display_name }) => display_name),
              )
            : translate('BOARDS.CHOOSE_SITES')}
        </p>
      </Form>
    </div>
  );
}

/** On a phone it comes below both lists. */
const bringIntoView = (setup: HTMLElement | null) => setup?.scrollIntoView?.({ block: 'start' });
