import { featureStore } from '@vd/domain/featureStore';
import { MRT_LINES, type MRTLine } from './MRT_LINES';

/** The railway lines in the language of the app, and their stations by code. */
export class MRTDataService {
  readonly stations;
  /** The names of the stations by their ids. */
  readonly linesNamesMap: ReadonlyMap<string, string>;

  constructor(readonly data: readonly MRTLine[]) {
    this.stations = data.flatMap((line) => line.stations);
    this.linesNamesMap = new Map(this.stations.map(({ id, name }) => [id, name]));
  }

  /** The stations that bear these codes, each once. A station has a code for each of its lines. */
  formatCodesToNamesAndIds(codes: readonly string[]) {
    const ids = new Set<string>();
    for (const code of codes) {
      const id = [...this.linesNamesMap.keys()].find((known) => known.split('/').includes(code));
      if (id) ids.add(id);
    }
    return { ids: [...ids], names: [...ids].map((id) => this.linesNamesMap.get(id) ?? '') };
  }

  /** It knows nothing of the agent. */
  clear() {}
}

export const mrtDataServiceOf = featureStore(
  ({ appState }) => new MRTDataService(MRT_LINES[appState.locale] ?? []),
);
