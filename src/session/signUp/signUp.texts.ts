/*
 * Keeps the words of the sign-up screens in one object and makes the function that looks them up.
 * The keys also join the shared Texts interface, so that code elsewhere can name them by type.
 * Most entries are only shown, but some are sent to the service as data.
 */
import { withTexts } from '@/platform/texts';

/**
 * Derived from the object, so a new entry below needs no second declaration.
 */
type SignUpTexts = typeof signUpTexts;
/**
 * Merges with the interface of that module instead of replacing it; the texts of other features
 * stay in it.
 */
declare module '@/platform/texts' {
  interface Texts extends SignUpTexts {}
}

/**
 * Names in double braces are filled from the second argument of translate: a step of 2 makes "2 of
 * 2". Take care with DIRECT_BACKEND, GO_TO_MARKETS.PERSONAL and the INDUSTRIES entries: marketOf
 * sends their words as the primary industry, so a new wording changes what the service receives,
 * and the expectations in personForm.rules.test.ts with it. The INDUSTRIES keys must also match
 * the list in lookedAfter.ts, which builds them from its names.
 */
export const signUpTexts = {
  'SIGNUP.ACCOUNT': 'Create your account',
  'SIGNUP.PERSON': 'About you',
  'SIGNUP.STEP': '{{step}} of 2',
  'SIGNUP.EMAIL': 'E-mail',
  'SIGNUP.EMAIL_TAKEN': 'This address has an account already. Sign in instead',
  'SIGNUP.EMAIL_WRONG': 'Enter a complete e-mail address',
  'SIGNUP.COUNTRY': 'Country',
  'SIGNUP.COUNTRY_MISSING': 'Choose the country where you work',
  'SIGNUP.ACCEPT': 'I accept the',
  'SIGNUP.TC': 'terms and conditions',
  'SIGNUP.PP': 'privacy policy',
  'SIGNUP.ACCEPT_MISSING': 'Without it there is no account',
  'SIGNUP.CONTINUE': 'Continue',
  'SIGNUP.BACK': 'Back',
  'SIGNUP.CREATE': 'Create account',
  'SIGNUP.HAVE_ACCOUNT': 'Have an account?',
  'SIGNUP.SIGN_IN': 'Sign in',
  'SIGNUP.NOT_CREATED': 'The account could not be created',
  'SIGNUP.FIRST_NAME': 'First name',
  'SIGNUP.LAST_NAME': 'Last name',
  'SIGNUP.PHONE': 'Phone',
  'SIGNUP.PHONE_MISSING': 'Enter a number, so that a specialist can call',
  'SIGNUP.COMPANY': 'Company',
  'SIGNUP.SPECIALIST': 'A specialist may call me and help with the first site',
  'SIGNUP.GO_TO_MARKET_POPUP_TITLE': 'Whose networks do you look after?',
  'SIGNUP.CHOOSE': 'Choose',
  'SIGNUP.CHOOSE_ONE': 'Choose one of them',
  'SIGNUP.INDUSTRY_OTHER': 'What does your company do?',
  'SIGNUP.GO_TO_MARKETS.DIRECT': 'Those of my own company',
  'SIGNUP.GO_TO_MARKETS.DIRECT_EXAMPLES': 'Offices, shops, schools, hotels',
  'SIGNUP.GO_TO_MARKETS.DIRECT_BACKEND': 'Internal IT',
  'SIGNUP.GO_TO_MARKETS.CHANNEL': 'Those of my customers',
  'SIGNUP.GO_TO_MARKETS.CHANNEL_EXAMPLES': 'You look after them as a provider or an integrator',
  'SIGNUP.GO_TO_MARKETS.PERSONAL': 'My own home',
  'SIGNUP.GO_TO_MARKETS.INDUSTRIES.MANAGED_SERVICE_PROVIDER': 'Managed service provider',
  'SIGNUP.GO_TO_MARKETS.INDUSTRIES.INTEGRATOR_COMMERCIAL': 'Integrator for companies',
  'SIGNUP.GO_TO_MARKETS.INDUSTRIES.INTEGRATOR_RESIDENTIAL': 'Integrator for homes',
  'SIGNUP.GO_TO_MARKETS.INDUSTRIES.INTEGRATOR_SECURITY': 'Integrator for security',
  'SIGNUP.GO_TO_MARKETS.INDUSTRIES.OTHER': 'Something else',
  'SIGNUP.CREATING_ACCOUNT_LOADER_MESSAGE': 'Creating your account',
  'SIGNUP.AUTHENTICATION_LOADER_MESSAGE': 'Signing you in',
  'SIGNUP.READY.TITLE': 'Your account is ready',
  'SIGNUP.READY.TEXT': 'Signing you in takes longer than usual. Sign in yourself in a moment.',
  'SIGNUP.READY.OTHER_EDITION':
    "But it is not for this application, so you can't sign in with it here.",
  'SIGNUP.MARKETPLACE.TITLE': 'Complete your account',
  'SIGNUP.MARKETPLACE.INVALID_URL_POPUP.TITLE': 'This link is no longer valid',
  'SIGNUP.MARKETPLACE.INVALID_URL_POPUP.SUBTITLE':
    'It may have been used already. Write to {{supportMail}} if you need a new one.',
  'SIGNUP.MARKETPLACE.ACTIVATE': 'Activate account',
  'SIGNUP.MARKETPLACE.NOT_ACTIVATED': 'The account could not be activated',
};

/**
 * Import this one for the texts above; the screens and helpers of the sign-up share it.
 */
export const translate = withTexts(signUpTexts);
