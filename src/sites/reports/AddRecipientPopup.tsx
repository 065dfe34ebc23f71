/*
 * Asks for one mail address and adds it to the recipients of a site's reports. The text is checked
 * on each render, and the problem found both shows at the field and keeps the form from being
 * ready. Submitting makes two separate writes: the address is added first, then ticked for the
 * open report through onTick.
 */
import { write } from '@/api/write';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { isMailAddress } from '@/kit/form/isMailAddress';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { translate as translateKit } from '@/kit/kit.texts';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import { translate } from './reports.texts';
import { reportRecipients, reportsService } from './reportsService';

interface AddRecipientPopupProps {
  siteId: number;
  /** The addresses that are there already. */
  known: readonly string[];
  isPeriodic: boolean;
  onTick: (address: string, isOn: boolean) => Promise<unknown>;
  onClose: () => void;
}

/** Whoever is added also gets the report that is open. */
export function AddRecipientPopup({
  siteId,
  known,
  isPeriodic,
  onTick,
  onClose,
}: AddRecipientPopupProps) {
  const { values, field } = useFormValues({ email: '' });
  // Trimmed once here, so the check, the comparison with known addresses and both writes use the
  // same text.
  const email = values.email.trim();
  const problem = problemOf(email, known);

  async function add() {
    // Nothing below runs if this fails, and the form reports it with its own text. The tick needs
    // the address to exist, so it comes after; it is not awaited, and its failure has a separate
    // message.
    await reportsService.addReportRecipient(siteId, email, isPeriodic);
    track('LOGGING_REPORTS_ADD_ADDITIONAL_RECIPIENT');
    inject('globalLoaderService').showSuccess(translate('CUSTOM_REPORTS.SAVED'));
    // The address is there by now, with its tick or without.
    void write(() => onTick(email, true), { failed: 'CUSTOM_REPORTS.NOT_TICKED' });
  }

  return (
    <FormPopup
      open
      onClose={onClose}
      icon="email"
      title={translate('CUSTOM_REPORTS.ADD_RECIPIENT')}
      submitText={translateKit('KIT.ADD')}
      onSubmit={add}
      failed="CUSTOM_REPORTS.NOT_ADDED"
      renews={[reportRecipients(siteId)]}
      isReady={!problem}
    >
      <Field
        label={translate('CUSTOM_REPORTS.EMAIL')}
        required
        problem={problem}
        {...field('email')}
      >
        {(control) => <Input autoFocus type="email" name="email" {...control} />}
      </Field>
    </FormPopup>
  );
}

/**
 * An empty text counts as invalid, so the form is not ready at first. Addresses are compared
 * exactly, and undefined means that there is no problem.
 */
function problemOf(email: string, known: readonly string[]): string | undefined {
  if (!isMailAddress(email)) return translate('CUSTOM_REPORTS.INSERT_VALID_EMAIL');
  return known.includes(email) ? translate('CUSTOM_REPORTS.CANNOT_ADD_SAME_ADDRESS') : undefined;
}
