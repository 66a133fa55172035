import { CardSheet, type CardSheetProps } from '@core/sheets/CardSheet';
import { injectViewId } from '@vd/kit/injectViewId';

export interface BottomModalViewProps extends CardSheetProps {
  id?: string;
}

/** A sheet with a title, a cross to close it, and a body. */
export const BottomModalView = ({ id, ...sheet }: BottomModalViewProps) => (
  <CardSheet titleTestID={injectViewId(id && `${id}-title`)?.testID} {...sheet} />
);
