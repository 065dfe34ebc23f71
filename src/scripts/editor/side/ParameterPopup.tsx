/*
 * Creates or edits a parameter of a script, depending on whether one is passed in. `toForm` turns
 * a stored parameter into form values and `toSent` turns these back into what the API takes. A new
 * parameter is posted straight away, whereas an edit goes through `sendChanges`, which can compare
 * the form with what is stored by then. Type and value form a single field, so switching the type
 * converts the value in the same step.
 */
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { RadioGroup } from '@/kit/form/RadioGroup';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { typedNumber } from '@/platform/figures';
import { driverParametersApi } from '@/requests/scripts/driverRequests';
import type { DriverParameter, ParameterType } from '@/requests/scripts/scriptRecords';
import { scriptParameters } from '../../scriptQuestions';
import { translate } from '../../scripts.texts';
import { changeParameter } from '../../scriptWrites';
import { ParameterField } from '../../setup/ParameterField';
import { type ParameterText, toText, toValue, valueProblem } from '../../setup/parameterForm';
import { DeleteButton } from '../DeleteButton';
import { confirmParameterDeletion } from './confirmParameterDeletion';

interface ParameterPopupProps extends OpenedProps {
  driverId: number;
  /** Without it a new one is made. */
  parameter?: DriverParameter;
}

/** A parameter of a script: how the code finds it, how people read it, and its usual value. */
export function ParameterPopup({ driverId, parameter, show, onCloseClick }: ParameterPopupProps) {
  const { values, field, sendChanges } = useFormValues(() => toForm(parameter));
  const { type, value } = values.typed;
  // The usual value may stay empty, but one that does not suit its type keeps the form from being
  // ready.
  const problem = valueProblem({ value_type: type }, value, { isRequired: false });
  // Taken once because two controls share it: the type buttons and the value field both write the
  // whole pair. The second argument words a stored pair for people, for example 'theirs (Text)'.
  // Wrapping and flattening lets a single text and a list go the same way.
  const typed = field(
    'typed',
    (stored) => `${[stored.value].flat().join(', ')} (${typeName(stored.type)})`,
  );

  function save(): Promise<unknown> {
    if (!parameter) {
      // Nothing is stored yet, so there is nothing to compare with. The nested pair is spread out,
      // since the API takes `value_type` and `value` beside the names.
      const { typed, ...names } = toSent(values);
      return driverParametersApi.addPostDriverParameter(driverId, { ...names, ...typed });
    }
    // The stored parameter passes through `toForm` before `compare` sees it, because the
    // comparison needs the shape of the form and not that of the API.
    return sendChanges(toSent, ({ typed, ...names }, compare) =>
      changeParameter(driverId, parameter.id, { ...names, ...typed }, (stored) =>
        compare(toForm(stored)),
      ),
    );
  }

  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      title={translate(parameter ? 'SCRIPTS.EDIT_PARAMETER' : 'ADD_PARAMETER')}
      submitText={translate(parameter ? 'KIT.SAVE' : 'KIT.ADD')}
      isReady={values.name.trim() !== '' && !problem}
      onSubmit={save}
      failed="SCRIPTS.PARAMETER_NOT_SAVED"
      renews={[scriptParameters(driverId)]}
      remove={
        parameter && (
          <DeleteButton
            onDelete={() => confirmParameterDeletion(driverId, parameter)}
            onGone={() => onCloseClick()}
          >
            {translate('DELETE_PARAMETER')}
          </DeleteButton>
        )
      }
    >
      <Field
        label={translate('SCRIPTS.PARAMETER_NAME')}
        hint={translate('SCRIPTS.PARAMETER_NAME_HINT')}
        required
        {...field('name')}
      >
        {(control) => <Input autoFocus {...control} />}
      </Field>
      <Field label={translate('SCRIPTS.PARAMETER_LABEL')} {...field('label')}>
        {(control) => <Input {...control} />}
      </Field>
      <Field
        label={translate('SCRIPTS.PARAMETER_TYPE')}
        value={type}
        onChange={(next) => typed.onChange({ type: next, value: converted(value, next) })}
      >
        {(control) => (
          <RadioGroup
            options={TYPES.map((one) => ({ value: one, title: typeName(one) }))}
            {...control}
          />
        )}
      </Field>
      <div data-testid="default-value">
        <ParameterField
          parameter={{
            name: '',
            label: translate('PARAMETER_POPUP.DEFAULT_VALUE'),
            value_type: type,
          }}
          value={value}
          onChange={(next) => typed.onChange({ type, value: next })}
          refusal={typed.refusal}
        />
      </div>
    </FormPopup>
  );
}

/**
 * Also the order of the radio buttons. It can stand below the component because it is read only on
 * rendering, when the module has been fully evaluated.
 */
const TYPES = ['STRING', 'NUMBER', 'LIST'] as const;
const typeName = (type: ParameterType) => translate(`SCRIPTS.TYPES.${type}`);

/**
 * The shape being edited. Its keys are the names given to `field`, so renaming one means changing
 * those calls too.
 */
interface ParameterForm {
  name: string;
  label: string;
  /** A value is nothing without its type: they change together. */
  typed: { type: ParameterType; value: ParameterText };
}

/**
 * Used both for the first values and for the stored ones in a comparison, so equal parameters give
 * equal forms. Without a parameter it gives empty texts and the type STRING.
 */
const toForm = (parameter?: DriverParameter): ParameterForm => ({
  name: parameter?.name ?? '',
  label: parameter?.label ?? '',
  typed: {
    type: parameter?.value_type ?? 'STRING',
    value: parameter ? toText(parameter) : '',
  },
});

/**
 * Blanks around name and label are cut here and not while typing. Type and value stay nested, and
 * `save` flattens them on both of its paths.
 */
const toSent = ({ name, label, typed: { type, value } }: ParameterForm) => ({
  name: name.trim(),
  label: label.trim(),
  typed: { value_type: type, value: toValue(type, value) },
});

/** What was typed goes along as far as it fits the new type. */
function converted(value: ParameterText, type: ParameterType): ParameterText {
  // Makes a list of either form and drops blank entries, so 'a' becomes ['a'] and ['a', ' ', 'b']
  // becomes ['a', 'b'].
  const texts = [value].flat().filter((text) => text.trim() !== '');
  if (type === 'LIST') return texts;
  // For a single text the entries are joined, so ['a', 'b'] becomes 'a, b' and an empty list
  // becomes ''.
  const text = texts.join(', ');
  // Text that is no finite number is emptied on a change to NUMBER, so the field does not start
  // with a value that cannot fit.
  return type === 'NUMBER' && !Number.isFinite(typedNumber(text)) ? '' : text;
}
