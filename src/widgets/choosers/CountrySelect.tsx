/*
 * Lets a person choose a country by a button. A press goes through up to three stages: it asks for
 * the countries again if there are none, proposes one by the browser's language, and then opens a
 * popup with the whole list. A stage can end the press early. The popup works with ISO codes,
 * while onChange gets the full record.
 */
import { useAnswer } from '@/api/useAnswer';
import { inject } from '@/platform/injector';
import { translate } from '@/platform/texts';
import type { Country } from '@/requests/catalogues/metadataHandlers';
import { ChooserButton, type ChooserProps } from './ChooserButton';
import { chooseInPopup } from './chooseInPopup';
import { countryList, countryOfLanguage, countryOptions } from './countries';
import { useRecordOf } from './useRecordOf';

interface CountrySelectProps extends ChooserProps {
  /** The chosen country, or its ISO code until the countries have loaded. */
  value: Country | string | undefined;
  onChange: (country: Country) => void;
  /** The question tells why the country matters. */
  displayImportanceMsg?: boolean | undefined;
  buttonLabel?: string | undefined;
}

/** Proposes the country of the browser's language first, then shows the list of all. */
export function CountrySelect({
  value,
  onChange,
  displayImportanceMsg = false,
  buttonLabel = translate('COUNTRY.CHOOSE'),
  ...button
}: CountrySelectProps) {
  const { answer: countries = [], askAgain } = useAnswer(countryList());
  const byCode = (code: string) => countries.find(({ iso_code }) => iso_code === code);
  const chosen = useRecordOf(value, byCode, onChange);

  async function open() {
    // An answer that has not arrived counts as an empty list. This press then just asks again, and
    // it takes another one to choose.
    if (countries.length === 0) return askAgain();
    // With a country already chosen there is nothing to propose, and the press leads directly to
    // the list.
    const proposed = chosen ? undefined : countryOfLanguage(navigator.language ?? '', countries);
    // Turning the proposal down does not end the choice but goes on to the list.
    if (proposed && (await isFrom(proposed, displayImportanceMsg))) return onChange(proposed);
    const code = await chooseInPopup({
      title: translate('COUNTRY.TITLE'),
      subTitle: <Importance />,
      cssClass: 'tvx-country-list-dialog',
      filterPlaceholder: translate('COUNTRY.SEARCH'),
      groups: countryOptions(countries),
      value: chosen?.iso_code,
    });
    // Without a code, or with one that no country has, onChange is not called and the earlier
    // choice stands.
    const country = code && byCode(code);
    if (country) onChange(country);
  }

  return <ChooserButton {...button} text={chosen?.full_name ?? buttonLabel} onClick={open} />;
}

function isFrom({ full_name }: Country, displayImportanceMsg: boolean): Promise<unknown> {
  return inject('tvxPopup').confirm({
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
