import { styleGroups } from '@vd/shell/theme/styleGroups';
import type { StylePieces } from '@vd/shell/theme/stylePieces';

export const profileStyles = ({ colors, text, icon, ...box }: StylePieces) =>
  styleGroups({
    editProfileScreen: {
      container: box.screen,
      contentContainer: { ...box.content, gap: 24 },
      sectionTitle: text.h3,
      field: { ...box.field, ...box.spread },
      fieldText: text.bodyRegular2,
      errorText: { color: colors.negative },
    },
    profilePicture: {
      container: { alignSelf: 'center' },
      image: { width: 96, height: 96, borderRadius: 48 },
      editContainer: { ...box.raised, position: 'absolute', right: 0, bottom: 0, borderRadius: 16 },
      editIcon: icon(16),
    },
    profileSummary: {
      container: { ...box.row, gap: 16, padding: 16 },
      name: text.h3,
      agency: text.sectionLabel,
      badge: { ...box.tag, backgroundColor: colors.positiveMuted },
    },
    valueEdit: {
      container: box.screen,
      contentContainer: { ...box.content, gap: 16 },
      label: text.sectionLabel,
      input: { ...box.field, ...text.bodyRegular1 },
      footer: box.footer,
    },
    accountSettingStyle: {
      container: box.screen,
      profile: { ...box.row, alignItems: 'flex-start', gap: 16, padding: 16 },
      profileText: { flex: 1, gap: 4 },
      link: { alignSelf: 'flex-start', minHeight: 40, justifyContent: 'center' },
      linkText: { ...text.pressableTitle, textDecorationLine: 'underline' },
      row: { ...box.listRow, borderBottomWidth: 1, borderColor: colors.border },
      title: text.bodyRegular2,
      value: { ...text.sectionLabel, marginLeft: 'auto' },
    },
  });
