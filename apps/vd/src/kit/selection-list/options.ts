export interface Option {
  code: string;
  description: string;
}

/** The code of the option that stands for an empty field. */
export const DEFAULT_PARENT_CODE = '-1';

/** Makes the option with this label the default one, and adds it in front if there is none. */
export function addDefaultValue(optionList: readonly Option[], value: string) {
  const option = optionList.find(({ description }) => description === value);
  if (!option) return [{ code: DEFAULT_PARENT_CODE, description: value }, ...optionList];
  option.code = DEFAULT_PARENT_CODE;
  return optionList;
}

/** What a field keeps of a choice: nothing for the default option. */
export const processRangeValue = <Code>(code: Code) =>
  code === DEFAULT_PARENT_CODE ? undefined : code;

/** Marks the option with this code. */
export const extractOptionData = (
  options: readonly Option[] | undefined,
  selectedOptions: string,
) => options?.map((option) => ({ ...option, selected: option.code === selectedOptions }));

export const keyExtractor = ({ description }: Option, index: number) => `${index}-${description}`;
