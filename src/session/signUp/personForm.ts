/*
 * Describes the person as the form edits them and converts in both directions: from a
 * marketplace's data into the form, and from the form into the request. Inside the form a missing
 * text is an empty string, never null.
 */
import type { SignupData } from '@/requests/account/signupService';
import { type LookedAfter, marketOf } from './lookedAfter';

/** What a new account tells about the person, as the form edits it. */
export interface PersonForm {
  firstName: string;
  lastName: string;
  phoneNumber: string;
  lookedAfter: LookedAfter;
  industryOther: string;
  company: string;
  wantsSpecialist: boolean;
}

export const emptyPerson: PersonForm = {
  firstName: '',
  lastName: '',
  phoneNumber: '',
  lookedAfter: '',
  industryOther: '',
  company: '',
  wantsSpecialist: false,
};

/** What a marketplace has told already. */
export interface PreparedData {
  first_name?: string | null;
  last_name?: string | null;
  phone?: string | null;
  company_name?: string | null;
  onboarding_specialist?: boolean | null;
}

/**
 * Null and absent fields both end as empty strings. The choice of networks stays open, since the
 * prepared data has no field for it.
 */
export const toPersonForm = (data: PreparedData): PersonForm => ({
  ...emptyPerson,
  firstName: data.first_name ?? '',
  lastName: data.last_name ?? '',
  phoneNumber: data.phone ?? '',
  company: data.company_name ?? '',
  wantsSpecialist: Boolean(data.onboarding_specialist),
});

/**
 * Spreading an empty string or false adds no keys. An open choice thus sends no market but still a
 * company name, while OTHER sends market, custom industry and company.
 */
export const toSignupData = ({ lookedAfter, ...form }: PersonForm): SignupData => ({
  first_name: form.firstName.trim(),
  last_name: form.lastName.trim(),
  phone_number: form.phoneNumber.trim(),
  onboarding_specialist: form.wantsSpecialist,
  ...(lookedAfter && marketOf(lookedAfter)),
  ...(lookedAfter === 'OTHER' && { primary_industry_custom: form.industryOther.trim() }),
  // Who looks after their own home has no company.
  ...(lookedAfter !== 'PERSONAL_USE' && { company_name: form.company.trim() }),
});
