/** Why a device could not be read, and what helps. */
export const ERROR_CODES = {
  WRONG_CREDENTIALS: {
    description: 'The device refused the user name or the password',
    resolution: 'Check the credentials and unlock the device again',
  },
  TWO_FACTOR_AUTHENTICATION_ERROR: {
    description: 'The device asks for a second factor',
    resolution: 'Give the service an account of its own without a second factor',
  },
  NO_CONTROLLED_DEVICES: {
    description: 'The controller has no devices',
    resolution: 'Add devices to the controller',
  },
  CONNECTION_REFUSED: {
    description: 'The device refused the connection',
    resolution: 'Switch on remote management on the device',
  },
  TIMEOUT: {
    description: 'The device did not answer in time',
    resolution: 'Check that the device is online and try again',
  },
};
