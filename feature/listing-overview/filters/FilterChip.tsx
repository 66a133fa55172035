/*
 * Shows one filter as a chip and offers its choices as radio buttons in a sheet. The current value
 * is read from the filters passed in, the texts from the configuration under the chip's name. A
 * choice closes the sheet and goes to onChange, or to onCustomRange if it is Custom; only the open
 * state is kept here.
 */
import { TitledSheet } from '@core/sheets/TitledSheet';
import { Chip } from '@tessel/chip';
import { Icon } from '@tessel/icon';
import { ChevronDownSmallOutline } from '@tessel/icons';
import { RadioGroup } from '@tessel/selection';
import { useState } from 'react';
import { DEFAULT_FILTERS, type ReportFilters, TimeframeCode } from '../data/reportFilters';
import { useLocalize } from '../useLocalize';
import { FILTER_MODAL_CONFIGS, type FilterConfig, type FilterName } from './filterConfigs';

interface Props {
  name: FilterName;
  filters: ReportFilters;
  onChange: (change: Partial<ReportFilters>) => void;
  /**
   * The caller has to ask for the dates and then set the timeframe itself, since the chip changes
   * nothing in this case.
   */
  onCustomRange: () => void;
}

/** In the colour of the chip's text. */
const ChipIcon = () => (
  <Icon
    icon={ChevronDownSmallOutline}
    color={Chip.useChip().active ? 'text/active/tertiary' : 'text/active/primary'}
    width={16}
    height={16}
  />
);

/** Says what is chosen, and opens the other choices. */
export function FilterChip({ name, filters, onChange, onCustomRange }: Props) {
  const { formatMessage } = useLocalize();
  const [isOpen, setOpen] = useState(false);
  const { titleKey, field, labels }: FilterConfig = FILTER_MODAL_CONFIGS[name];
  const current = filters[field];

  const choose = (value: string) => {
    setOpen(false);
    // Custom has no dates at this point and so is not passed on as a change. Another value goes
    // out under its own field, such as statusCode with 'PAST'.
    if (value === TimeframeCode.Custom) onCustomRange();
    else onChange({ [field]: value });
  };

  // The radio buttons follow the order of the labels table, and the one that matches the current
  // value is marked.
  return (
    <>
      <Chip active={current !== DEFAULT_FILTERS[field]} onPress={() => setOpen(true)}>
        <Chip.Text>{formatMessage({ id: labels[current] ?? titleKey })}</Chip.Text>
        <ChipIcon />
      </Chip>
      <TitledSheet
        isVisible={isOpen}
        title={formatMessage({ id: titleKey })}
        onDismiss={() => setOpen(false)}
      >
        <RadioGroup value={current} onValueChange={choose}>
          {Object.entries(labels).map(([value, label]) => (
            <RadioGroup.Radio key={value} value={value}>
              <RadioGroup.Radio.Label>{formatMessage({ id: label })}</RadioGroup.Radio.Label>
            </RadioGroup.Radio>
          ))}
        </RadioGroup>
      </TitledSheet>
    </>
  );
}
