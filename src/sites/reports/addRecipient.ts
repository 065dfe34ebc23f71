/*
 * Asks for a new address in a popup, stores it and then ticks it for the report that is open.
 * `problemOf` judges the text, and the tick is a separate write with its own message.
 */
import { write } from '@/api/write';
import { askForText } from '@/kit/form/askForText';
import { isMailAddress } from '@/kit/form/isMailAddress';
import { translate as translateKit } from '@/kit/kit.texts';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import { translate } from './reports.texts';
import { reportRecipients, reportsService } from './reportsService';

interface AddedRecipient {
  siteId: number;
  /** The addresses that are there already. */
  known: readonly string[];
  isPeriodic: boolean;
  onTick: (address: string, isOn: boolean) => Promise<unknown>;
}

/** Whoever is added also gets the report that is open. */
export function addRecipient({ siteId, known, isPeriodic, onTick }: AddedRecipient): void {
  askForText({
    icon: 'mail',
    title: translate('CUSTOM_REPORTS.ADD_RECIPIENT'),
    label: translate('CUSTOM_REPORTS.EMAIL'),
    inputMode: 'email',
    problemOf: (email) => problemOf(email, known),
    submitText: translateKit('KIT.ADD'),
    failed: 'CUSTOM_REPORTS.NOT_ADDED',
    renews: [reportRecipients(siteId)],
    // The order matters: if storing rejects, nothing after it runs, so neither success nor a tick
    // is reported for an address that isn't there. The tick isn't awaited, so the popup need not
    // wait for it.
    async onSubmit(email) {
      await reportsService.addReportRecipient(siteId, email, isPeriodic);
      track('LOGGING_REPORTS_ADD_ADDITIONAL_RECIPIENT');
      inject('globalLoaderService').showSuccess(translate('CUSTOM_REPORTS.SAVED'));
      // The address is there by now, with its tick or without.
      void write(() => onTick(email, true), { failed: 'CUSTOM_REPORTS.NOT_TICKED' });
    },
  });
}

/**
 * Undefined means the address can be added. The form is checked first, so a malformed text is
 * never called a duplicate.
 */
function problemOf(email: string, known: readonly string[]): string | undefined {
  if (!isMailAddress(email)) return translate('CUSTOM_REPORTS.INSERT_VALID_EMAIL');
  return known.includes(email) ? translate('CUSTOM_REPORTS.CANNOT_ADD_SAME_ADDRESS') : undefined;
}
