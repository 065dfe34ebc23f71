import { Field } from '@/kit/form/Field';
import { Form } from '@/kit/form/Form';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import type { Country } from '@/requests/catalogues/metadataHandlers';
import { translate } from '../forms.texts';
import { CountrySelect } from './CountrySelect';
import type { Address } from './placeAddress';

interface AddressForm {
  street: string;
  zip: string;
  city: string;
  state: string;
  country: Country | undefined;
}

const toAddress = ({ country, ...texts }: AddressForm): Address => ({
  ...Object.fromEntries(Object.entries(texts).filter(([, text]) => text.trim())),
  ...(country && { country: { full_name: country.full_name, iso_code: country.iso_code } }),
});

/** An address without its position on the map. */
export function AddressByHand({ onChange }: { onChange: (address: Address) => void }) {
  const { values, field } = useFormValues<AddressForm>({
    street: '',
    zip: '',
    city: '',
    state: '',
    country: undefined,
  });
  return (
    <Form
      submitText={translate('PLACES.TAKE')}
      onSubmit={async () => onChange(toAddress(values))}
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
