/*
 * Lets people pick one length of time from a fixed list of radio buttons and hands the pick to
 * `onSave`. The caller supplies the words, the choices and the write, so the same popup serves
 * different settings. Between opening and saving the choice lives in the form as text, and it is a
 * number of seconds on both sides of that.
 */
import type { Question, QuestionKind } from '@/api/question';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { RadioGroup } from '@/kit/form/RadioGroup';
import { useFormValues } from '@/kit/form/useFormValues';
import type { OpenedProps } from '@/kit/layers/layerList';
import { translate } from '../../scripts.texts';
import './ChooseTimePopup.css';

interface ChooseTimePopupProps extends OpenedProps {
  title: string;
  subTitle: string;
  submitTestId: string;
  /** The `name` of the radio buttons. */
  name: 'available_sample_time' | 'available_timeout';
  /** All in seconds. */
  choices: readonly number[];
  /**
   * Should be one of `choices`: with 45 among 30, 60 and 120 no radio button matches.
   */
  current: number;
  /**
   * Makes the title of a radio button; what is stored stays the bare number.
   */
  toText: (seconds: number) => string;
  onSave: (seconds: number) => Promise<unknown>;
  renews: readonly (Question<unknown> | QuestionKind)[];
}

/** One of several lengths of time. */
export function ChooseTimePopup({
  title,
  subTitle,
  submitTestId,
  name,
  choices,
  current,
  toText,
  onSave,
  renews,
  show,
  onCloseClick,
}: ChooseTimePopupProps) {
  // Radio values are strings, so 300 is held as '300' and matches the option made by String(300).
  // `Number` turns it back just before `onSave`.
  const { field, sendChanges } = useFormValues({ chosen: String(current) });
  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      title={title}
      subTitle={subTitle}
      submitText={translate('KIT.SAVE')}
      submitTestId={submitTestId}
      onSubmit={() =>
        sendChanges(
          (values) => values,
          ({ chosen }) => onSave(Number(chosen)),
        )
      }
      failed="SCRIPTS.NOT_SAVED"
      renews={renews}
    >
      <Field label={title} className="tvx-choose-time" {...field('chosen')}>
        {(control) => (
          <RadioGroup
            {...control}
            name={name}
            options={choices.map((one) => ({
              value: String(one),
              title: toText(one),
              id: `${name}-${one}`,
            }))}
          />
        )}
      </Field>
    </FormPopup>
  );
}
