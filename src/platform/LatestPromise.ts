/** One kind of question, of which only the latest counts. */
class StaticUid {
  static #last = 0;
  readonly id = ++StaticUid.#last;
}

const ERR_DISCARDED = new Error('Discarded');
const NEEDS_PROMISE = 'LatestPromise.wrap needs a promise as first argument';
const NEEDS_UID =
  'LatestPromise.wrap needs a StaticUid as second argument. Generate one using LatestPromise.getStaticUid';

let wraps = 0;
const latest = new Map<StaticUid, number>();

/** For callers without a lifetime: the answer to a question that was asked again meanwhile is discarded. */
export const LatestPromise = {
  ERR_DISCARDED,

  /** Taken once for each kind of question. */
  getStaticUid: (): StaticUid => new StaticUid(),

  wrap<Answer>(promise: PromiseLike<Answer>, uid: StaticUid): Promise<Answer> {
    if (typeof promise?.then !== 'function') throw new Error(NEEDS_PROMISE);
    if (!(uid instanceof StaticUid)) throw new Error(NEEDS_UID);
    const wrap = ++wraps;
    latest.set(uid, wrap);
    const check = () => {
      if (latest.get(uid) !== wrap) throw ERR_DISCARDED;
    };
    return Promise.resolve(promise).finally(check);
  },
};
