/** What a trigger compares a sensor's value with; triggers name a function by its place here. */
export const SENSOR_FUNCTIONS = [
  { name: 'Equal to', operands: 1 },
  { name: 'Different from', operands: 1 },
  { name: 'Greater than', operands: 1 },
  { name: 'Less than', operands: 1 },
  { name: 'Between', operands: 2 },
  { name: 'Contains', operands: 1 },
  { name: 'Changed', operands: 0 },
];
