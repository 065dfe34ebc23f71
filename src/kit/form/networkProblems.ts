import { isHost, isIpAddress, isPort, isSubnetMask } from '@/platform/networkAddress';
import type { TextKey } from '@/platform/texts';
import { translate } from './networkProblems.texts';

const unless = (isRight: (text: string) => boolean, problem: TextKey) => (text: string) => {
  const typed = text.trim();
  return typed === '' || isRight(typed) ? undefined : translate(problem);
};

/** What is wrong with what people type, in words, for the `problem` of a field. Empty is none. */
export const ipAddressProblem = unless(isIpAddress, 'KIT.WRONG_IP_ADDRESS');
export const hostProblem = unless(isHost, 'KIT.WRONG_HOST');
export const portProblem = unless(isPort, 'KIT.WRONG_PORT');
export const subnetMaskProblem = unless(isSubnetMask, 'KIT.WRONG_SUBNET_MASK');
