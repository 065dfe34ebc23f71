/*
 * Lets a person type an address into a form and hands it on when the form is submitted, not at
 * each change. The form keeps plain strings for the texts, while the country starts as a code and
 * becomes an object once one is chosen. On submit, toAddress turns these values into an address
 * without empty parts.
 */
import { Field } from '@/kit/form/Field';
import { Form } from '@/kit/form/Form';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import type { Country } from '@/requests/catalogues/metadataHandlers';
import { translate } from '../forms.texts';
import { CountrySelect } from './CountrySelect';
import type { Address, AddressTexts } from './placeAddress';

interface AddressForm {
  street: string;
  zip: string;
  city: string;
  state: string;
  /** The code of the one before, until the countries are known. */
  country: Country | string | undefined;
}

/**
 * Leaves out texts that are empty or only spaces: a street of " " and a city of "Oslo" give just
 * the city. Texts that stay are passed on as typed, with any spaces around them.
 */
const toAddress = (
  { country, ...texts }: AddressForm,
  before: AddressTexts['country'] | undefined,
): Address => {
  // A country that is still a code was not chosen anew, so the full one from the earlier address
  // is used. An incomplete country, without name or code, is left out.
  const { full_name, iso_code } = (typeof country === 'object' ? country : before) ?? {};
  return {
    ...Object.fromEntries(Object.entries(texts).filter(([, text]) => text.trim())),
    ...(full_name && iso_code && { country: { full_name, iso_code } }),
  };
};

interface AddressByHandProps {
  /**
   * Gives the fields their first values; its country is also needed again on submit.
   */
  value?: Partial<AddressTexts> | undefined;
  onChange: (address: Address) => void;
}

/** An address without its position on the map. */
export function AddressByHand({ value = {}, onChange }: AddressByHandProps) {
  // Missing parts start as empty strings, so the text fields have a string from the start and trim
  // can be called on each.
  const { values, field } = useFormValues<AddressForm>({
    street: value.street ?? '',
    zip: value.zip ?? '',
    city: value.city ?? '',
    state: value.state ?? '',
    country: value.country?.iso_code,
  });
  return (
    <Form
      submitText={translate('PLACES.TAKE')}
      onSubmit={async () => onChange(toAddress(values, value.country))}
      failed="ERROR"
    >
      <Field label={translate('PLACES.STREET')} {...field('street')}>
        {(control) => <Input autoFocus autoComplete="address-line1" {...control} />}
      </Field>
      <Field label={translate('PLACES.ZIP')} {...field('zip')}>
        {(control) => <Input autoComplete="postal-code" {...control} />}
      </Field>
      <Field label={translate('PLACES.CITY')} required {...field('city')}>
        {(control) => <Input autoComplete="address-level2" {...control} />}
      </Field>
      <Field label={translate('PLACES.STATE')} {...field('state')}>
        {(control) => <Input autoComplete="address-level1" {...control} />}
      </Field>
      <Field label={translate('PLACES.COUNTRY')} required {...field('country')}>
        {(control) => (
          <CountrySelect {...control} onChange={(country) => control.onChange(country)} />
        )}
      </Field>
    </Form>
  );
}
