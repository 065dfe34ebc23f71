/*
 * Shows one choice of a ticket system as a form line whose button opens ChoicePopup. The popup
 * gets the connection as its form and no keep function, so it only hands back a changed form. That
 * form goes to onChange, and the parent decides when anything is sent.
 */
import { Field } from '@/kit/form/Field';
import { usePopupManager } from '@/kit/layers/PopupProvider';
import { SvgIcon } from '@/kit/SvgIcon';
import { ChoicePopup } from './ChoicePopup';
import { storedNow } from './storedNow';
import { translate } from './ticketing.texts';
import { type Choice, type Connection, isMissing, type TicketSystem } from './ticketSystem';
import { useOnlyOption } from './useOnlyOption';
import './ChoiceLine.css';

interface ChoiceLineProps {
  system: TicketSystem;
  choice: Choice;
  connection: Connection;
  onChange: (members: Connection) => void;
  disabled?: boolean;
  /** What a colleague has stored since. */
  theirs?: Connection;
}

/** What is chosen; a press opens the choice and comes back here. */
export function ChoiceLine({
  system,
  choice,
  connection,
  onChange,
  disabled,
  theirs = {},
}: ChoiceLineProps) {
  const { open } = usePopupManager();
  // Stands before the early return below, because hooks have to run in the same order at each
  // render.
  useOnlyOption(choice, connection, onChange);
  // Only an explicit false hides the line; a choice without isOffered is always shown.
  if (choice.isOffered?.(connection) === false) return null;
  const labels = (of: Connection) =>
    choice
      .chosen(of)
      .map(({ label }) => label)
      .join(', ');
  // A choice may word its own text, even an empty one; only null or undefined falls back to the
  // labels. Two chosen options “A” and “B” read “A, B”.
  const text = choice.text?.(connection) ?? labels(connection);
  // Empty when theirs has nothing chosen, and then the field below shows no refusal.
  const theirText = labels(theirs);

  async function choose() {
    const popup = open(ChoicePopup, {
      system,
      choice,
      form: connection,
      submitText: translate('KIT.SAVE'),
    });
    const answer = await popup.onCloseClick();
    // Closing the popup without submitting gives no answer, and the connection stays as it is.
    // Otherwise the whole form comes back, not just the members that changed.
    if (answer?.form) onChange(answer.form);
  }

  return (
    <Field
      className="tvx-choice-line"
      label={translate(choice.label)}
      value={text}
      onChange={() => {}}
      problem={isMissing(choice, connection) ? translate('TICKETING.NOT_CHOSEN') : undefined}
      refusal={theirText && storedNow(theirText, text)}
      disabled={disabled}
    >
      {({ id, error, 'aria-describedby': describedBy }) => (
        <button
          type="button"
          id={id}
          aria-labelledby={`${id}-label ${id}`}
          aria-describedby={describedBy}
          aria-invalid={error}
          disabled={disabled}
          onClick={() => void choose()}
        >
          {text || translate('TICKETING.CHOOSE')}
          <SvgIcon iconName="chevron-right" size="small" />
        </button>
      )}
    </Field>
  );
}
