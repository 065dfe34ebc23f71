/*
 * Shows the form parts of the kit at work in the gallery, with a timer in place of a service. The
 * largest example goes the whole way: a record becomes form values, fields edit these, and the
 * changes are turned back into record fields and merged after a second. The others show switches,
 * values edited in place, a popup and network fields. Some refuse on purpose, so that failures can
 * be seen too.
 */
import { useState } from 'react';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { Button } from '../Button';
import { Card } from '../Card';
import { DatePicker } from '../dates/DatePicker';
import { Input } from '../Input';
import { Modal } from '../layers/Modal';
import { SvgIcon } from '../SvgIcon';
import { Select } from '../select/Select';
import { zoneOptions } from '../select/zoneOptions';
import { EditableField } from './EditableField';
import { Field } from './Field';
import { Form } from './Form';
import { FormPart } from './FormPart';
import { FormPopup } from './FormPopup';
import { isMailAddress } from './isMailAddress';
import { hostProblem, ipAddressProblem, portProblem, subnetMaskProblem } from './networkProblems';
import { RadioGroup } from './RadioGroup';
import { SwitchField } from './SwitchField';
import { TextArea } from './TextArea';
import { TickField } from './TickField';
import { useFormValues } from './useFormValues';

export const entry: GalleryEntry = {
  name: 'Form',
  use: 'For what is sent together. What takes effect at once, such as a switch, stands outside of it.',
  examples: {
    'A form that saves': SiteData,
    'Settings that are saved at once: accepted, refused': Switches,
    'A value that is changed where it stands': Facts,
    'A short one in a popup': AddChannel,
    'A long one in a modal: the buttons stay': InModal,
    'Addresses, ports and masks': Network,
  },
  isDrawnOnce: true,
};

/** What the service sends. */
interface SiteRecord {
  name: string;
  /**
   * Null stands for "not given", which a text input can't hold; `toSiteForm` makes it an empty
   * text.
   */
  email: string | null;
  phone: string | null;
  note: string | null;
  time_zone: string;
  clock: 12 | 24;
  tells_people: boolean;
  /** Milliseconds since 1970. */
  until: number | null;
}

/** What the form edits: a text for every field. */
interface SiteForm {
  name: string;
  email: string;
  phone: string;
  note: string;
  timeZone: string;
  /**
   * Text and not a number, as the values of the radio options are.
   */
  clock: '12' | '24';
  tellsPeople: boolean;
  /**
   * Undefined while no date is chosen, which is null in the record.
   */
  until: Date | undefined;
}

/**
 * Fills every gap so that each control starts with a value it can show: a missing phone becomes an
 * empty text, a missing date undefined. Only 12 gives "12"; anything else counts as "24".
 */
const toSiteForm = (site: SiteRecord): SiteForm => ({
  name: site.name,
  email: site.email ?? '',
  phone: site.phone ?? '',
  note: site.note ?? '',
  timeZone: site.time_zone,
  clock: site.clock === 12 ? '12' : '24',
  tellsPeople: site.tells_people,
  until: site.until === null ? undefined : new Date(site.until),
});

/**
 * The way back from `toSiteForm`. A phone of blanks alone becomes null, but the note keeps its
 * blanks and line breaks and is null only when empty. The date uses `??`, so that 0, the first
 * moment of 1970, stays a number.
 */
const toSiteRecord = (form: SiteForm): SiteRecord => ({
  name: form.name.trim(),
  email: form.email.trim(),
  phone: form.phone.trim() || null,
  note: form.note || null,
  time_zone: form.timeZone,
  clock: form.clock === '12' ? 12 : 24,
  tells_people: form.tellsPeople,
  until: form.until?.getTime() ?? null,
});

/**
 * The phone is null to show an empty field with its placeholder. `Date.UTC` counts months from 0,
 * so `until` is March 31, 2027, 10:00 UTC.
 */
const riverside: SiteRecord = {
  name: 'Riverside Office',
  email: 'anna.keller@alder',
  phone: null,
  note: 'Key at the reception, ask for Anna.\nThe rack is in the copy room on the 1st floor, behind the second door. Power off only after 6 PM.',
  time_zone: 'Europe/London',
  clock: 12,
  tells_people: true,
  until: Date.UTC(2027, 2, 31, 10),
};

/**
 * Built once when the module loads, and shared by every drawing of the form.
 */
const zones = zoneOptions();
/**
 * `as const` keeps the values as "12" and "24" rather than any string, so they fit `clock` in the
 * form.
 */
const clocks = [
  { value: '12', title: '12 hours' },
  { value: '24', title: '24 hours' },
] as const;

/**
 * Trims as `toSiteRecord` does, so a blank around the address is neither a problem nor sent.
 */
const mailProblem = (text: string) =>
  isMailAddress(text.trim()) ? undefined : 'Enter a complete address';

function SiteData() {
  return (
    <Card p="none">
      <SiteDataForm onClose={() => {}} />
    </Card>
  );
}

/**
 * The same form as on the card. `close` serves the modal's own closing, "Cancel" and a finished
 * save alike.
 */
function InModal() {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Button onClick={() => setOpen(true)}>Site data</Button>
      <Modal show={isOpen} onCloseClick={close} blockDropdownClick title="Site data">
        <SiteDataForm onClose={close} />
      </Modal>
    </>
  );
}

function SiteDataForm({ onClose }: { onClose: () => void }) {
  // Plays the part of what the service has stored; only a save that went through changes it.
  const [site, setSite] = useState(riverside);
  const { values, field, sendChanges } = useFormValues(() => toSiteForm(site));

  // Gets record fields and not form fields, and possibly just some of them, so `name` may be
  // missing here.
  async function save(changes: Partial<SiteRecord>) {
    await answerAfter(1);
    // Thrown before the record is touched, so a refused save leaves it as it was. The hint of the
    // first field tells which name does this.
    if (changes.name === 'refuse') throw new Error('Refused on purpose');
    // Laid over the whole record, so that fields which were not sent keep their values.
    setSite({ ...site, ...changes });
  }

  // Each `field(...)` ties a Field to one form value, and the Field hands its control the id,
  // value and change handler. An Input reports an event and the DatePicker a plain date; Field
  // takes either. `mailProblem` is worked out anew from the present values at each drawing.
  return (
    <Form
      submitText="Save changes"
      onSubmit={() => sendChanges(toSiteRecord, save)}
      onSaved={onClose}
      failed="ERROR"
      onCancel={onClose}
      remove={
        <Button variant="negative" leftIcon={<SvgIcon iconName="delete" size={2} />}>
          Delete site
        </Button>
      }
    >
      <FormPart>
        <Field label="Site name" required hint="“refuse” is refused" {...field('name')}>
          {(control) => <Input {...control} />}
        </Field>
        <Field label="E-mail" required problem={mailProblem(values.email)} {...field('email')}>
          {(control) => <Input type="email" {...control} />}
        </Field>
        <Field label="Phone" hint="With the country code" {...field('phone')}>
          {(control) => <Input type="tel" placeholder="+44 20 7946 0000" {...control} />}
        </Field>
        <Field label="Note" hint="Your team sees it too" maxLength={255} {...field('note')}>
          {(control) => <TextArea {...control} />}
        </Field>
      </FormPart>
      <FormPart>
        <Field label="Looked after until" required {...field('until')}>
          {(control) => <DatePicker {...control} />}
        </Field>
        <Field label="Time zone" required {...field('timeZone')}>
          {(control) => (
            <Select groups={zones} filterPlaceholder="Search time zones" {...control} />
          )}
        </Field>
        <Field label="Time format" {...field('clock')}>
          {(control) => <RadioGroup options={clocks} {...control} />}
        </Field>
        <TickField
          label="Tell the people on site"
          hint="14 people are connected now."
          {...field('tellsPeople')}
        />
      </FormPart>
    </Form>
  );
}

/**
 * Resolves after the given time and never rejects; an example that shall fail has to throw or
 * reject after it.
 */
const answerAfter = (seconds: number) =>
  new Promise((resolve) => setTimeout(resolve, seconds * 1000));

/**
 * The first switch gets its new value only when the promise is done, a second after the press. The
 * second one's promise is rejected every time, and its value stays false.
 */
function Switches() {
  const [isOn, setOn] = useState(true);
  return (
    <Card flexDirection="column" px="md" py="none" style={{ maxWidth: 420 }}>
      <SwitchField
        label="Wake on LAN"
        value={isOn}
        onChange={(value) => answerAfter(1).then(() => setOn(value))}
        failed="ERROR"
      />
      <SwitchField
        label="Standard alert"
        hint="Tells everybody on the site"
        value={false}
        onChange={() => answerAfter(1).then(() => Promise.reject(new Error('Refused on purpose')))}
        failed="ERROR"
      />
    </Card>
  );
}

function Facts() {
  // Empty at first, so the placeholder is shown. Without `findProblem` this one may be emptied
  // again, unlike the location.
  const [note, setNote] = useState('');
  // The angle brackets are there to be seen: React draws a string as text, so no word turns bold.
  const [place, setPlace] = useState('Reception <b>1st floor</b>');
  return (
    <Card flexDirection="column" gap="sm" p="md" style={{ maxWidth: 420 }}>
      <EditableField
        label="Location"
        placeholder="Add a location"
        value={place}
        findProblem={(text) => (text.trim() ? undefined : 'Every device stands somewhere')}
        onSave={(text) => answerAfter(1).then(() => setPlace(text))}
        failed="ERROR"
      />
      <EditableField
        label="Note"
        placeholder="Add a note"
        value={note}
        onSave={(text) => answerAfter(1).then(() => setNote(text))}
        failed="ERROR"
      />
    </Card>
  );
}

function Network() {
  // Starts with values worth trying: 300 is more than the 255 that a part of an IPv4 address can
  // hold, and the required port is empty.
  const { values, field } = useFormValues({
    address: '192.168.1.300',
    mask: '255.255.255.0',
    host: 'printer.office.example',
    port: '',
  });
  // Nothing is stored here; sending just waits a second and then succeeds. The checks run on the
  // present values at each drawing, so a corrected address loses its problem at once.
  return (
    <Card p="none">
      <Form submitText="Save" onSubmit={() => answerAfter(1)} failed="ERROR">
        <FormPart>
          <Field
            label="Address"
            required
            problem={ipAddressProblem(values.address)}
            {...field('address')}
          >
            {(control) => <Input {...control} />}
          </Field>
          <Field
            label="Subnet mask"
            required
            problem={subnetMaskProblem(values.mask)}
            {...field('mask')}
          >
            {(control) => <Input {...control} />}
          </Field>
        </FormPart>
        <FormPart>
          <Field label="Printer" problem={hostProblem(values.host)} {...field('host')}>
            {(control) => <Input {...control} />}
          </Field>
          <Field label="Port" required problem={portProblem(values.port)} {...field('port')}>
            {(control) => <Input inputMode="numeric" {...control} />}
          </Field>
        </FormPart>
      </Form>
    </Card>
  );
}

function AddChannel() {
  const [isOpen, setOpen] = useState(false);
  // Drawn only while it is open, so each opening starts with empty fields; what was typed before a
  // cancel is gone.
  return (
    <>
      <Button onClick={() => setOpen(true)}>Add an e-mail address</Button>
      {isOpen && <AddMailAddress onClose={() => setOpen(false)} />}
    </>
  );
}

function AddMailAddress({ onClose }: { onClose: () => void }) {
  const { values, field } = useFormValues({ name: '', address: '' });
  // Used twice: the field puts it into words, and the popup counts as ready only without it. The
  // name is not required and has no say in that.
  const problem = mailProblem(values.address);
  return (
    <FormPopup
      open
      onClose={onClose}
      title="Add an e-mail address"
      icon="chat2"
      submitText="Add"
      onSubmit={() => answerAfter(1)}
      failed="ERROR"
      isReady={!problem}
    >
      <Field label="Name" {...field('name')}>
        {(control) => <Input autoFocus {...control} />}
      </Field>
      <Field label="E-mail address" required problem={problem} {...field('address')}>
        {(control) => <Input type="email" {...control} />}
      </Field>
    </FormPopup>
  );
}
