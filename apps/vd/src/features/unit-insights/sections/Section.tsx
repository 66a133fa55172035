import { useTessel } from '@tessel/theme';
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import type { SectionMapping } from './sectionMappings';
import { useScrollToStore } from './useScrollToStore';

interface SectionProps extends PropsWithChildren {
  mapping: SectionMapping;
  group: string;
  /** The group itself unless said otherwise. */
  part?: string;
}

/** A part of a page to which the header jumps. */
export const Section = observer(({ mapping, group, part = group, children }: SectionProps) => {
  const { sectionRefs } = useScrollToStore(mapping);
  return (
    <View
      ref={sectionRefs[group]?.[part]}
      collapsable={false}
      style={{ gap: useTessel().spacing('x4') }}
    >
      {children}
    </View>
  );
});
Section.displayName = 'Section';
