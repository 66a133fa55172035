import { BottomModalView } from '@vd/kit/bottom-modal';
import type { UnitType } from '../past-transactions';
import { ModalVariant } from '../store/transactionCodes';
import { CheckList } from './CheckList';
import { RadioList } from './RadioList';
import { TickList } from './TickList';

/** What is offered, and what is told of a choice. */
export type ListChoice =
  | {
      variant: typeof ModalVariant.Check;
      data: readonly UnitType[];
      selectedValues: readonly string[];
      onSelect: (chosen: string[]) => void;
    }
  | {
      variant: typeof ModalVariant.Radio;
      data: readonly string[];
      selectedValue?: string;
      onSelect: (chosen: string) => void;
    }
  | {
      variant: typeof ModalVariant.Tick;
      data: readonly UnitType[];
      selectedValue?: string;
      onSelect: (chosen: string) => void;
    };

interface ListModalProps {
  title: string;
  isVisible: boolean;
  setVisible: (isVisible: boolean) => void;
  choice: ListChoice;
}

function List({ choice }: Pick<ListModalProps, 'choice'>) {
  switch (choice.variant) {
    case ModalVariant.Check:
      return <CheckList {...choice} />;
    case ModalVariant.Radio:
      return <RadioList {...choice} />;
    default:
      return <TickList {...choice} />;
  }
}

/** A sheet with something to choose from. It stays open until it is closed. */
export function ListModal({ title, isVisible, setVisible, choice }: ListModalProps) {
  const close = () => setVisible(false);
  return (
    <BottomModalView title={title} isVisible={isVisible} onClosePress={close} onDismiss={close}>
      <List choice={choice} />
    </BottomModalView>
  );
}
