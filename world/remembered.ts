/**
 * Returns a function that calls `work` only once for each key. That saves time for everything that follows from the tables alone,
 * because records are made again every second. There must be few keys, because the answers are kept for ever.
 */
export function remembered<Key, Answer>(work: (key: Key) => Answer): (key: Key) => Answer {
  const answers = new Map<Key, Answer>();
  return (key) => {
    if (!answers.has(key)) answers.set(key, work(key));
    return answers.get(key)!;
  };
}
