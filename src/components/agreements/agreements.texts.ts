/*
 * Holds the English texts about agreements and adds their keys to the application's text type.
 */
import { withTexts } from '@/platform/texts';

type AgreementTexts = typeof agreementTexts;
declare module '@/platform/texts' {
  interface Texts extends AgreementTexts {}
}

/**
 * The dialog titles are looked up as AGREEMENT.TYPE or AGREEMENT.CHANGED.TYPE with TC or PP in
 * place of TYPE, so a search for the full key won't find that use. {{version}} is filled in by the
 * caller.
 */
export const agreementTexts = {
  'AGREEMENT.TC': 'Terms and conditions',
  'AGREEMENT.PP': 'Privacy policy',
  'AGREEMENT.CHANGED.TC': 'The terms and conditions have changed',
  'AGREEMENT.CHANGED.PP': 'The privacy policy has changed',
  'AGREEMENT.CHANGED.TEXT': 'Read the new text and accept it to go on',
  'AGREEMENT.VERSION': 'Version {{version}}',
  'AGREEMENT.ACCEPT': 'Accept',
  'AGREEMENT.REFUSE': 'Refuse',
  'AGREEMENT.REFUSING': 'Refusing signs you out',
  'AGREEMENT.LOADING': 'Loading',
  'AGREEMENT.PRINT': 'Print',
  'AGREEMENT.MISSING.TITLE': "The text can't be shown",
  'AGREEMENT.MISSING.TEXT': 'The service did not send it. Please try again in a moment.',
};

export const translate = withTexts(agreementTexts);
