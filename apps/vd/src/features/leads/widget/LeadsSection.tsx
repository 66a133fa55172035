/*
 * Frames the content of a leads widget with a title, a link to all leads and an optional subtitle.
 * The link sets a flag in the shared `appState` and then opens the address that came with the
 * widget.
 */
import { useLocalize } from '@vd/base/locale/useLocalize';
import { openLink } from '@vd/base/navigation/openLink';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { WidgetLink } from '@vd/domain/home/WidgetLink';
import type { WidgetProps } from '@vd/domain/home/WidgetProps';
import { WidgetSection } from '@vd/domain/home/WidgetSection';
import { useStore } from '@vd/domain/useStore';
import { Text } from '@vd/kit/text/Text';
import type { ReactNode } from 'react';

interface Props extends Omit<WidgetProps, 'data'> {
  subTitle?: string;
  children: ReactNode;
}

/** The frame of both widgets about leads, which leads to all of them. */
export function LeadsSection({ id, title, cta = '', ctaTitle, subTitle, children }: Props) {
  const { appState } = useStore();
  const { widgetLeadManagement } = useTheme();
  const { formatMessage } = useLocalize();

  // The flag is set before the link opens, so whatever the link leads to already finds it true.
  const viewAll = () => {
    appState.isViewAllLeadsOnPress = true;
    openLink(cta, '', { source: 'Dashboard' });
  };
  // An id of `leads` gives the link `leads.cta`, and no id gives it none. The subtitle is tested
  // with `!!` so that an empty one yields false and not a bare string outside a `Text`.
  return (
    <WidgetSection
      id={id}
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
