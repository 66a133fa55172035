import { transformLeaseTermTitle } from '@core/i18n';
import type { ReferenceDataEntity } from '@core/local-database';

/** Some codes count years: from three on they are one option. For `flatMap`. */
export function withoutLongTerms(entry: ReferenceDataEntity) {
  const years = Number(/\d+/.exec(entry.code)?.[0] ?? 0);
  if (years > 3) return [];
  return years === 3 ? { ...entry, description: transformLeaseTermTitle(years) } : entry;
}
