import { Icons } from '@vd/base/constants/Icons';
import { useState } from 'react';
import { SlideUpSelect } from '../../components/SlideUpSelect';
import type { FieldControlProps } from '../FieldControlProps';
import { useFocusHandle } from '../useFocusHandle';
import { chosenCode, descriptionOf } from './choices';
import { PressableField } from './PressableField';

/** One option of a short list, which slides up from below. */
export function SlideUpDropdown({ ref, value, onValueChange, ...props }: FieldControlProps) {
  const { id, field, data = [] } = props;
  const [isOpen, setIsOpen] = useState(false);
  const code = chosenCode(value, field);
  const close = () => setIsOpen(false);
  useFocusHandle(ref);

  return (
    <>
      <PressableField
        {...props}
        icon={Icons.ChevronDown}
        value={descriptionOf(data, code)}
        onPress={() => setIsOpen(true)}
      />
      <SlideUpSelect
        id={`${id}-options`}
        title={field.label || field.placeHolderText || ''}
        data={data}
        value={code}
        isVisible={isOpen}
        onBackdropPress={close}
        onValueChange={(chosen) => {
          onValueChange(chosen);
          close();
        }}
      />
    </>
  );
}
