import { IconLeadManagementCircle } from '@vd/artwork/leads/IconLeadManagementCircle';
import { Text } from '@vd/kit/text';
import { useStore } from '@vd/shell/hooks';
import { UI } from '@vd/shell/links';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import type { ReactNode } from 'react';
import { WidgetLink } from '../WidgetLink';
import type { WidgetProps } from '../WidgetProps';
import { WidgetSection } from '../WidgetSection';

interface Props extends Omit<WidgetProps, 'data'> {
  subTitle?: string;
  children: ReactNode;
}

/** The frame of both widgets about leads, which leads to all of them. */
export function LeadsSection({ id, title, cta = '', ctaTitle, subTitle, children }: Props) {
  const { appState } = useStore();
  const { widgetLeadManagement } = useTheme();
  const { formatMessage } = useLocalize();

  const viewAll = () => {
    appState.isViewAllLeadsOnPress = true;
    UI.openCTA(cta, '', { source: 'Dashboard' });
  };
  return (
    <WidgetSection
      id={id}
      icon={<IconLeadManagementCircle />}
      title={title}
      action={
        <WidgetLink
          id={id && `${id}.cta`}
          label={ctaTitle ?? formatMessage({ id: 'widget.lead.view_all' })}
          onPress={viewAll}
        />
      }
    >
      {!!subTitle && (
        <Text type={Text.types.SectionLabel} style={widgetLeadManagement.subTitle}>
          {subTitle}
        </Text>
      )}
      {children}
    </WidgetSection>
  );
}
