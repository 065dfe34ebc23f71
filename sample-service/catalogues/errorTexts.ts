/** Why a device could not be read, by error code. */
export const ERROR_TEXTS = {
  WRONG_CREDENTIALS: 'The device refused the user name or the password',
  TWO_FACTOR_AUTHENTICATION_ERROR: 'The device asks for a second factor',
  NO_CONTROLLED_DEVICES: 'The controller has no devices',
  CONNECTION_REFUSED: 'The device refused the connection',
  TIMEOUT: 'The device did not answer in time',
};
