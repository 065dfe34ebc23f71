/*
 * Holds the English texts of the introduction, its picture and the collector dialog, and gives
 * these three their translate function. Introduction passes the same object to loadTranslations,
 * so keys and texts are kept in one place. Words in double braces are filled in by the caller,
 * such as the number of a page. The page text has the total of 4 written out, so it has to change
 * along with the list of slides.
 */
import { withTexts } from '@/platform/texts';

/**
 * Taken from the object below, so a new text needs no second entry in a type.
 */
type IntroductionTexts = typeof introductionTexts;
/**
 * Adds these keys to the shared Texts interface by declaration merging. Only an interface can be
 * merged this way, hence the empty one that extends the type.
 */
declare module '@/platform/texts' {
  interface Texts extends IntroductionTexts {}
}

/** Apart from the sign-in's texts, since the first script holds only what the sign-in needs. */
export const introductionTexts = {
  'WELCOME.TITLE': 'Every network you look after, on one screen',
  'WELCOME.FIND_OUT_MORE': 'Find out more',
  'WELCOME.SLIDES.1_ITEM.TITLE': 'Finds every device by itself',
  'WELCOME.SLIDES.1_ITEM.MESSAGE':
    'One collector on a site is enough. It shows what is there, what is down, and since when.',
  'WELCOME.SLIDES.2_ITEM.TITLE': 'Put it right from where you are',
  'WELCOME.SLIDES.2_ITEM.MESSAGE':
    'Cycle the power of a port, restart a device or connect to it, without the drive.',
  'WELCOME.SLIDES.3_ITEM.TITLE': 'Know it before anyone calls',
  'WELCOME.SLIDES.3_ITEM.MESSAGE':
    'A mail, a chat message or a ticket tells you when something important changes, and when it works again.',
  'WELCOME.SLIDE': 'Page {{number}} of 4',
  'WELCOME.PICTURE.DEVICE': 'AP Reception',
  'WELCOME.PICTURE.OFFLINE': 'Offline for 2 min',
  'WELCOME.PICTURE.POWER_CYCLE': 'Power-cycle port 7',
  'WELCOME.PICTURE.ONLINE': 'Online again',
  'WELCOME.DEMO': 'Try the demo',
  'WELCOME.HARDWARE.LINK': 'What is a collector?',
  'WELCOME.HARDWARE.TITLE': 'The collector',
  'WELCOME.HARDWARE.WHAT':
    'A small program inside the network. It finds the devices there, watches them and reports to the service; nothing has to be opened in the firewall.',
  'WELCOME.HARDWARE.WHERE':
    'The Tarvex Box has it built in: plug it into a switch and it starts. It also runs on what is there already:',
  'WELCOME.HARDWARE.BUY': 'Get a Tarvex Box',
  'WELCOME.COLLECTOR': 'For the collector on {{platform}}',
};

export const translate = withTexts(introductionTexts);
