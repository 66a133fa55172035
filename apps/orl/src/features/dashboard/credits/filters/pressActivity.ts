const all = 0;

/** The chosen activities after a press. "All" never stands beside others, nor is nothing chosen. */
export function pressActivity(codes: number[], code: number) {
  if (code === all) return [all];
  const others = codes.filter((chosen) => chosen !== all && chosen !== code);
  const next = codes.includes(code) ? others : [...others, code];
  return next.length > 0 ? next : [all];
}
