import type { ReferenceDataItem } from '@vd/domain/reference-data/ReferenceDataItem';
import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { FieldAttributes } from '../fields/FieldRecord';
import type { FieldEntry } from '../rules/RulesConfiguration';

export interface FieldControlHandle {
  focus(): void;
}

/** What every control of a field is given. It changes its field through `onValueChange` alone. */
export interface FieldControlProps {
  id?: string;
  /** Of the text beneath the control. */
  errorFieldID?: string;
  field: FieldEntry;
  value?: unknown;
  data?: readonly ReferenceDataItem[];
  attributes?: FieldAttributes;
  error?: string;
  isEditable?: boolean;
  onValueChange: (value: unknown) => void;
  onStartEditing?: () => void;
  onBlur?: () => void;
  /** The key of the keyboard that leads on to the next field. */
  onSubmitEditing?: () => void;
  infoText?: string;
  showTitle?: boolean;
  withBottomMargin?: boolean;
  inputStyle?: StyleProp<TextStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  /** The fields of a group. */
  children?: ReactNode;
  ref?: Ref<FieldControlHandle>;
}
