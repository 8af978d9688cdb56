/**
 * The content of a file that came as base64 text, whose lines the back end may break; nothing for anything else, like
 * an answer of `null`, which also comes as text.
 */
export function readBase64(data: unknown): string | undefined {
  const content = typeof data === 'string' ? data.replace(/\s/g, '') : '';
  return content !== 'null' && /^[A-Za-z\d+/]+=*$/.test(content) ? content : undefined;
}
