import { settings } from '@/platform/settings';

const ownNames: Record<string, string> = {
  SIGNUP_PROCESS_FIRST_STEP: 'Signup Process - First Step Landing',
  SIGNUP_PROCESS_BACK_TO_FIRST_STEP: 'Signup Process - Back to the First Step',
  SIGNUP_PROCESS_SECOND_STEP: 'Signup Process - Second Step Landing',
  SIGNUP_PROCESS_MARKETPLACE_ACTIVATION_LANDING: 'Signup Process - Marketplace Activation Landing',
  SIGNUP_PROCESS_MARKETPLACE_ACTIVATE_USER: 'Signup Process - Marketplace Activate User',
  SIGNUP_PROCESS_MARKETPLACE_USER_ACTIVATION_FAILED:
    'Signup Process - Marketplace User Activation Failed',
  SIGNUP_PROCESS_NEW_USER_CREATED: 'Signup Process - New User created',
  SIGNUP_PROCESS_NEW_USER_CREATION_FAILED: 'Signup Process - New User creation failed',
  USER_LOGGED_IN: 'User logged in',
  DEVICE_PERSONAL_ALERT_DEACTIVATE_ALERTS: 'Device - Personal Alerts - Deactivate Alerts',
  DEVICE_PERSONAL_ALERT_ACTIVATE_STANDARD_PROFILE:
    'Device - Personal Alerts - Activate Standard Profile',
  DEVICE_PERSONAL_ALERT_ACTIVATE_CUSTOM_PROFILE:
    'Device - Personal Alerts - Activate Custom Profile',
  NETWORK_PERFORMANCE_MANUAL_SPEED_TEST: 'Network Performance - Manual Speed Test',
  ZENDESK_CONTACT_SUPPORT: 'Contact Support',
  NOTIFICATION_PUSH_OPEN: 'Notification - Push open',
  SEARCH_FOCUS: 'Focus on Search',
  CLICK_ON_CONTACT_US: 'Click on Contact us',
  WELCOME_EMAIL_PREFIX: 'Welcome Email - ',
  ACCOUNT_TAB_2FA_LANDING: 'Account - Tab Two-Factor Authentication Landing',
};

/**
 * The name of an event for the analytics service. Callers give its key, also with more behind it, such as
 * another key; what neither this table nor the deployment knows is sent as it is.
 */
export const eventName = (event: string): string =>
  event
    .split(' - ')
    .map((part) =>
      part.replace(/^[A-Z\d_]+/, (key) => ownNames[key] ?? settings.MIXPANEL[key] ?? key),
    )
    .join(' - ');
