/**
 * Names come from replies and web pages too: one names a file in the app's folder, and nothing
 * outside it.
 */
export function fileName(name: string) {
  const safe = name.replace(/[/\\\0]/g, '-').trim();
  return /^\.*$/.test(safe) ? 'file' : safe;
}
