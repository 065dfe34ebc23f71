const NUMBER = '(25[0-5]|2[0-4]\\d|1\\d\\d|[1-9]?\\d)';
const IP_ADDRESS = new RegExp(`^${NUMBER}(\\.${NUMBER}){3}$`);
const IPV6_ADDRESS = /^[\da-f]{0,4}(:[\da-f]{0,4}){2,7}$/i;
const HOST_NAME = /^([a-z][\w-]*|([a-z\d][\w-]*\.)+([a-z]{1,13}|xn--[a-z\d]{1,30}))$/i;

/** Four numbers without leading zeros, which some systems read as octal. */
export const isIpAddress = (text: string): boolean => IP_ADDRESS.test(text);

/** It exists only inside a network, many times over. */
export const isPrivateAddress = (text: string): boolean =>
  isIpAddress(text) && /^(10|192\.168|172\.(1[6-9]|2\d|3[01])|169\.254)\./.test(text);

export const isIpv6Address = (text: string): boolean => IPV6_ADDRESS.test(text);

/** Devices that people have entered have other texts in its place. */
export const isMacAddress = (text: string): boolean =>
  /^([\da-f]{2}[:-]){5}[\da-f]{2}$/i.test(text);

/** An address or a name, without scheme and port. */
export const isHost = (text: string): boolean => isIpAddress(text) || HOST_NAME.test(text);

export const isPort = (text: string): boolean =>
  /^[1-9]\d{0,4}$/.test(text) && Number(text) <= 65_535;

/** Dotted, and without a gap: after the first bit that is off all are off. */
export const isSubnetMask = (text: string): boolean =>
  isIpAddress(text) &&
  /^1*0*$/.test(
    text
      .split('.')
      .map((part) => Number(part).toString(2).padStart(8, '0'))
      .join(''),
  );
