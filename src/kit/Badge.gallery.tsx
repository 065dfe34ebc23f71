/*
 * Examples of badges and tabs for the gallery of components. `entry` names four small components,
 * each of which can be shown by itself; the two with tabs keep the chosen one in their own state,
 * so pressing in one leaves the other alone. They double as a check of awkward content, such as
 * long texts and markup.
 */
import { useState } from 'react';
import type { GalleryEntry } from '../../gallery/galleryEntry';
import { Badge, BadgeContainer } from './Badge';
import { SvgIcon } from './SvgIcon';
import { Tab, Tabs } from './Tabs';

/**
 * The examples are given as components, not as elements, so those with state can use hooks. They
 * are function declarations, which are hoisted, and so can be named here before they appear.
 */
export const entry: GalleryEntry = {
  name: 'Badges, tabs',
  use: 'A badge for a state or a tag that nobody presses; for a filter that can be taken away: an action badge. Tabs for parts of one thing; for other screens: the menu.',
  examples: {
    'States of a device': States,
    'Plain, disabled, too long': Others,
    'Tabs in a strip': Strip,
    'Tabs in a grid': Grid,
  },
};

/**
 * Shows the variants with and without an icon; the badge without a variant falls back to neutral.
 */
function States() {
  return (
    <BadgeContainer>
      <Badge variant="success" iconName="online">
        Online
      </Badge>
      <Badge variant="warning" iconName="online">
        Slow 38 ms
      </Badge>
      <Badge variant="negative" iconName="offline">
        Offline 42 min
      </Badge>
      <Badge iconName="idle">Not monitored</Badge>
      <Badge variant="positive">New</Badge>
    </BadgeContainer>
  );
}

/**
 * The narrow container forces the badges to wrap, and the long text has to be cut short within its
 * badge. The markup is passed as a string, which React shows as plain text, so it must appear
 * letter by letter.
 */
function Others() {
  return (
    <BadgeContainer style={{ maxWidth: 420 }}>
      <Badge noBackgroundGradient>Server room</Badge>
      <Badge noBackgroundGradient variant="positive">
        VLAN 12
      </Badge>
      <Badge isDisabled variant="negative" iconName="offline">
        Not in use
      </Badge>
      <Badge style={{ maxWidth: 150 }}>{'<img src=x onerror=alert(1)>'}</Badge>
      <Badge variant="positive" iconName="online">
        Power over Ethernet was switched off on the ports of every access point by Maria Brandt
      </Badge>
    </BadgeContainer>
  );
}

function Strip() {
  // Starts at the second tab, "Sites", so the example also shows a choice that isn't the first.
  // The panels are matched by the same number through `index`, counted from 0; the disabled third
  // tab has none.
  const [chosen, choose] = useState(1);
  return (
    <div>
      <Tabs value={chosen} onChange={choose} px="none" py="none">
        <Tab label="Devices">
          <Badge>213</Badge>
        </Tab>
        <Tab label="Sites" />
        <Tab label="Backups" disabled />
      </Tabs>
      <Tabs.Panel value={chosen} index={0}>
        <p className="gallery-panel">All devices of the site.</p>
      </Tabs.Panel>
      <Tabs.Panel value={chosen} index={1}>
        <p className="gallery-panel">All sites of Alder &amp; Sons.</p>
      </Tabs.Panel>
    </div>
  );
}

/**
 * Only the strip of tabs, without panels: a press changes the chosen number and nothing below it.
 * One tab has an icon, one a badge and a long label, and one only its label, to compare how they
 * share the width.
 */
function Grid() {
  const [chosen, choose] = useState(0);
  return (
    <Tabs alignment="grid" value={chosen} onChange={choose} p={null} gap="sm">
      <Tab label="SNMP" width="grow" leftIcon={<SvgIcon iconName="radio-chart" size="small" />} />
      <Tab label="TCP services that answer" width="grow">
        <Badge>12</Badge>
      </Tab>
      <Tab label="Scripts" width="grow" />
    </Tabs>
  );
}
