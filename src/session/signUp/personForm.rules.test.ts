/*
 * Checks both directions of the person form: what is sent for a choice, and what a marketplace's
 * data puts into the fields.
 */
import { expect, test } from 'vitest';
import { emptyPerson, toPersonForm, toSignupData } from './personForm';

/**
 * Company and industry are filled for each case, so the exact comparison also proves that they are
 * left out where they don't belong. The blanks around the name show that it is trimmed.
 */
const person = { ...emptyPerson, firstName: ' Lena ', company: 'Novak', industryOther: 'Boats' };

test.each([
  ['DIRECT', { go_to_market: 'DIRECT', primary_industry: 'Internal IT', company_name: 'Novak' }],
  ['PERSONAL_USE', { go_to_market: 'PERSONAL', primary_industry: 'My own home' }],
  [
    'INTEGRATOR_SECURITY',
    {
      go_to_market: 'CHANNEL',
      primary_industry: 'Integrator for security',
      company_name: 'Novak',
    },
  ],
  [
    'OTHER',
    {
      go_to_market: 'CHANNEL',
      primary_industry: 'Something else',
      primary_industry_custom: 'Boats',
      company_name: 'Novak',
    },
  ],
] as const)('whoever chooses %s', (lookedAfter, told) => {
  expect(toSignupData({ ...person, lookedAfter })).toEqual({
    first_name: 'Lena',
    last_name: '',
    phone_number: '',
    onboarding_specialist: false,
    ...told,
  });
});

// A null last name has to become an empty string, because the form edits strings.
test('what a marketplace has told stands in the form', () => {
  expect(toPersonForm({ first_name: 'Noah', last_name: null, phone: '+49 40' })).toMatchObject({
    firstName: 'Noah',
    lastName: '',
    phoneNumber: '+49 40',
  });
});
