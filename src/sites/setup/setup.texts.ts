/*
 * Holds the English texts of the set-up and a translate function made from them. The keys are
 * grouped by what they serve: the launcher, the choice of an architecture, the links, the Windows
 * part and the computers that wait for activation. The type of the table is merged into the
 * platform's Texts interface, so the keys need no second list.
 */
import { withTexts } from '@/platform/texts';

/**
 * Taken from the object itself, so a key added or renamed below changes the Texts interface with
 * it.
 */
type SetupTexts = typeof setupTexts;
declare module '@/platform/texts' {
  interface Texts extends SetupTexts {}
}

/**
 * Names in double braces are places for values: with "Main office" as site, CONNECTED reads "Main
 * office is connected". Sentences that are interrupted by a link or an address are split over
 * several keys, as POPUP_MESSAGE_CHUNK_2 and POPUP_MESSAGE_CHUNK_3 are, so a change to one piece
 * has to be read together with its neighbour.
 */
export const setupTexts = {
  LOGOUT: 'Logout',
  'AGENT_SETUP_LAUNCHER.MODAL_TITLE': 'Add a site',
  'AGENT_SETUP_LAUNCHER.SECTION_TITLE': 'Install and Activate the Tarvex Agent for your site!',
  'AGENT_SETUP_LAUNCHER.SECTION_SUBTITLE': 'Download » Install » Activate » Start Monitoring!',
  'AGENT_SETUP_LAUNCHER.SOFTWARE': 'Software installation options',
  'AGENT_SETUP_LAUNCHER.HARDWARE': 'Hardware installation options',
  'AGENT_SETUP_LAUNCHER.CONNECTED': '{{site}} is connected',
  'AGENT_SETUP_LAUNCHER.OPEN_SITE': 'Open the site',

  'AGENT_SETUP_LAUNCHER.ARCHITECTURE.TITLE': 'Please select the architecture',
  'AGENT_SETUP_LAUNCHER.ARCHITECTURE.SUBTITLE':
    'Tarvex Agent is available on {{platform}} for the following architectures:',
  'AGENT_SETUP_LAUNCHER.ARCHITECTURE.DEBIAN_INTEL': 'Debian Intel 64-bit',
  'AGENT_SETUP_LAUNCHER.ARCHITECTURE.DEBIAN_ARM64': 'Debian ARM 64-bit',
  'AGENT_SETUP_LAUNCHER.ARCHITECTURE.DEBIAN_ARM32': 'Debian ARM 32-bit',
  'AGENT_SETUP_LAUNCHER.ARCHITECTURE.READYNAS_ARM': 'ReadyNAS ARM',
  'AGENT_SETUP_LAUNCHER.ARCHITECTURE.READYNAS_X64': 'ReadyNAS Intel x86_64',
  'AGENT_SETUP_LAUNCHER.ARCHITECTURE.RASPBERRY_ARM64': 'RaspberryPi ARM 64-bit',
  'AGENT_SETUP_LAUNCHER.ARCHITECTURE.RASPBERRY_ARMHF': 'RaspberryPi ARM 32-bit',

  'AGENT_SETUP_LAUNCHER.LINKS.BOX_QUESTION': 'Do you have a Tarvex Box? See',
  'AGENT_SETUP_LAUNCHER.LINKS.HOW_TO_INSTALL': 'how to install',
  'AGENT_SETUP_LAUNCHER.LINKS.BOX': 'it',
  'AGENT_SETUP_LAUNCHER.LINKS.CONTACT': 'Contact',
  'AGENT_SETUP_LAUNCHER.LINKS.SUPPORT': 'our support team or visit the',
  'AGENT_SETUP_LAUNCHER.LINKS.HELP_CENTER': 'Help Center',

  'AGENT_SETUP_LAUNCHER.WINDOWS.TITLE': 'Windows installation option',
  'AGENT_SETUP_LAUNCHER.WINDOWS.DESCRIPTION': 'Download and Install now!',
  'AGENT_SETUP_LAUNCHER.WINDOWS.PREPARING_THE_FILE': 'Preparing the file',

  'AGENT_SETUP_LAUNCHER.WAITING.AGENT': 'Windows Agent',
  'AGENT_SETUP_LAUNCHER.WAITING.NO_AGENTS_TITLE': 'No Windows Tarvex Agents to activate',
  'AGENT_SETUP_LAUNCHER.WAITING.NO_AGENTS_SUBTITLE': "Why I don't see anything?",
  'AGENT_SETUP_LAUNCHER.WAITING.SEARCHING_LABEL': 'Searching for an agent on your network',
  'AGENT_SETUP_LAUNCHER.WAITING.BUTTON_LABEL': 'Activate Agent',
  'AGENT_SETUP_LAUNCHER.WAITING.IP': 'IP:',
  'AGENT_SETUP_LAUNCHER.WAITING.MAC': 'MAC:',
  'AGENT_SETUP_LAUNCHER.WAITING.POPUP_TITLE': 'Activate your Windows Agent',
  'AGENT_SETUP_LAUNCHER.WAITING.POPUP_MESSAGE_CHUNK_1':
    'Your Windows Agent is installed and ready to be activated.',
  'AGENT_SETUP_LAUNCHER.WAITING.POPUP_MESSAGE_CHUNK_2':
    'To proceed please click on the Activate button, or copy and paste the following URL',
  'AGENT_SETUP_LAUNCHER.WAITING.POPUP_MESSAGE_CHUNK_3': 'in your browser.',
  'AGENT_SETUP_LAUNCHER.WAITING.POPUP_BUTTON_LABEL': 'Activate',
};

/**
 * Runs while the module loads, so whoever imports translate from here brings the table along.
 */
export const translate = withTexts(setupTexts);
