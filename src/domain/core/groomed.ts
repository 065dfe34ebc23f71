type CamelCase<Key> = Key extends `${infer First}_${infer Rest}`
  ? `${First}${Capitalize<CamelCase<Rest> & string>}`
  : Key;

/** What `groomDto` makes of a record of the service. */
export type Groomed<T> = T extends readonly (infer Item)[]
  ? Groomed<Item>[]
  : T extends object
    ? { [Key in keyof T as CamelCase<Key> & PropertyKey]: Groomed<T[Key]> }
    : T;
