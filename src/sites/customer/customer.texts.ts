import { type Dictionary, withTexts } from '@/platform/texts';

type CustomerTexts = typeof customerTexts;
declare module '@/platform/texts' {
  interface Texts extends CustomerTexts {}
}

export const customerTexts = {
  'CUSTOMER_MANAGEMENT.TITLE': 'Customer',
  'CUSTOMER_MANAGEMENT.FIRST_NAME': 'First name',
  'CUSTOMER_MANAGEMENT.LAST_NAME': 'Last name',
  'CUSTOMER_MANAGEMENT.EMAIL': 'E-mail',
  'CUSTOMER_MANAGEMENT.EMAIL_PROBLEM': 'Enter a complete address',
  'CUSTOMER_MANAGEMENT.EMAIL_OF_LOGIN': 'For reports. {{login}} still signs in to the client app.',
  'CUSTOMER_MANAGEMENT.EMAIL_NOTED': 'Signs in to the client app. Reports go to {{email}}.',
  'CUSTOMER_MANAGEMENT.PHONE': 'Phone',
  'CUSTOMER_MANAGEMENT.MOBILE_PHONE': 'Mobile phone',
  'CUSTOMER_MANAGEMENT.CONTRACT': 'Contract',
  'CUSTOMER_MANAGEMENT.CUSTOMER_TAG': 'Customer tag',
  'CUSTOMER_MANAGEMENT.ADDRESS': 'Address',
  'CUSTOMER_MANAGEMENT.ADD_ADDRESS': 'Add an address',
  'CUSTOMER_MANAGEMENT.PICK_ADDRESS': 'Pick a Location',
  'CUSTOMER_MANAGEMENT.NOTE': 'Note',
  'CUSTOMER_MANAGEMENT.NOT_SAVED': 'The customer was not saved',

  'CUSTOMER_MANAGEMENT.SITE': 'Site',
  'CUSTOMER_MANAGEMENT.CHANGE': 'Change',
  'CUSTOMER_MANAGEMENT.CHANGE_WHAT': 'Change: {{what}}',
  'CUSTOMER_MANAGEMENT.TIMEZONE': 'Time zone',
  'CUSTOMER_MANAGEMENT.TIMEZONE.NOT_CHANGED': 'The time zone was not changed',
  'CUSTOMER_MANAGEMENT.STORE': 'Selling store',
  'CUSTOMER_MANAGEMENT.STORES': 'Available Stores',
  'CUSTOMER_MANAGEMENT.NO_STORE': 'Not chosen yet',
  'CUSTOMER_MANAGEMENT.NO_SUITABLE_STORE': 'There is no store to choose.',
  'CUSTOMER_MANAGEMENT.STORE_NOT_CHANGED': 'The selling store was not changed',
  'CUSTOMER_MANAGEMENT.KEEPER': 'Keeper',
  'CUSTOMER_MANAGEMENT.KEEPERS': 'Available Keepers',
  'CUSTOMER_MANAGEMENT.NO_KEEPER': 'No keeper',
  'CUSTOMER_MANAGEMENT.NO_SUITABLE_KEEPER': 'There is nobody who could look after the site.',
  'CUSTOMER_MANAGEMENT.KEEPER_NOT_CHANGED': 'The keeper was not changed',

  'CUSTOMER_MANAGEMENT.RESIDENTIAL_CLIENT_APP': 'Client app',
  'CUSTOMER_MANAGEMENT.CLIENT_APP.LABEL': 'Open to the customer',
  'CUSTOMER_MANAGEMENT.CLIENT_APP.IS_ON': '{{email}} sees the devices below and may act on them',
  'CUSTOMER_MANAGEMENT.CLIENT_APP.IS_OFF': '{{email}} would get an invitation',
  'CUSTOMER_MANAGEMENT.CLIENT_APP.NO_EMAIL': 'Save an e-mail address of the customer first',
  'CUSTOMER_MANAGEMENT.CLIENT_APP.NOT_CHANGED': 'The client app was not changed',
  'CUSTOMER_MANAGEMENT.CLIENT_APP.INVALID_EMAIL': 'Invalid email',
  'CUSTOMER_MANAGEMENT.CLIENT_APP.INVALID_EMAIL_HINT':
    'The email you provided cannot be used to enable this feature. Please use a different email address and try again.',
  'CUSTOMER_MANAGEMENT.TOGGLE_CLIENT_APP_POPUP.ENABLE_SUBTITLE':
    '{{customerAppEmail}} gets an e-mail that opens the client app.',
  'CUSTOMER_MANAGEMENT.TOGGLE_CLIENT_APP_POPUP.DISABLE_SUBTITLE':
    '{{customerAppEmail}} can no longer use the client app.',
  'CUSTOMER_MANAGEMENT.TOGGLE_CLIENT_APP_POPUP.OK_DISABLE': 'Disable',
  ENABLE: 'Enable',
  'CUSTOMER_MANAGEMENT.CLIENT_APP.NOT_CONFIRMED': '{{email}} has not confirmed yet',
  'CUSTOMER_MANAGEMENT.ACTIVATION.SEND_AGAIN': 'Send again',
  'CUSTOMER_MANAGEMENT.ACTIVATION.TITLE': 'Re-send activation email',
  'CUSTOMER_MANAGEMENT.ACTIVATION.QUESTION':
    'Are you sure you want to re-send an activation email to {{email}}?',
  'CUSTOMER_MANAGEMENT.ACTIVATION.SENDING': 'Sending...',
  'CUSTOMER_MANAGEMENT.ACTIVATION.SENT': 'Sent!',
  'CUSTOMER_MANAGEMENT.ACTIVATION.NOT_SENT': 'Unable to send activation email.',

  'CUSTOMER_MANAGEMENT.DEVICES': 'Devices in the client app',
  'CUSTOMER_MANAGEMENT.DEVICES.NAME': 'Device',
  'CUSTOMER_MANAGEMENT.DEVICES.VISIBLE': 'Visible',
  'CUSTOMER_MANAGEMENT.DEVICES.MAY_RESTART': 'May restart',
  'CUSTOMER_MANAGEMENT.DEVICES.RESTART': 'Restart',
  'CUSTOMER_MANAGEMENT.DEVICES.MAY_BLOCK': 'May block',
  'CUSTOMER_MANAGEMENT.DEVICES.BLOCK': 'Block',
  'CUSTOMER_MANAGEMENT.DEVICES.NOT_CHANGED': 'Unable to change the device option.',
} satisfies Dictionary;

export const translate = withTexts(customerTexts);
