/** The service's codes for the types of a variable's values. */
export const valueTypesToNumbers = { STRING: 1, NUMBER: 2, ENUM: 3 } as const;
