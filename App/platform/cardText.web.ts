/** The lines of a calendar or contact file; texts lose what has a meaning there. */
export function cardText(lines: [name: string, value: string][]): string {
  const quote = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');
  return lines.map(([name, value]) => `${name}:${quote(value)}\r\n`).join('');
}
