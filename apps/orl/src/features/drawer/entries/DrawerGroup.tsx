import type { IconName } from '@orl/kit/icon/glyphs';
import { type PropsWithChildren, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { DrawerItem } from './DrawerItem';

interface Props extends PropsWithChildren {
  title: string;
  icon: IconName;
}

/** An entry that shows others below it. */
export function DrawerGroup({ title, icon, children }: Props) {
  const [expanded, setExpanded] = useState(false);
  return (
    <>
      <DrawerItem
        title={title}
        iconStart={icon}
        iconEnd={expanded ? 'chevron_up' : 'chevron_down'}
        expanded={expanded}
        onPress={() => {
          LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
          setExpanded(!expanded);
        }}
      />
      {expanded && children}
    </>
  );
}
