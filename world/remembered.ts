/**
 * Works an answer out once for each key. Every record is made anew each second, so what follows from the
 * tables alone is worth keeping; the keys must be few.
 */
export function remembered<Key, Answer>(work: (key: Key) => Answer): (key: Key) => Answer {
  const answers = new Map<Key, Answer>();
  return (key) => {
    if (!answers.has(key)) answers.set(key, work(key));
    return answers.get(key)!;
  };
}
