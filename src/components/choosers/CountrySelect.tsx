import { useEffect, useState } from 'react';
import { failureText } from '@/api/failure';
import { useAnswer } from '@/api/useAnswer';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import type { Country } from '@/requests/catalogues/metadataHandlers';
import { translate } from '../forms.texts';
import { ChooserButton, type ChooserProps } from './ChooserButton';
import { chooseInPopup } from './chooseInPopup';
import { countryList, countryOfLanguage, countryOptions, loadCountries } from './countryList';
import { useRecordOf } from './useRecordOf';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** Somebody agrees to terms, which differ by country. */
    AgreementClickedEvent: [];
  }
}

interface CountrySelectProps extends ChooserProps {
  /** The chosen country, or its ISO code until the countries have loaded. */
  value: Country | string | undefined;
  onChange: (country: Country) => void;
  /** The question tells why the country matters. */
  displayImportanceMsg?: boolean | undefined;
  buttonLabel?: string | undefined;
}

/** Proposes the country of the browser's language first, then shows the list of all. Its form may stand in a popup. */
export function CountrySelect({
  value,
  onChange,
  displayImportanceMsg = false,
  buttonLabel = translate('COUNTRY.CHOOSE'),
  error = false,
  ...button
}: CountrySelectProps) {
  const { answer: known = [] } = useAnswer(countryList());
  const chosen = useRecordOf(value, (code) => withCode(code, known), onChange);

  const [isAskedFor, setAskedFor] = useState(false);
  useEffect(() => rootScope.$on('AgreementClickedEvent', () => setAskedFor(true)), []);

  async function open() {
    // The countries may still be on their way, or could not be read before.
    const countries = await loadCountries().catch((error) => {
      void inject('tvxPopup').alert({
        forceOpening: true,
        title: translate('COUNTRY.NOT_LOADED'),
        subTitle: failureText(error),
      });
    });
    if (!countries) return;
    const proposed = chosen ? undefined : countryOfLanguage(navigator.language ?? '', countries);
    if (proposed) {
      const isRight = await isFrom(proposed, displayImportanceMsg);
      if (isRight) return onChange(proposed);
      // It was closed without an answer.
      if (isRight === undefined) return;
    }
    const code = await chooseInPopup({
      title: translate('COUNTRY.TITLE'),
      subTitle: <Importance />,
      cssClass: 'tvx-country-list-dialog',
      filterPlaceholder: translate('COUNTRY.SEARCH'),
      groups: countryOptions(countries),
      value: chosen?.iso_code,
    });
    const country = code && withCode(code, countries);
    if (country) onChange(country);
  }

  return (
    <ChooserButton
      {...button}
      error={error || (isAskedFor && !chosen)}
      text={chosen?.full_name ?? buttonLabel}
      onClick={open}
    />
  );
}

const withCode = (code: string, countries: readonly Country[]) =>
  countries.find(({ iso_code }) => iso_code === code);

function isFrom({ full_name }: Country, displayImportanceMsg: boolean): Promise<unknown> {
  return inject('tvxPopup').confirm({
    forceOpening: true,
    title: translate('COUNTRY.ARE_YOU_FROM', { country: full_name }),
    subTitle: displayImportanceMsg && (
      <>
        <Importance />.
      </>
    ),
    okText: translate('COUNTRY.YES', { country: full_name }),
    cancelText: translate('COUNTRY.NO'),
  });
}

function Importance() {
  return (
    <>
      Set up your country is important to get better{' '}
      <b>
        <em>performance</em>
      </b>{' '}
      and better{' '}
      <b>
        <em>experience</em>
      </b>
    </>
  );
}
