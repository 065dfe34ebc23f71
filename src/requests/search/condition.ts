/** What the service's searches compare a field with. Without an operation it equals one of the values. */
export interface Condition {
  field: string;
  values?: (string | number)[];
  operation?: 'IS_NULL' | 'GREATER_THAN' | 'NOT_GREATER_THAN' | 'MATCH';
}
