import { Header } from '@tessel/header';
import { ArrowLeftOutline, CrossedLargeCloseOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { injectViewId } from '@vd/kit/injectViewId';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  title: string;
  caption?: string;
  /** An arrow in place of the cross. */
  isBack?: boolean;
  onPress: () => void;
  ids: { CONTAINER: string; BACK_BUTTON: string; TITLE_TEXT: string; CAPTION?: string };
}

/** Stands above every step of a verification. */
export const FlowHeader = ({ title, caption, isBack = false, onPress, ids }: Props) => (
  <Header
    top={useSafeAreaInsets().top}
    icon={isBack ? ArrowLeftOutline : CrossedLargeCloseOutline}
    onLeave={onPress}
    leaveButton={{ testID: ids.BACK_BUTTON }}
    title={
      <>
        <Text typography="title/xs" role="heading" testID={ids.TITLE_TEXT}>
          {title}
        </Text>
        {!!caption && (
          <Text typography="body/xxs" numberOfLines={1} testID={ids.CAPTION}>
            {caption}
          </Text>
        )}
      </>
    }
    {...injectViewId(ids.CONTAINER)}
  />
);
