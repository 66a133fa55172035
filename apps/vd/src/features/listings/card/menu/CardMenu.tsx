import { BottomModalView } from '@vd/kit/bottom-modal';
import { ItemMenu } from '@vd/kit/item-menu';
import { useLocalize } from '@vd/shell/locale';
import { useState } from 'react';
import type { CardMenuEntry } from './getMenuData';

interface CardMenuProps {
  title: string;
  entries: CardMenuEntry[];
  onClose: () => void;
}

/** What can be done with a listing, within reach of the thumb. Runs the choice once it is gone. */
export function CardMenu({ title, entries, onClose }: CardMenuProps) {
  const { formatMessage } = useLocalize();
  const [isVisible, setVisible] = useState(true);
  const [choice, choose] = useState<CardMenuEntry>();
  const close = () => setVisible(false);

  return (
    <BottomModalView
      id="listing-card-menu"
      title={title}
      isVisible={isVisible}
      onClosePress={close}
      onBackButtonPress={close}
      onDismiss={() => {
        onClose();
        choice?.onPress();
      }}
    >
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
            choose(entry);
            close();
          }}
        />
      ))}
    </BottomModalView>
  );
}
