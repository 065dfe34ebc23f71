/*
 * Holds the texts of the camera screens, hands them to withTexts and exports the translate
 * function that the other camera modules call. The same object also gives the type of the keys, so
 * a text is added in one place. Some keys are put together where they are used, such as the
 * paragraphs of the help, the two privacy alerts and the notices of cameraGate, and a search for
 * the whole key doesn't find those uses. Words in double braces, such as name and time, are
 * placeholders for values.
 */
import { withTexts } from '@/platform/texts';
import picture from './howPicturesTravel.svg';

/**
 * Taken from the object below, which works before its declaration because a type needs no value at
 * run time.
 */
type CameraTexts = typeof cameraTexts;
/**
 * Adds the camera's keys to the Texts interface of the platform by declaration merging. The path
 * has to name that module, or the keys would end up in another interface. Since the object isn't
 * declared as const, its entries have the type string, and a text can be reworded without a change
 * of types.
 */
declare module '@/platform/texts' {
  interface Texts extends CameraTexts {}
}

/**
 * Renaming a key needs a look at the places that build it: mayLook puts SNAPSHOT or STREAMING
 * before _PRIVACY_ALERT, tellWhyNot adds .TITLE, .DESCRIPTION and .OK_BUTTON, and explainPictures
 * adds the numbers 2 to 6. The four keys from video_sources to audio_outputs end in the names that
 * cameraCapabilities returns. IMG_1 holds the imported drawing instead of a sentence, and is used
 * as the source of an image.
 */
export const cameraTexts = {
  'CAMERA.TAB': 'Camera',
  'CAMERA.PICTURE': 'Picture',
  'CAMERA.SNAPSHOT': 'Take a snapshot',
  'CAMERA.LIVE': 'Watch live',
  'CAMERA.NO_SNAPSHOT': 'No snapshot yet',
  'CAMERA.NO_SNAPSHOT_HINT': 'It is shown here and kept nowhere.',
  'CAMERA.LOCKED_HINT': 'The camera wants a password before it shows anything.',
  'CAMERA.SNAPSHOT_FAILED': 'There is no picture',
  'CAMERA.NO_NEWER': 'There is no newer picture',
  'CAMERA.SNAPSHOT_FAILED_HINT': 'The camera or its site does not answer now.',
  'CAMERA.SNAPSHOT_OF': 'What {{name}} saw at {{time}}',
  'CAMERA.LIVE_OF': 'Live picture of {{name}}',
  'CAMERA.NOT_OPENED': 'There is no live picture',
  'CAMERA.EXPIRED': 'The live picture has ended',
  'CAMERA.EXPIRED_HINT': 'It lasts for a minute, so that nobody is watched by accident.',
  'CAMERA.WATCH_AGAIN': 'Watch again',
  'CAMERA.HELP': 'How the picture gets here',
  'CAMERA.PROFILES': 'Video profiles',
  'CAMERA.NO_PROFILES': 'The camera reports no video profiles',
  'CAMERA.NOT_IN_USE': 'Not in use',
  'CAMERA.CAPABILITIES': 'What the camera can do',
  'CAMERA.NO_CAPABILITIES': 'The camera does not report what it can do',
  'CAMERA.video_sources': 'Video sources',
  'CAMERA.video_outputs': 'Video outputs',
  'CAMERA.audio_sources': 'Audio sources',
  'CAMERA.audio_outputs': 'Audio outputs',
  'CAMERA.DEMO_HINT':
    'In a real scenario, this feature allows you to take a Snapshot or start a Streaming session directly from your Security Camera.',
  PRIVACY_WARNING: 'Privacy',
  'TOOLTIP.CAMERA.TITLE': 'How the picture gets here',
  'TOOLTIP.CAMERA.PARAGRAPH_1': 'The collector of the site asks the camera for its picture.',
  'TOOLTIP.CAMERA.IMG_1': picture,
  'TOOLTIP.CAMERA.PARAGRAPH_2': 'The camera needs no address on the Internet and no open port.',
  'TOOLTIP.CAMERA.PARAGRAPH_3': 'A snapshot is shown here and stored nowhere.',
  'TOOLTIP.CAMERA.PARAGRAPH_4': 'A live picture ends after a minute.',
  'TOOLTIP.CAMERA.PARAGRAPH_5':
    'The e-mail of the customer has to be on record before anybody looks.',
  'TOOLTIP.CAMERA.PARAGRAPH_6': 'Cameras that want a password have to be unlocked once.',
  'DEVICE.DETAILS.ONVIF.CAMERA.COLLABORATION_ALERT.TITLE': 'Only the owner may look',
  'DEVICE.DETAILS.ONVIF.CAMERA.COLLABORATION_ALERT.DESCRIPTION':
    'This site was shared with you. Its cameras show their picture to the account that owns it.',
  'DEVICE.DETAILS.ONVIF.CAMERA.COLLABORATION_ALERT.OK_BUTTON': 'OK',
  'DEVICE.DETAILS.ONVIF.CAMERA.CUSTOMER_EMAIL_REQUIRED.TITLE': 'The customer has no e-mail',
  'DEVICE.DETAILS.ONVIF.CAMERA.CUSTOMER_EMAIL_REQUIRED.DESCRIPTION':
    "Nobody looks into rooms whose owner can't be reached. Add the e-mail of the customer of this site first.",
  'DEVICE.DETAILS.ONVIF.CAMERA.CUSTOMER_EMAIL_REQUIRED.OK_BUTTON': 'OK',
  'DEVICE.DETAILS.ONVIF.CAMERA.STREAMING_UNAVAILABLE.TITLE': 'There is no live picture now',
  'DEVICE.DETAILS.ONVIF.CAMERA.STREAMING_UNAVAILABLE.DESCRIPTION':
    'The camera or its site is offline.',
  'DEVICE.DETAILS.ONVIF.CAMERA.STREAMING_UNAVAILABLE.OK_BUTTON': 'OK',
  'DEVICE.DETAILS.ONVIF.CAMERA.STREAMING_PRIVACY_ALERT.DESCRIPTION':
    'You are about to watch people who may not know it. Make sure that the customer agrees.',
  'DEVICE.DETAILS.ONVIF.CAMERA.STREAMING_PRIVACY_ALERT.OK_BUTTON': 'Watch live',
  'DEVICE.DETAILS.ONVIF.CAMERA.SNAPSHOT_PRIVACY_ALERT.DESCRIPTION':
    'People may be in the picture who do not know it. Make sure that the customer agrees.',
  'DEVICE.DETAILS.ONVIF.CAMERA.SNAPSHOT_PRIVACY_ALERT.OK_BUTTON': 'Take the snapshot',
  'DEVICE.DETAILS.ONVIF.MODAL.LIVE_STREAMING.LOADING_MESSAGES.RETRIEVING_INFO':
    'Asking the camera...',
  'DEVICE.DETAILS.ONVIF.MODAL.LIVE_STREAMING.LOADING_MESSAGES.CONNECTING_TO_CAMERA':
    'Connecting to the camera...',
  'DEVICE.DETAILS.ONVIF.MODAL.LIVE_STREAMING.LOADING_MESSAGES.PLEASE_WAIT': 'Please wait...',
};

/**
 * Modules that need camera texts import this function, and thereby make sure that withTexts has
 * received the texts before they translate.
 */
export const translate = withTexts(cameraTexts);
