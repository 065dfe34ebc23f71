/*
 * Lets people pick one or several options of a choice and turns them into members of the
 * connection. The options come from an answer of the service, are checked, and start with what is
 * already stored. On submit the choice translates the picked options into members, which are
 * merged over the form. With keep, the merged form is passed on and its result closes the popup;
 * without it, the form itself is the result.
 */
import { useState } from 'react';
import { contactChannels } from '@/alerts/channels/channelsQuestion';
import { soundRecords } from '@/api/soundRecords';
import { useAnswer } from '@/api/useAnswer';
import { ChooseOne } from '@/components/choosers/ChooseOne';
import { ChooseSeveral } from '@/components/choosers/ChooseSeveral';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { Loaded } from '@/components/Loaded';
import { FormPopup } from '@/kit/form/FormPopup';
import type { SetupAnswers } from './CredentialsStep';
import { guideOf } from './guideOf';
import { type SetupParameters, setupParameters } from './setupParameters';
import { translate } from './ticketing.texts';
import type { Choice, Connection, Option, TicketSystem } from './ticketSystem';

/** From so many on people search. */
const MANY = 8;

interface ChoicePopupProps {
  system: TicketSystem;
  choice: Choice;
  form: Connection;
  submitText: string;
  /** What follows at once; without it the choice waits in the form that asked for it. */
  keep?: (form: Connection) => Promise<SetupAnswers>;
  /**
   * FormPopup gets it as it is; ChoiceLine leaves it out, since there is no step before it.
   */
  onBack?: () => void;
  show: boolean;
  onCloseClick(answers?: SetupAnswers): void;
}

/** One choice among what the ticket system offers. */
export function ChoicePopup({
  system,
  choice,
  form,
  submitText,
  keep,
  onBack,
  show,
  onCloseClick,
}: ChoicePopupProps) {
  // A choice may name a question of its own that depends on the form; otherwise the set-up
  // parameters of the system are asked for.
  const reply = useAnswer(choice.source?.(form) ?? setupParameters(system.id));
  const options = reply.answer && choice.offered(reply.answer);
  // Undefined means that there is nothing to choose from yet, while an empty list means that the
  // system offers nothing. The two are shown differently below.
  const offered =
    options === undefined
      ? undefined
      : soundRecords(options, 'What a ticket system offers', ['id', 'label'], {
          id: 'text',
          label: 'text',
        });
  // Undefined until somebody picks. An emptied selection is an empty list, so the initial choice
  // doesn't come back by itself.
  const [picked, setPicked] = useState<readonly Option[]>();
  // Worked out at each render rather than put into the state, as the options arrive after the
  // first one.
  const chosen = picked ?? chosenAtFirst(choice, form, offered);

  async function submit() {
    // The members may need the answer as well as the options. The form can't be submitted before
    // the options are there, so the answer exists by then.
    const members = await choice.toMembers(chosen, reply.answer as SetupParameters, form);
    const next = { ...form, ...members };
    // If keep fails, onCloseClick is not reached and the popup stays open with what was picked.
    onCloseClick(keep ? await keep(next) : { form: next });
  }

  const list = {
    idOf: ({ id }: Option) => id,
    labelOf: ({ label }: Option) => label,
    filterPlaceholder: translate('TICKETING.FILTER'),
  };
  // One of several may be none at all, so such a choice is ready as soon as the options are known;
  // a single choice needs an option. Contact channels are renewed only with keep, as otherwise the
  // form just goes back to its caller.
  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      onBack={onBack}
      title={translate(choice.label)}
      userGuideLink={guideOf(system)}
      submitText={submitText}
      isReady={offered !== undefined && (choice.isSeveral || chosen.length > 0)}
      onSubmit={submit}
      failed="TICKETING.NOT_SAVED"
      renews={keep && [contactChannels]}
    >
      <Loaded reply={reply}>
        {() => {
          // The answer can be there without any options in it; asking again is then the way on.
          if (!offered) return <ErrorPlaceholder show onTryAgainClickCallback={reply.askAgain} />;
          if (offered.length === 0) {
            return <p>{translate('TICKETING.NONE_OFFERED', { name: translate(system.label) })}</p>;
          }
          // With 8 options the filter appears, with 7 it doesn't.
          const things = { ...list, things: offered, showFilter: offered.length >= MANY };
          return choice.isSeveral ? (
            <ChooseSeveral {...things} chosen={chosen} onChange={setPicked} />
          ) : (
            <ChooseOne
              {...things}
              chosen={chosen[0]}
              onChange={(option) => setPicked(option ? [option] : [])}
            />
          );
        }}
      </Loaded>
    </FormPopup>
  );
}

/** What is stored, as far as it is still offered; a single option needs no choosing. */
function chosenAtFirst(
  choice: Choice,
  form: Connection,
  offered: readonly Option[] = [],
): readonly Option[] {
  // Goes before anything stored: every offered option starts as chosen.
  if (choice.startsWithAll?.(form)) return offered;
  const ids = choice.chosen(form).map(({ id }) => id);
  const stored = offered.filter(({ id }) => ids.includes(id));
  // If 9 is stored and only 5 is offered, 5 is chosen for a single choice, and nothing where
  // several may be chosen.
  return stored.length === 0 && offered.length === 1 && !choice.isSeveral ? offered : stored;
}
