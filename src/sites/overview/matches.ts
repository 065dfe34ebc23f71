/*
 * Builds the test for the search by handing the text and a fixed list of property paths to
 * filtersService.
 */
import { filtersService } from '@/platform/filtersService';

/** What people know a site by. */
const fields = [
  'displayName',
  'organization.name',
  'keeper.name',
  'ipAddress',
  'hwAddress',
  'installationInfo.customerId',
  'installationInfo.email',
];

export const matches = (text: string) =>
  filtersService.generateObjectMatchingFunction(text, fields);
