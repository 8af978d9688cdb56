const KEPT = 60_000;

/** Hands a file, or the address of one, to the browser, which saves or shows it. */
export function handOver(name: string, content: Blob | string): void {
  const link = document.createElement('a');
  link.href = typeof content === 'string' ? content : URL.createObjectURL(content);
  link.download = name;
  link.target = '_blank';
  link.rel = 'noopener';
  link.click();
  // The browser takes a while to fetch it.
  if (typeof content !== 'string') setTimeout(() => URL.revokeObjectURL(link.href), KEPT);
}
