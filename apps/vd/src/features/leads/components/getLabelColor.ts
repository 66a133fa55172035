/** The badge colours of a label by its colour family: the strong one, and the light one. */
const colors = {
  red: { primary: 'red', secondary: 'lightRed' },
  green: { primary: 'green', secondary: 'lightGreen' },
  orange: { primary: 'orange', secondary: 'lightOrange' },
  grey: { primary: 'neutral', secondary: 'lightNeutral' },
} as const;

export type LabelColor = keyof typeof colors;
export type LabelKind = keyof (typeof colors)[LabelColor];

/** Labels come from the service; one of an unknown colour or kind is grey, or strong. */
export function getLabelColor(kind: LabelKind, color: LabelColor) {
  const family = colors[color] ?? colors.grey;
  return family[kind] ?? family.primary;
}
