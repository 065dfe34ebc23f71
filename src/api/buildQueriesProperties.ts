/** A text is selected as it stands; a record is selected field by field under its name. */
interface QueryProperties {
  [name: string]: string | QueryProperties;
}

/** The selection of a GraphQL query, for screens whose columns decide what they ask for. */
export const buildQueriesProperties = (properties: QueryProperties): string =>
  Object.entries(properties)
    .map(([name, value]) =>
      typeof value === 'string' ? `${value} ` : `${name}{${buildQueriesProperties(value)}} `,
    )
    .join('');
