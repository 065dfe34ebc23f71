/*
 * Shows the steps that put a collector on a platform, and lets its button stand for having done
 * them. The GET route renders the steps from a table; the POST route installs a collector of that
 * platform and sends the browser on to the collector's own page. Both look the platform up in the
 * same way, so an unknown one is refused by either.
 */
import { html } from 'hono/html';
import { page } from '../core/page';
import { notFound } from '../core/refusal';
import type { AddRoutes } from '../core/routes';
import { installCollector } from './collectors.records';

interface Platform {
  name: string;
  /** As sites name it. */
  platform: string;
  steps: string[];
}

const PACKAGE = 'sudo apt install ./tarvex.deb';
const MACHINE = [
  'Download the image of the virtual machine',
  'Import it and connect its network',
  'Start it',
];
const APP_CENTRE = [
  'Open the package centre of the device',
  'Install the package "Tarvex"',
  'Start it',
];

/**
 * The keys are the hardware part of the address, and "platform" is what the collector is recorded
 * with. They can differ: "synology" is recorded as "syno", and "ubuntu" and "protectli" share one
 * value.
 */
const PLATFORMS: Record<string, Platform> = {
  ubuntu: { name: 'Ubuntu', platform: 'ubuntu_core_private', steps: ['sudo snap install tarvex'] },
  debian: { name: 'Debian', platform: 'debian', steps: ['Download the package', PACKAGE] },
  docker: {
    name: 'Docker',
    platform: 'docker',
    steps: ['docker run --detach --restart always --network host tarvex/collector'],
  },
  virtualbox: { name: 'VirtualBox', platform: 'virtualbox', steps: MACHINE },
  vmware: { name: 'VMware', platform: 'vmware', steps: MACHINE },
  proxmox: { name: 'Proxmox', platform: 'proxmox', steps: MACHINE },
  raspberry: {
    name: 'RaspberryPi',
    platform: 'raspberry',
    steps: ['Download the package', PACKAGE],
  },
  synology: { name: 'Synology', platform: 'syno', steps: APP_CENTRE },
  qnap: { name: 'QNAP', platform: 'qnap', steps: APP_CENTRE },
  readynas: { name: 'ReadyNAS', platform: 'readynas', steps: APP_CENTRE },
  protectli: {
    name: 'Protectli',
    platform: 'ubuntu_core_private',
    steps: ['Connect it to the network', 'Switch it on'],
  },
};

/** The address ends in a slash where there is no choice of architectures. */
const PAGES = ['/instructions/:hardware/', '/instructions/:hardware/:architecture'];

/** How a collector gets onto each platform, and what the help centre says about it. */
export const addRoutes: AddRoutes = ({ everyone, world }) => {
  // Throws rather than returning undefined, so callers can use the entry at once.
  const find = (hardware: string) => {
    const found = PLATFORMS[hardware];
    if (!found) throw notFound('platform');
    return found;
  };

  // One handler serves both addresses; the architecture is undefined on the one that ends in a
  // slash, and only changes the title.
  everyone.on('GET', PAGES, (c) => {
    const { name, steps } = find(c.req.param('hardware') ?? '');
    const architecture = c.req.param('architecture');
    return c.html(
      page(
        `Install the collector on ${name}${architecture ? ` (${architecture})` : ''}`,
        html`<ol>${steps.map((step) => html`<li>${step}</li>`)}</ol>
          <form method="post"><button autofocus>It is installed: activate it</button></form>`,
      ),
    );
  });

  everyone.on('POST', PAGES, (c) => {
    // The platform is looked up before anything is installed, so an unknown one leaves no
    // collector behind. With no delay given, a first collector is heard of at once and its page is
    // ready for the redirect.
    installCollector(world, find(c.req.param('hardware') ?? '').platform);
    const { private_ip, port } = world.records.collectorPlace;
    // Status 303 makes the browser follow with a GET, which shows the activation form instead of
    // posting to it.
    return c.redirect(`http://${private_ip}:${port}/`, 303);
  });
};
