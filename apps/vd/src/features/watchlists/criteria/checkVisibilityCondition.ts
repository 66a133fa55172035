import type { SearchParams } from '@vd/domain/watchlists/SearchParams';

export interface Clause {
  /** The name of a parameter of the criteria. */
  leftOperand: string;
  /** In a text, "contains" finds single characters alone. */
  operation: 'contains' | 'equals' | 'not_null';
  rightOperand?: string;
  isVisible: boolean;
}

type Value = SearchParams[string];

const operations: Record<Clause['operation'], (value: Value, operand?: string) => boolean> = {
  contains: (value, operand = '') => {
    if (value === undefined || value === null) return false;
    return (typeof value === 'object' ? value : [...String(value)]).includes(operand);
  },
  equals: (value, operand) => (value === undefined ? undefined : String(value)) === operand,
  not_null: (value) => value !== undefined && value !== null,
};

/** The first clause that matches decides whether a field shows. */
export function checkVisibilityCondition(
  params: SearchParams,
  clauses: readonly Clause[],
  isVisible: boolean,
) {
  const decisive = clauses.find(({ leftOperand, operation, rightOperand }) =>
    operations[operation](params[leftOperand], rightOperand),
  );
  return decisive?.isVisible ?? isVisible;
}
