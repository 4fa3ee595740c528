/** A server's answer without the `null` items in its lists. The fields named in `kept` stay as they came. */
export function withoutNullItems<Answer>(answer: Answer, kept: readonly string[] = []): Answer {
  const clean = (part: unknown): unknown => {
    if (Array.isArray(part)) return part.filter((item) => item !== null).map(clean);
    if (typeof part !== 'object' || part === null) return part;
    const entries = Object.entries(part);
    return Object.fromEntries(entries.map(([name, inner]) => [name, kept.includes(name) ? inner : clean(inner)]));
  };
  return clean(answer) as Answer;
}
