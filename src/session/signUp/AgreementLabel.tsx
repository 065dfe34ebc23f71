import { countryOfLanguage, loadCountries } from '@/components/choosers/countryList';
import { noteOpening } from '@/kit/layers/doublePress';
import { inject } from '@/platform/injector';
import type { AgreementType } from '@/requests/account/agreementService';
import type { Country } from '@/requests/catalogues/metadataHandlers';
import { translate } from './signUp.texts';

interface AgreementLabelProps {
  type: AgreementType;
  /** Each region has agreements of its own. */
  country: Country | undefined;
}

/** "I accept the …", which can be read before. */
export function AgreementLabel({ type, country }: AgreementLabelProps) {
  return (
    <>
      {translate('SIGNUP.ACCEPT')}{' '}
      <button type="button" className="tvx-sign-in__link" onClick={() => read(type, country)}>
        {translate(`SIGNUP.${type}`)}
      </button>
    </>
  );
}

/** Whoever has not chosen a country yet reads what is likely to apply. */
async function read(type: AgreementType, chosen: Country | undefined): Promise<void> {
  noteOpening();
  const countries = chosen ? [] : await loadCountries().catch(() => []);
  const country = chosen ?? countryOfLanguage(navigator.language, countries) ?? countries[0];
  await inject('agreementManagementService').showAgreementOf(type, country ?? { iso_code: '' });
}
