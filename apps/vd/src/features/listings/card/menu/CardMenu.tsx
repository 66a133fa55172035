import { useLocalize } from '@vd/base/locale/useLocalize';
import { useCardStyles } from '@vd/domain/listing/header/styles';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { ItemMenu } from '@vd/kit/ItemMenu';
import { useState } from 'react';
import { View } from 'react-native';
import type { CardMenuEntry } from './getMenuData';

interface CardMenuProps {
  title: string;
  entries: CardMenuEntry[];
  onClose: () => void;
}

/** What can be done with a listing, within reach of the thumb. */
export function CardMenu({ title, entries, onClose }: CardMenuProps) {
  const { formatMessage } = useLocalize();
  const { cardMenu } = useCardStyles();
  const [isVisible, setVisible] = useState(true);
  const close = () => setVisible(false);

  return (
    <BottomModalView title={title} isVisible={isVisible} onClosePress={close} onDismiss={onClose}>
      <View style={cardMenu.list}>
        {entries.map((entry) => (
          <ItemMenu
            key={entry.id}
            id={entry.id}
            title={formatMessage({ id: entry.title })}
            iconName={entry.icon}
            showPointIcon={entry.marker === 'dot'}
            showTag={entry.marker === 'new'}
            tag={formatMessage({ id: 'common.new' })}
            onPress={() => {
              // It can still be pressed while it slides away.
              if (!isVisible) return;
              close();
              entry.onPress();
            }}
          />
        ))}
      </View>
    </BottomModalView>
  );
}
