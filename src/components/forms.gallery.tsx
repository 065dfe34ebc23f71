/*
 * Shows the classic form controls as live examples in the gallery. The entry maps a label to a
 * component, and these components keep their values in local state or in `useFormValues`, whose
 * `field` result is spread onto a control to bind it. Country data comes from a stand-alone
 * service registered when the module loads, so nothing has to be fetched for it. Popups are opened
 * from buttons and report back through callbacks.
 */
import { useState } from 'react';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { Field } from '@/kit/form/Field';
import { Form } from '@/kit/form/Form';
import { useFormValues } from '@/kit/form/useFormValues';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { registerServices } from '@/platform/injector';
import type { Country } from '@/requests/catalogues/metadataHandlers';
import type { GalleryEntry } from '../../gallery/galleryEntry';
import { AgentInitials } from './AgentInitials';
import { CellOptions } from './choosers/CellOptions';
import { CountrySelect } from './choosers/CountrySelect';
import { PlacesAutocomplete } from './choosers/PlacesAutocomplete';
import { TimeZone } from './choosers/TimeZone';
import { UsStatesSelect } from './choosers/UsStatesSelect';
import type { UsState } from './choosers/usStates';
import { Ellipsed } from './classic/display/Ellipsed';
import { Loader } from './classic/display/Loader';
import { ArrowSelector } from './classic/fields/ArrowSelector';
import { TvxField } from './classic/fields/TvxField';
import { TvxFile } from './classic/fields/TvxFile';
import { TvxSearchInput } from './classic/fields/TvxSearchInput';
import { Checkbox2 } from './classic/ticks/Checkbox2';
import { Checkbox3 } from './classic/ticks/Checkbox3';
import { RadioButton } from './classic/ticks/RadioButton';
import { CheckboxText } from './classic/ticks/TvxCheckbox';
import { Log } from './Log';
import { InsertPassword } from './passwords/InsertPassword';
import { useNewPassword } from './passwords/useNewPassword';
import { DateRangeSelector } from './times/DateRangeSelector';
import { DatetimePicker } from './times/DatetimePicker';
import { TimePicker } from './times/TimePicker';
import { timeOfDay } from './times/timeOfDay';

/**
 * Two countries share the region `eu` and have VAT; the third differs in both, so either kind can
 * be picked.
 */
const countries = [
  { iso_code: 'DE', full_name: 'Germany', region: 'eu', has_vat: true },
  { iso_code: 'IT', full_name: 'Italy', region: 'eu', has_vat: true },
  { iso_code: 'JP', full_name: 'Japan', region: 'row', has_vat: false },
];
// Runs at module load and so before an example renders. The promise resolves at once with the
// fixed list, but callers still have to await it.
registerServices({ countryService: () => ({ getCountries: async () => ({ countries }) }) });

/**
 * The components are function declarations further down. They are hoisted, so the object can refer
 * to them here; as `const` arrows they would not be initialized yet.
 */
export const entry: GalleryEntry = {
  name: 'Classic form controls',
  use: 'For classic popups and screens. New forms take the controls under "Form".',
  examples: {
    'A new password': NewPassword,
    'Texts that are folded, cut or short': Display,
    'Texts: with a rule, required, a stored secret': Texts,
    'Check boxes and radio buttons': Ticks,
    'Dates and times': Times,
    'A number, a search, a file': Others,
    'Choosers: country, state, region, address, time zone': Choosers,
  },
};

/**
 * One hook result feeds both the input and `isReady`, so the form's readiness follows the same
 * state that the input edits. Submitting resolves without doing anything.
 */
function NewPassword() {
  const password = useNewPassword('anna@alder.example');
  return (
    <Card p="none" style={{ maxWidth: 340 }}>
      <Form
        submitText="Continue"
        isReady={password.isValid}
        onSubmit={async () => {}}
        failed="ERROR"
      >
        <InsertPassword {...password} />
      </Form>
    </Card>
  );
}

function Texts() {
  // The start values put the fields in different states: `anna@alder` has no dot after the @,
  // `name` is empty though required, `secret` is empty beside a placeholder for a stored value,
  // and `river` has just five letters.
  const { field } = useFormValues({ email: 'anna@alder', name: '', secret: '', password: 'river' });
  return (
    <div className="gallery-columns">
      <TvxField
        fieldLabel="E-mail"
        fieldType="email"
        fieldErrorMessage="Insert a valid email address"
        icon="mail"
        displayIcon
        {...field('email')}
      />
      <TvxField
        fieldLabel="Name of the backup"
        fieldRequired
        onFieldFocusHidePlaceholder
        {...field('name')}
      />
      <TvxField
        fieldLabel="SNMP community"
        fieldType="password"
        obfuscatedPlaceholderValue="stored"
        {...field('secret')}
      />
      <TvxField
        fieldLabel="Password"
        fieldType="password"
        displayPwdStrength
        displayPwdEye
        {...field('password')}
      />
    </div>
  );
}

/**
 * The sentence given to `Ellipsed` has 52 characters against a limit of 24, so it is long enough
 * to be cut. The last loader stands in a box with `position: relative` and a fixed height, which
 * makes that box the reference for absolutely positioned content instead of the page.
 */
function Display() {
  return (
    <div className="gallery-stack">
      <Log
        showLogMessage="2 rows of devices.xlsx were left out"
        text="Row 7: no such device<br/>Row 12: <b>two names</b>"
      />
      <div className="gallery-row">
        <AgentInitials agentName="Riverside Office" />
        <Ellipsed text="The rack is in the copy room, behind the second door" maxChar={24} />
        <Loader
          isGlobal={false}
          message="Reading the file"
          messageColor="light-blue"
          spinnerSize="small"
          position="relative"
          backgroundColor="no-background"
        />
      </div>
      <div style={{ position: 'relative', height: 120 }}>
        What was there before shines through
        <Loader message="Reading the devices" />
      </div>
    </div>
  );
}

function Others() {
  // Retries start at 10, two steps of 5 away from either limit, 0 and 20.
  const { field } = useFormValues({ retries: 10, search: '' });
  // The file name is kept outside the form values and serves as the label. With no file it becomes
  // empty, and `||` brings the upload prompt back.
  const [name, setName] = useState('');
  return (
    <div className="gallery-stack" style={{ maxWidth: 340 }}>
      <ArrowSelector
        label="Retries"
        step={5}
        upperLimit={20}
        bottomLimit={0}
        {...field('retries')}
      />
      <TvxSearchInput searchContext="gallery" placeholder="Search devices" {...field('search')} />
      <TvxFile
        label={name || 'Upload a configuration'}
        dropLabel="or drop it here"
        dropHereLabel="Drop the file here"
        onChangeCallback={([file]) => setName(file?.name ?? '')}
      />
    </div>
  );
}

function Ticks() {
  // `backup` is bound to three controls, so changing one changes the others too. Both radio
  // buttons bind `role` and differ by `option`, and the guest label also reads `values.role` to
  // grow longer once chosen.
  const { values, field } = useFormValues({
    some: false,
    hasSome: true,
    backup: true,
    alert: true,
    role: 'technician',
  });
  return (
    <div className="gallery-stack">
      <div className="gallery-row">
        <Checkbox2 isIndeterminate {...field('some')}>
          Some devices
        </Checkbox2>
        <Checkbox2 labelPosition="left" borderColor="favourites" {...field('backup')}>
          {'<b>Core switch</b>'}
        </Checkbox2>
        <CheckboxText checkedLabel="Monitored" uncheckedLabel="Ignored" {...field('backup')} />
      </div>
      <Checkbox3
        type="feature"
        featureIcon="settings"
        title="Configuration backups"
        description="Four times a day"
        noSidePadding
        {...field('backup')}
      />
      <Checkbox3
        type="attention"
        layout="spaced"
        theme="dark"
        title="Delete the history too"
        hasLockIcon
        {...field('alert')}
      />
      <div className="gallery-row">
        <RadioButton name="role" option="technician" {...field('role')}>
          Technician
        </RadioButton>
        <RadioButton name="role" option="guest" type="negative" {...field('role')}>
          {values.role === 'guest' ? 'Guest, sees everything' : 'Guest'}
        </RadioButton>
      </div>
    </div>
  );
}

function Times() {
  // The argument is computed on each render, but React uses it for the first one and ignores it
  // later.
  const [time, setTime] = useState(timeOfDay(9, 30));
  // Months count from 0, so this is 31 January 2026, 12:30 local time, a day of the month that
  // February lacks. The function form creates the date once, not on each render.
  const [date, setDate] = useState(() => new Date(2026, 0, 31, 12, 30));
  return (
    <div className="gallery-stack">
      <DateRangeSelector />
      <DatetimePicker value={date} onChange={setDate} />
      <div className="gallery-row">
        <TimePicker value={time} onChange={setTime} popupTitle="Send the report at" />
      </div>
    </div>
  );
}

function Choosers() {
  // The types are written out because inference from `undefined` and 'DC' would not allow for a
  // chosen object. Country and state may hold either a record or a plain text.
  const { field } = useFormValues<{
    country: Country | string | undefined;
    state: UsState | string | undefined;
    cell: string;
  }>({ country: undefined, state: 'DC', cell: '' });
  // Shared by the address and the time zone popup, so the later choice replaces the earlier one.
  const [choice, setChoice] = useState('');
  return (
    <div className="gallery-stack" style={{ maxWidth: 340 }}>
      <Field label="Country" required {...field('country')}>
        {(control) => <CountrySelect {...control} displayImportanceMsg />}
      </Field>
      <Field label="State" {...field('state')}>
        {(control) => <UsStatesSelect {...control} />}
      </Field>
      <Field label="Region" {...field('cell')}>
        {(control) => <CellOptions {...control} getUserCells={async () => ['eu', 'us']} />}
      </Field>
      <div className="gallery-row">
        <Button
          onClick={() =>
            tvxPopup.custom({
              title: 'Pick a Location',
              closeIcon: true,
              // The popup hands its own close function to the template, which passes it on as the
              // callback for a finished selection. An address without a city sets an empty choice
              // instead of undefined.
              contentTemplate: ({ closeCurrentPopup }) => (
                <PlacesAutocomplete
                  onChange={({ city = '' }) => setChoice(city)}
                  selectionCallback={closeCurrentPopup}
                />
              ),
            })
          }
        >
          Address
        </Button>
        <Button
          onClick={() =>
            tvxPopup.custom({
              title: 'Time zone of the site',
              closeIcon: true,
              computeContentHeight: true,
              // Closing works as in the address popup, but here the chooser's value goes into
              // `choice` unchanged.
              contentTemplate: ({ closeCurrentPopup }) => (
                <TimeZone onChange={setChoice} selectionCallback={closeCurrentPopup} />
              ),
            })
          }
        >
          Time zone
        </Button>
        {choice}
      </div>
    </div>
  );
}
