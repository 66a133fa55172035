import type { DeviceMediaAsset, MediaSections } from './DeviceMediaAsset';

const COLUMNS = 3;

/** Adds media to the rows of their sections. One that is there already is not added again. */
export function formatMediaBySection(
  assets: readonly DeviceMediaAsset[],
  sections: MediaSections = new Map(),
): MediaSections {
  const added = new Map(sections);
  for (const asset of assets) {
    const title = asset.section?.title ?? '';
    const rows = added.get(title) ?? [];
    if (rows.some((row) => row.some(({ id }) => id === asset.id))) continue;
    const last = rows.at(-1);
    added.set(
      title,
      last && last.length < COLUMNS ? [...rows.slice(0, -1), [...last, asset]] : [...rows, [asset]],
    );
  }
  return added;
}

export const getSectionMediaAmount = (sections: MediaSections) =>
  [...sections.values()].flat(2).length;
