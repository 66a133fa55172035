import type { TesselIcon } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { injectViewId } from '@vd/kit/injectViewId';
import { View } from 'react-native';
import { Card } from '../card/Card';
import { IconRow } from './IconRow';

interface Props {
  infoItems: readonly { icon: TesselIcon; label: string }[];
}

export function AboutTheProject({ infoItems }: Props) {
  const { formatMessage } = useLocalize();
  return (
    <Card
      header={{ title: formatMessage({ id: 'unit_insights.about_project.title' }) }}
      // It has no frame, so it begins where the page does.
      style={{ paddingHorizontal: 0 }}
    >
      <View
        style={{ gap: useTessel().spacing('x4') }}
        {...injectViewId('about-project-info-container')}
      >
        {infoItems
          .filter(({ label }) => label)
          .map(({ icon, label }) => (
            <IconRow key={label} items={{ icon, primaryText: label }} />
          ))}
      </View>
    </Card>
  );
}
