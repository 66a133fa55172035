/*
 * Draws the leads widget for an agent without leads: two lines of text and a button, in the same
 * `LeadsSection` frame as the list. Texts and link come from the widget's data, while the
 * section's own props go on to the frame untouched.
 */
import { openLink } from '@vd/base/navigation/openLink';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import type { WidgetProps } from '@vd/domain/home/WidgetProps';
import { Button } from '@vd/kit/Button';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { View } from 'react-native';
import { LeadsSection } from './LeadsSection';

/**
 * The type promises five strings, but `data` falls back to an empty object, so each is read as if
 * it may be missing.
 */
type Data = Record<'subTitle' | 'text1' | 'text2' | 'ctaTitle' | 'cta', string>;

/** Tells an agent whom nobody has asked yet how to change that. */
export function LeadManagementEmpty({ data = {}, ...section }: WidgetProps<Data>) {
  const { leadManagementEmptyStyle } = useTheme();
  // Without a link the button still shows, but a press does nothing.
  const { cta } = data;
  return (
    <LeadsSection {...section} subTitle={data.subTitle}>
      <View style={leadManagementEmptyStyle.container} {...injectViewId('lead-empty')}>
        <Text type={Text.types.Title} style={leadManagementEmptyStyle.title}>
          {data.text1}
        </Text>
        <Text type={Text.types.SectionLabel} style={leadManagementEmptyStyle.title}>
          {data.text2}
        </Text>
        <Button
          id={section.id && `${section.id}.cta`}
          type={Button.types.Bordered}
          size={Button.sizes.Small}
          title={{ name: data.ctaTitle ?? '' }}
          onPress={() => cta && openLink(cta)}
        />
      </View>
    </LeadsSection>
  );
}
