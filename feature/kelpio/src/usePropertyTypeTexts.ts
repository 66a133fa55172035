import { formatConjunction, toTitleCase } from './formatting';
import { useTexts } from './useTexts';
import { SalesMyPropertyTypeEnum, toPropertyTypeEnum } from './vocabulary/propertyTypes';

const known: string[] = Object.values(SalesMyPropertyTypeEnum);

/** Types as the service spells them, in one text. */
export function usePropertyTypeTexts(types?: readonly string[] | null) {
  const t = useTexts();
  const texts = (types ?? []).map((type) => {
    const value = toPropertyTypeEnum(type);
    return known.includes(value) ? t(`enums.propertyType.${value}`) : toTitleCase(type);
  });
  return formatConjunction(texts);
}
