const wholeGroup = /All (\d+)-[Bb]eds?/;
const countOf = {
  bed: /(\d{1,3})(?:-| )[Bb]ed/,
  bath: /(\d{1,3})(?:-| )[Bb]ath/,
};

/** The rooms that a selection of unit types means, and the item that says so. */
export function getBedBathValues(selection: readonly string[]) {
  const [first = ''] = selection;
  const values = { bed: first.trim() && !Number.isNaN(Number(first)) ? first : '', bath: '' };
  let processedItem = '';

  const group = selection.find((item) => item.includes('All') && /-[Bb]ed/.test(item));
  if (group) return { bed: wholeGroup.exec(group)?.[1] ?? '', bath: '', processedItem: group };

  for (const item of selection) {
    for (const room of ['bed', 'bath'] as const) {
      const count = countOf[room].exec(item)?.[1];
      if (!count) continue;
      values[room] = count;
      processedItem = item;
    }
  }
  return { ...values, processedItem };
}
