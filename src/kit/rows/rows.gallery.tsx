/*
 * Shows the row components in the gallery, each example being a component that needs no props. The
 * entry at the top ties a caption to each of them. Most handlers do nothing and are there because
 * the rows look and behave differently with one. Only the radio example keeps state, which it
 * shares with its inputs through a context.
 */
import { createContext, useContext, useState } from 'react';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { Show } from '../../../gallery/Show';
import { Card } from '../Card';
import { Label } from '../Label';
import { Radio } from '../Radio';
import { ActionRow } from './ActionRow';
import { EntityRow, type RowInputProps } from './EntityRow';
import { KeyValueRow, Summary, Value } from './KeyValueRow';

/**
 * The examples can be named above their definitions because function declarations are hoisted.
 * ChosenSite is a constant and is not, but it is read only once an example renders.
 */
export const entry: GalleryEntry = {
  name: 'Rows',
  use: 'For a short list of sites, devices or facts. For many things with columns to compare: a table.',
  examples: {
    'Sites and devices': Entities,
    'One of several': Choice,
    'Hovered, focused': Touched,
    'Names and values': Details,
    'Things to do': Actions,
    'Button last, at the far end': Aligned,
  },
};

/**
 * Counted back from now, so the ages shown stay the same whenever the gallery is opened: 42 is
 * 2,520,000 milliseconds ago, and 9000 is six and a quarter days.
 */
const minutesAgo = (minutes: number) => Date.now() - minutes * 60_000;

/**
 * Covers offline, online and not known, the last by leaving isOnline out. The third row also has
 * no onClick, so it is not clickable. One title is written like markup, which React prints as
 * plain characters.
 */
function Entities() {
  return (
    <Card flexDirection="column">
      <EntityRow
        id={1}
        title="Riverside Office"
        subTitle="Alder & Sons"
        isOnline={false}
        lastStatusChange={minutesAgo(42)}
        rightBlockTitle="213"
        rightBlockSubTitle="devices"
        onClick={() => {}}
      />
      <EntityRow
        id={2}
        title="<img src=x onerror=alert(1)>"
        subTitle="Computer, 1st floor, behind the door to the stairs"
        icon="generic"
        isOnline
        lastStatusChange={minutesAgo(9000)}
        rightBlockTitle="10.0.4.130"
        rightBlockSubTitle="2.2 ms"
        onClick={() => {}}
      />
      <EntityRow id={3} title="Door controller" icon="settings" subTitle="Never seen" />
    </Card>
  );
}

/**
 * EntityRow hands its input nothing but id, name and value, so the choice has to come by another
 * way. The default here counts only outside a provider; Choice puts its own state in its place.
 */
const ChosenSite = createContext({ chosen: 5, choose: (_site: number) => {} });

/**
 * Stands outside Choice on purpose: defined inside, it would be a new component at each render,
 * and React would replace the radio button just as it is clicked.
 */
function SiteRadio(props: RowInputProps) {
  const { chosen, choose } = useContext(ChosenSite);
  // The value is the id of the row, so with 5 chosen the row with id 5 is checked and the one with
  // id 4 is not.
  return <Radio {...props} checked={props.value === chosen} onChange={() => choose(props.value)} />;
}

/**
 * The ids become the element ids entity-row-4 and entity-row-5, so no other row with an input on
 * the same page may use them. Rendering the context itself as the provider takes React 19.
 */
function Choice() {
  // Has to be the id of one of the rows below, or none of them starts out checked.
  const [chosen, choose] = useState(5);
  return (
    <ChosenSite value={{ chosen, choose }}>
      <Card flexDirection="column">
        <EntityRow
          id={4}
          title="Kestrel Hotel"
          icon="site-explorer"
          RightInputComponent={SiteRadio}
        />
        <EntityRow
          id={5}
          title="Mill Lane Surgery"
          icon="site-explorer"
          RightInputComponent={SiteRadio}
        />
      </Card>
    </ChosenSite>
  );
}

/**
 * Both rows need an onClick: without it EntityRow adds neither its clickable class nor the tab
 * stop on the texts that can take the focus.
 */
function Touched() {
  return (
    <Card flexDirection="column">
      <Show state="hover">
        <EntityRow
          id={6}
          title="Kestrel Hotel"
          subTitle="Kestrel Group"
          icon="site-explorer"
          onClick={() => {}}
        />
      </Show>
      <Show state="focus-visible">
        <EntityRow
          id={7}
          title="Pier 9"
          subTitle="Kestrel Group"
          icon="site-explorer"
          onClick={() => {}}
        />
      </Show>
    </Card>
  );
}

/**
 * The Card carries the table role that the rows need around them. The values show what Value can
 * hold: plain text, a link, and a text with a smaller line below.
 */
function Details() {
  return (
    <Card
      p="md"
      flexDirection="column"
      role="table"
      aria-label="Core switch"
      style={{ maxWidth: 360 }}
    >
      <KeyValueRow>
        <Summary>Address</Summary>
        <Value>10.0.4.2</Value>
      </KeyValueRow>
      <KeyValueRow>
        <Summary>Connected to</Summary>
        <Value>
          <Label isLink onClick={() => {}}>
            Edge gateway, port 2
          </Label>
        </Value>
      </KeyValueRow>
      <KeyValueRow>
        <Summary>Last restart</Summary>
        <Value>
          2024 Mar 05 02:07 PM (CET)
          <Label size="small" color="medium-gray">
            after a power cut
          </Label>
        </Value>
      </KeyValueRow>
    </Card>
  );
}

/**
 * None of these has an onButtonClick, so button and row do the same. The loading and the disabled
 * row get a handler as well, which ActionRow drops.
 */
function Actions() {
  return (
    <div className="gallery-stack">
      <ActionRow
        title="Add a note"
        description="Everybody who sees the site reads it"
        onRowClick={() => {}}
      />
      <ActionRow
        title="Add sensors"
        icon="radio-chart"
        buttonSize="small"
        titleStyle="normal"
        onRowClick={() => {}}
      />
      <ActionRow title="Remove the subnet" icon="delete" variant="negative" onRowClick={() => {}} />
      <ActionRow title="Upload a file" loading onRowClick={() => {}} />
      <ActionRow
        title="Add a site"
        description="Your plan allows no more"
        disabled
        onRowClick={() => {}}
      />
    </div>
  );
}

/**
 * Both alignments reverse the row and differ only in where the free space goes. The button still
 * comes first in the document, so Tab reaches it before the texts. Only the first example has
 * those as a second stop, because its button has a task of its own.
 */
function Aligned() {
  return (
    <Card p="md" flexDirection="column" gap="md">
      <ActionRow
        align="SPACE"
        icon="arrow-right"
        variant="neutral"
        buttonSize="small"
        title="Night shift"
        description="3 people, 2 ticket boards"
        onRowClick={() => {}}
        onButtonClick={() => {}}
      />
      <ActionRow
        align="RIGHT"
        icon="edit"
        variant="neutral"
        title="VLAN 12"
        onRowClick={() => {}}
      />
    </Card>
  );
}
