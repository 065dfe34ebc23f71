/*
 * Makes ChoicePopup a step of a set-up. After each choice it looks at the later ones: if one is
 * still missing from the new form, only the form is handed on, otherwise finishSetup sends it.
 * Going back closes the step with 'BACK' instead of answers.
 */
import { ChoicePopup } from './ChoicePopup';
import type { StepProps } from './CredentialsStep';
import { finishSetup } from './finishSetup';
import { translate } from './ticketing.texts';
import { type Choice, isMissing } from './ticketSystem';

interface ChoiceStepProps extends StepProps {
  choice: Choice;
  /** What may have to be chosen after it. */
  later: readonly Choice[];
}

/** The last choice of a set-up sends all of them. */
export function ChoiceStep({
  system,
  choice,
  later,
  channelId,
  opened = {},
  form = opened,
  show,
  onCloseClick,
}: ChoiceStepProps) {
  // It is the new form that is tested, as this choice may settle a later one.
  return (
    <ChoicePopup
      system={system}
      choice={choice}
      form={form}
      submitText={translate(later.length > 0 ? 'TICKETING.NEXT' : 'TICKETING.CONNECT')}
      keep={async (next) =>
        later.some((other) => isMissing(other, next))
          ? { form: next }
          : finishSetup({ system, channelId, opened, form: next })
      }
      onBack={() => onCloseClick('BACK')}
      show={show}
      onCloseClick={onCloseClick}
    />
  );
}
