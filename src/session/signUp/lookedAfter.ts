/*
 * Holds the choices for whose networks somebody looks after, and translates each into an option, a
 * hint and the pair of values that the service expects. The list of industries feeds both the type
 * and the options.
 */
import type { SelectGroup } from '@/kit/select/option';
import type { TextKey } from '@/platform/texts';
import type { SignupData } from '@/requests/account/signupService';
import { translate } from './signUp.texts';

/**
 * The const assertion keeps the literal names, from which LookedAfter and the text keys are built.
 * A new entry therefore needs a text under the same name.
 */
const INDUSTRIES = [
  'MANAGED_SERVICE_PROVIDER',
  'INTEGRATOR_COMMERCIAL',
  'INTEGRATOR_RESIDENTIAL',
  'INTEGRATOR_SECURITY',
  'OTHER',
] as const;

/** Whose networks somebody looks after; those of customers by the trade. */
export type LookedAfter = '' | 'DIRECT' | 'PERSONAL_USE' | (typeof INDUSTRIES)[number];

const industryKey = (industry: (typeof INDUSTRIES)[number]): TextKey =>
  `SIGNUP.GO_TO_MARKETS.INDUSTRIES.${industry}`;

export const lookedAfterOptions = (): SelectGroup[] => [
  {
    key: 'own',
    items: [
      { value: 'DIRECT', title: translate('SIGNUP.GO_TO_MARKETS.DIRECT') },
      { value: 'PERSONAL_USE', title: translate('SIGNUP.GO_TO_MARKETS.PERSONAL') },
    ],
  },
  {
    title: translate('SIGNUP.GO_TO_MARKETS.CHANNEL'),
    items: INDUSTRIES.map((industry) => ({
      value: industry,
      title: translate(industryKey(industry)),
    })),
  },
];

/** Tells whether it was the right choice. */
export function examplesOf(choice: LookedAfter): string | undefined {
  // Neither an open choice nor the own home has examples; each industry shares the hint for
  // customers.
  if (choice === '' || choice === 'PERSONAL_USE') return undefined;
  return choice === 'DIRECT'
    ? translate('SIGNUP.GO_TO_MARKETS.DIRECT_EXAMPLES')
    : translate('SIGNUP.GO_TO_MARKETS.CHANNEL_EXAMPLES');
}

/** The service wants the industry in words. */
export function marketOf(
  choice: Exclude<LookedAfter, ''>,
): Pick<SignupData, 'go_to_market' | 'primary_industry'> {
  switch (choice) {
    case 'DIRECT':
      return {
        go_to_market: 'DIRECT',
        primary_industry: translate('SIGNUP.GO_TO_MARKETS.DIRECT_BACKEND'),
      };
    case 'PERSONAL_USE':
      return {
        go_to_market: 'PERSONAL',
        primary_industry: translate('SIGNUP.GO_TO_MARKETS.PERSONAL'),
      };
    default:
      // With the two cases above gone, only industries remain for the key. OTHER, for instance,
      // gives CHANNEL and "Something else".
      return { go_to_market: 'CHANNEL', primary_industry: translate(industryKey(choice)) };
  }
}
