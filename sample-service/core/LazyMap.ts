/** A map whose entries are made when somebody asks for them; for what every site or user has. */
export class LazyMap<Key, Value> extends Map<Key, Value> {
  constructor(private readonly make: (key: Key) => Value) {
    super();
  }

  override get(key: Key): Value {
    if (!this.has(key)) this.set(key, this.make(key));
    return super.get(key) as Value;
  }
}
