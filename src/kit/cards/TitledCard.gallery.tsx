/*
 * Shows the titled card in the gallery with three kinds of content: rows with a badge and a
 * button, rows with a picture and a switch, and a heading with nothing below. The entry maps each
 * caption to a component. Data is fixed, and the buttons and switches have no handlers.
 */
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { Badge } from '../Badge';
import { Button } from '../Button';
import { HeaderIcon } from '../rows/HeaderIcon';
import { SvgIcon } from '../SvgIcon';
import { Toggle } from '../Toggle';
import { CardRow } from './CardRow';
import { TitledCard } from './TitledCard';

/**
 * The components are function declarations, so they can be named here before they are written; the
 * constant below is read only once one of them renders.
 */
export const entry: GalleryEntry = {
  name: 'A card with a heading',
  use: 'For a few things with a name, or for facts. What people sort, filter or select is a table.',
  examples: {
    'Rows with a state and buttons': Guests,
    'Rows with a picture and a second line': Accesses,
    'A heading alone, with a second line': Single,
  },
};

/**
 * "as const" keeps the variants and icon names as literals, which a plain string type would lose.
 * The last address tries markup shown as plain text and a name too long for a line.
 */
const guests = [
  { address: 'sam@brightwire.test', variant: 'neutral', iconName: 'idle', state: 'Pending' },
  { address: 'lena@doorworks.test', variant: 'success', iconName: 'online', state: 'Accepted' },
  {
    address: '<b>k.fischer</b>@a-very-long-name-of-a-company-that-wraps.test',
    variant: 'negative',
    iconName: 'offline',
    state: 'Rejected',
  },
] as const;

/**
 * After address and state are taken out, variant and iconName remain and go to the badge together.
 * The address is the key, so it must differ in each row.
 */
function Guests() {
  return (
    <TitledCard
      title="Guests"
      count={guests.length}
      actions={
        <Button type="option" leftIcon={<SvgIcon iconName="plus" size={1} />}>
          Invite
        </Button>
      }
    >
      <ul>
        {guests.map(({ address, state, ...look }) => (
          <CardRow key={address} name={address}>
            <Badge {...look}>{state}</Badge>
            <Button type="navigation" aria-label={`Remove ${address}`}>
              <SvgIcon iconName="delete" />
            </Button>
          </CardRow>
        ))}
      </ul>
    </TitledCard>
  );
}

/**
 * The switches are controlled by fixed values, hence readOnly.
 */
function Accesses() {
  return (
    <TitledCard title="Manufacturer support" hint="For three hours">
      <ul>
        <CardRow
          name="Night desk"
          hint="Full access, 2 hrs left"
          mark={<HeaderIcon iconName="team" />}
        >
          <Toggle checked readOnly aria-label="Night desk" />
        </CardRow>
        <CardRow
          name="Cameras"
          hint="Stopped yesterday at 04:10 PM"
          mark={<HeaderIcon iconName="visible" />}
        >
          <Toggle checked={false} readOnly aria-label="Cameras" />
        </CardRow>
      </ul>
    </TitledCard>
  );
}

function Single() {
  return (
    <TitledCard
      title="SNMP"
      hint="Version 2c, communities are set"
      actions={<Button type="option">Edit</Button>}
    />
  );
}
